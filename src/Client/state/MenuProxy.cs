using System.Reflection;
using Protocol;

namespace Client.state;

/// <summary>The way to every module's window.</summary>
public sealed class MenuProxy : EventDispatcher
{
    /// <summary>Marks a way that leads nowhere yet. Their list only gets shorter.</summary>
    [AttributeUsage(AttributeTargets.Method)]
    public sealed class NotYetAttribute : Attribute;

    public void ShowSysSetup() => Setup.Show();

    [NotYet] public void ShowExchange() => NotYet();
    [NotYet] public void ShowCaribExchange() => NotYet();
    [NotYet] public void ShowFactory21() => NotYet();
    [NotYet] public void ShowGovernor(int cityid) => NotYet();
    [NotYet] public void ShowXunbao(int cityid) => NotYet();
    [NotYet] public void ShowShare(int type, int param) => NotYet();

    /// <summary>The names of all these ways.</summary>
    public static IEnumerable<string> Debts =>
        typeof(MenuProxy).GetMethods().Where(static way => way.IsDefined(typeof(NotYetAttribute))).Select(static way => way.Name);

    // The sentence that the server has for the same case.
    private static void NotYet() => Errors.ShowGameError(Status.NotYet);
}
