using Harbour.mail;
using Microsoft.Data.Sqlite;

namespace Tests.harbour;

public sealed class SaveFileTests : IDisposable
{
    private const int Page = 4096;

    private readonly string folder = Directory.CreateTempSubdirectory("harbour").FullName;

    private string SaveFile => Path.Combine(folder, "harbour.db");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("header")]
    [InlineData("page")]
    [InlineData("one letter")]
    [InlineData("emptied")]
    public void After_damage_all_play_on_from_the_last_sound_copy_and_are_told(string damage)
    {
        string[] roles;
        using (var before = new TestHarbour(folder)) roles = [.. Enumerable.Range(0, 20).Select(i => before.Role($"sailor{i}"))];

        for (var time = 1; time <= 2; time++)
        {
            var damaged = Damage(damage);
            using var harbour = new TestHarbour(folder);
            Assert.Equal(roles, Enumerable.Range(0, 20).Select(i => harbour.Role($"sailor{i}")));
            Assert.All(roles, role => harbour.Play(role));

            Assert.Contains("copy of", Assert.Single(harbour.Log));
            Assert.Equal(time, harbour.With(roles[0], captain => captain.Keeps<Mailbox>().letters.Count(letter => letter.Text.Contains("備份"))));
            Assert.Equal(damaged, File.ReadAllBytes(SaveFile + (time == 1 ? ".bad" : ".bad2")));
        }
        if (!OperatingSystem.IsWindows())
            foreach (var file in Directory.GetFiles(folder, "*.db").Append(SaveFile + ".sound")) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    [Fact]
    public void A_copy_of_a_false_date_is_renewed()
    {
        using (var before = new TestHarbour(folder)) before.Role("ann");
        foreach (var file in (string[])[SaveFile, SaveFile + ".sound"]) File.SetLastWriteTimeUtc(file, File.GetLastWriteTimeUtc(file).AddDays(400));
        string ben;
        using (var after = new TestHarbour(folder)) ben = after.Role("ben");

        Damage("header");
        using var harbour = new TestHarbour(folder);
        Assert.Equal(ben, harbour.Role("ben"));
    }

    [Fact]
    public void Without_a_sound_copy_the_world_begins_anew()
    {
        string ann;
        using (var before = new TestHarbour(folder)) ann = before.Role("ann");
        File.WriteAllBytes(SaveFile + ".sound", Damage("header"));

        using var harbour = new TestHarbour(folder);
        Assert.NotEqual(ann, harbour.Role("ann"));
        Assert.Contains("begins anew", Assert.Single(harbour.Log));
    }

    [Fact]
    public void What_kept_the_file_closed_at_the_start_may_pass()
    {
        string ann;
        using (var before = new TestHarbour(folder)) ann = before.Role("ann");
        var obstacle = Directory.CreateDirectory(SaveFile + "-wal");

        using var harbour = new TestHarbour(folder);
        Assert.Throws<SqliteException>(() => harbour.Role("ann"));
        obstacle.Delete();
        Assert.Equal(ann, harbour.Role("ann"));
    }

    [Fact]
    public void A_file_of_the_first_version_is_sound()
    {
        string ann;
        using (var before = new TestHarbour(folder)) ann = before.Role("ann");
        using (var file = new SqliteConnection($"Data Source={SaveFile};Pooling=False"))
        {
            file.Open();
            new SqliteCommand("ALTER TABLE saves DROP COLUMN sum; DELETE FROM saves WHERE kind = 'roll of captains'", file).ExecuteNonQuery();
        }

        using var harbour = new TestHarbour(folder);
        harbour.Play(ann);
        Assert.Equal(ann, harbour.Role("ann"));
        Assert.Empty(harbour.Log);
    }

    private byte[] Damage(string how)
    {
        var bytes = File.ReadAllBytes(SaveFile);
        switch (how)
        {
            case "header": bytes.AsSpan(0, 100).Fill(7); break;
            case "page": bytes.AsSpan(Page, Page).Clear(); break;
            case "emptied": bytes = []; break;
            default:
                // In each portrait's name: some may lie in space that is free again.
                for (var rest = bytes.AsSpan(); rest.IndexOf("128tx"u8) is >= 0 and var at; rest = rest[at..]) rest[at]++;
                break;
        }
        File.WriteAllBytes(SaveFile, bytes);
        return bytes;
    }
}
