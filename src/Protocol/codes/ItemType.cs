namespace Protocol.codes;

/// <summary>What kind of thing an item is. The table item_type has the names that players see.</summary>
public static class ItemType
{
    public const int typeEquip1 = 1;   // figurehead
    public const int typeEquip2 = 2;   // cannon
    public const int typeEquip3 = 3;   // ram
    public const int typeEquip4 = 4;   // battle flag
    public const int typeEquip5 = 5;   // armour
    public const int typeEquip6 = 6;   // helm
    public const int typeEquip7 = 7;   // lantern
    public const int typeEquip8 = 8;   // shot
    public const int typeEquip9 = 9;   // cabin
    public const int typeEquip10 = 10;  // sail
    public const int typeMaterial = 21;
    public const int typeSMaterial = 22;
    public const int typeDrawing = 23;
    public const int typeUpCaptain = 24;
    public const int typeZhaB = 25;
    public const int typeZhaI = 26;
    public const int typeKFBook = 31;
    public const int typeTFBook = 32;
    public const int typeBox = 41;
    public const int typeKey = 42;
    public const int typeLibao = 43;
    public const int typeReup = 44;
    public const int typeCardBag = 45;
    public const int typeHireCard = 46;
    public const int typeZhazha = 47;
    public const int typeYanhua = 48;
    public const int typeServerBox = 49;
    public const int typeLuanTicket = 50;
    public const int typeLucky = 60;
    public const int typeDual = 61;
    public const int typePropUp = 63;
    public const int typeHonor = 64;
    public const int typeExpCard = 65;
    public const int typeExpCaptainCard = 66;
    public const int typeTaskWanted = 67;
    public const int typeDepotCard = 68;
    public const int typeGoodsCard = 70;
    public const int typeZhubaoCard = 72;
    public const int typeMaterialCard = 74;
    public const int typeWuziCard = 76;
    public const int typeWuzhuangCard = 77;
    public const int typeTiaozhanCard = 78;
    public const int typeJingjiaCard = 79;
    public const int typeYongbiCard = 80;
    public const int typeChuanzhangCard = 81;
    public const int typeWenzhangCard = 82;
    public const int typeShipOffCard = 83;
    public const int typeSuipianCard = 84;
    public const int typeLibaoCard = 85;
    public const int typeDoubleDiaoCard = 87;
    public const int typeSlowDiaoCard = 88;
    public const int typefeicard = 89;
    public const int typesweepcard = 90;
    public const int typeNeedCard = 91;
    public const int typePrivateCard = 92;
    public const int refreshShopCard = 93;
    public const int autoGoFuben = 94;

    /// <summary>Of no use while the player is in the Caribbean.</summary>
    public static readonly int[] caribDisused = [typeExpCard, typeExpCaptainCard, typeHireCard, typeDepotCard];

    /// <summary>Of no use anywhere else.</summary>
    public static readonly int[] europeDisused = [typeWuziCard];

    private static readonly int[] strengthening = [typeSMaterial, typeUpCaptain, typeReup, typePropUp, typeExpCard, typeExpCaptainCard];

    public static bool IsEquip(int type) => type < 11;
    public static bool CanStrengthEquip(int type) => type < 9;
    public static bool IsMaterial(int type) => type == typeMaterial;
    public static bool IsStrengthen(int type) => strengthening.Contains(type);
    public static bool IsSkill(int type) => type is typeKFBook or typeTFBook;
    public static bool IsOther(int type) => type > 10 && !IsMaterial(type) && !IsStrengthen(type) && !IsSkill(type);
}
