using Protocol;

namespace Tests.protocol;

public class BinaryCodecTests
{
    [Fact]
    public void A_client_frame_is_as_the_peer_reads_it()
    {
        var beat = new Packet { cmd = CMD.HeartBeat, msg = new up.HeartBeat(), roleid = "42", pid = 7 };
        Assert.Equal("00083432000100000007", Convert.ToHexString(BinaryCodec.PackMsg(beat)));

        var mail = new Packet { cmd = CMD.WriteMail, msg = new up.WriteMail { text = new string('a', 65535) }, roleid = "42" };
        var frame = BinaryCodec.PackMsg(mail);
        Assert.Equal((frame.Length - 2) & 0xFFFF, frame[0] << 8 | frame[1]);
    }

    [Theory]
    [InlineData("000000000200000000", "PlayGame")]    // plain
    [InlineData("000002000200000000", "PlayGame")]    // any flag but 1 is plain
    [InlineData("0000000002000000", null)]                    // one byte short
    [InlineData("0000", null)]
    [InlineData("000000FFFF00000000", null)]                  // no such command
    [InlineData("00000000020000000010FF", null)]              // a record that breaks off
    [InlineData("000001789C6360", null)]                      // zlib that breaks off
    [InlineData("00000168656C6C6F", null)]                    // no zlib
    public void A_server_frame_is_read_whole_or_not_at_all(string hex, string? command)
    {
        var frame = Convert.FromHexString(hex);
        if (command == null) Assert.ThrowsAny<Exception>(() => BinaryCodec.UnpackMsg(frame));
        else Assert.Equal(command, BinaryCodec.UnpackMsg(frame).Cmd);
    }

    [Theory]
    [InlineData("78F900000001")]    // needs a dictionary that nobody has
    [InlineData("68656C6C6F")]
    public void Wrong_zlib_data_is_told_in_one_way(string hex) =>
        Assert.Throws<InvalidDataException>(() => Zlib.deCompressBytes(Convert.FromHexString(hex)));

    [Fact]
    public void Large_answers_travel_compressed()
    {
        var snapshot = new down.PlayGame { name = new string('a', 5000), openCities = [2, 13] };
        var frame = BinaryCodec.PackAnswer(new ServerFrame(CMD.PlayGame, snapshot, 0, 0));
        Assert.Equal(1, frame[2]);
        Assert.InRange(frame.Length, 10, 200);
        Assert.Equal([2, 13], ((down.PlayGame)BinaryCodec.UnpackMsg(frame).Record).openCities);
    }

    [Theory]
    [InlineData(300_000, 0)]        // empty ships, of which a few bytes make megabytes
    [InlineData(0, 20_000_000)]
    public void A_small_frame_doesn_t_fill_the_memory(int ships, int letters)
    {
        var snapshot = new down.PlayGame { name = new string('a', letters) };
        for (var i = 0; i < ships; i++) snapshot.shiplist.Add(new());
        var frame = BinaryCodec.PackAnswer(new ServerFrame(CMD.PlayGame, snapshot, 0, 0));
        Assert.InRange(frame.Length, 0, 100_000);
        Assert.Throws<InvalidDataException>(() => BinaryCodec.UnpackMsg(frame));
    }

    [Fact]
    public void A_signed_address_carries_time_and_digest()
    {
        Assert.Equal("5B9B4065BC92FEFBD40EBA1FA42DA5F0", BinaryCodec.Auth(1700000000, "key", "ann "));
        Assert.Matches("^http://a/b\\?c=1&time=[0-9]{10}&auth=[0-9A-F]{32}$", BinaryCodec.ProcessUrl("http://a/b?c=1", "ann"));
    }
}
