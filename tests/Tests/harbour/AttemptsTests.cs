using Harbour.boot;

namespace Tests.harbour;

public class AttemptsTests
{
    private readonly ManualTime clock = new();

    [Fact]
    public void Whoever_guesses_waits_longer_each_time_and_others_not_at_all()
    {
        var attempts = new Attempts(clock);
        int?[] Waits(int tries) => [.. Enumerable.Range(0, tries).Select(_ => (int?)attempts.Begin("ann")?.TotalSeconds)];

        Assert.Equal([0, 0, 0, 0, 1, 3, 7, 15, null, null], Waits(10));
        Assert.Equal(TimeSpan.Zero, attempts.Begin("mary"));

        clock.Advance(TimeSpan.FromSeconds(31));    // her turn has come, and the right password at last
        Assert.Equal(TimeSpan.Zero, attempts.Begin("ann"));
        attempts.Succeeded("ann");
        Assert.Equal([0, 0, 0, 0, 1], Waits(5));

        clock.Advance(TimeSpan.FromHours(1));
        Assert.Equal([0, 0, 0, 0, 1], Waits(5));
    }
}
