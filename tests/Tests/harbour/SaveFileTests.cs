using Harbour;

namespace Tests.harbour;

public sealed class SaveFileTests
{
    [Fact]
    public async Task A_second_game_on_the_same_saves_stays_outside()
    {
        var folder = Directory.CreateTempSubdirectory("saves").FullName;
        try
        {
            var settings = new HarbourSettings { DataFolder = folder };
            await using (await HarbourHost.Start(settings))
                await Assert.ThrowsAsync<IOException>(() => HarbourHost.Start(settings));
            await using var next = await HarbourHost.Start(settings);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
