/*
 * Turns the command line into a Wish and hands it to the list, the window, the round or the
 * photographer. The exit code is 2 for a wish with a complaint and 1 for a missing display, a
 * logged error or an InvalidOperationException. Otherwise it is what the chosen way returns.
 */
using Engine.Desktop;
using Engine.device;
using Gallery;

var wish = Wish.Read(args);
if (wish.Complaint is { } complaint)
{
    Console.Error.WriteLine(complaint);
    return 2;
}
if (wish.Page is null)
{
    Catalogue.Print();
    return 0;
}
if (wish.Shot is null && !VirtualScreen.HasDisplay)
{
    Console.Error.WriteLine($"There is no display to open a window on. For a picture: ./gallery {wish.Page} --shot FILE.png");
    return 1;
}

var hasFailed = false;   // client or harbour, and the picture shows that at best
EngineLog.Received += line =>
{
    if (line.Kind != LogKind.Info) Console.Error.WriteLine($"{line.Kind}: {(line.Stack.Length > 0 ? line.Stack : line.Text)}");
    if (line.Kind is LogKind.Error or LogKind.Exception) hasFailed = true;
};
try
{
    var ended = wish.Shot is null ? Hall.Open(wish) : wish.Page == Wish.Round ? Gallery.round.Album.Shoot(wish) : Photographer.Shoot(wish);
    return hasFailed ? 1 : ended;
}
catch (InvalidOperationException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
