using Protocol.codes;

namespace Tests.protocol;

public class CodeTests
{
    [Theory]
    [InlineData(64, true)]
    [InlineData(192, true)]
    [InlineData(65, false)]
    [InlineData(1, false)]
    public void A_boss_carries_its_flag_but_65_is_none(int flags, bool boss) => Assert.Equal(boss, WendrakeType.IsBoss(flags));

    [Fact]
    public void Every_item_type_is_of_one_kind()
    {
        for (var type = 0; type < 100; type++)
        {
            bool[] kinds = [ItemType.IsEquip(type), ItemType.IsMaterial(type), ItemType.IsStrengthen(type), ItemType.IsSkill(type), ItemType.IsOther(type)];
            Assert.Single(kinds, true);
        }
    }
}
