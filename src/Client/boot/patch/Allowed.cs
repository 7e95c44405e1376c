using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Interop;
using MoonSharp.Interpreter.Interop.RegistrationPolicies;

namespace Client.boot.patch;

/// <summary>
/// The classes that a patch script may see: what players see and do, and the sums behind it. Whatever stands here must open no
/// file, program or connection that the caller names.
/// </summary>
internal sealed class Allowed : DefaultRegistrationPolicy
{
    private static readonly string[] Rooms =
    [
        "Client.battle", "Client.caribbean", "Client.contests", "Client.fleet", "Client.mainui", "Client.quests", "Client.shipyard",
        "Client.shop", "Client.state", "Client.world", "Client.ui", "Client.data", "Client.boot.guide",
        "Client.framework.alerts", "Client.framework.components", "Client.framework.events", "Client.framework.gui",
        "Client.framework.log", "Client.framework.text", "Client.framework.time", "Client.framework.touch",
        "messages", "protobufdata", "Protocol.codes", "Protocol.rules", "Protocol.sea", "Protocol.shop",
    ];

    private static readonly Type[] Others =
        [typeof(SceneProxy), typeof(SoundProxy), typeof(DateProxy), typeof(NewbieProxy), typeof(Model), typeof(RecvEvent), typeof(Errors), typeof(CMD), typeof(Status)];

    public override bool AllowTypeAutoRegistration(Type type) => Has(type);

    public static bool Has(Type type) =>
        Others.Contains(type) || type.IsDefined(typeof(PatchableAttribute), inherit: false)
        || type.Namespace is { } room && Rooms.Any(it => room == it || room.StartsWith(it + '.'));

    /// <summary>A script may ask the server that the player signed in to, but not open a connection of its own.</summary>
    public static IUserDataDescriptor AskingOnly()
    {
        var view = new StandardUserDataDescriptor(typeof(Connection), InteropAccessMode.LazyOptimized);
        foreach (var member in view.MemberNames.ToList())
            if (member is not (nameof(Connection.Fetch) or nameof(Connection.Send))) view.RemoveMember(member);
        return view;
    }
}
