using Protocol;

namespace Tests.protocol;

public class RecordTests
{
    [Fact]
    public void Nothing_is_written_for_fields_at_their_defaults()
    {
        Assert.Empty(Records.Encode(new down.PlayGame()));
        Assert.Equal("0805", Hex(new down.IdNum { id = 5, num = 0 }));
    }

    [Fact]
    public void Lists_of_numbers_are_packed_and_negative_numbers_take_ten_bytes()
    {
        Assert.Equal("42020A14", Hex(new down.ShipDetail { attack = [10, 20] }));
        Assert.Equal("10FFFFFFFFFFFFFFFFFF01", Hex(new down.IdNum { num = -1 }));
    }

    [Fact]
    public void Readers_take_lists_of_numbers_one_by_one_as_well()
    {
        var ship = Records.Decode<down.ShipDetail>(Convert.FromHexString("400A4014"));
        Assert.Equal([10, 20], ship.attack);
    }

    [Fact]
    public void Texts_and_lists_are_never_null_and_unknown_fields_stay_with_the_record()
    {
        var bytes = Convert.FromHexString("0805" + "FA3F03616263");    // field 1, then a text in field 1023
        var captain = Records.Decode<down.CaptainInfo>(bytes);
        Assert.Equal((5, "", 0), (captain.captainid, captain.name, captain.kungfulist.Count));
        Assert.Equal(bytes, Records.Encode(captain));
    }

    private static string Hex(object record) => Convert.ToHexString(Records.Encode(record));
}
