namespace Client.boot;

/// <summary>What keeps the game's own harbour from serving.</summary>
/// <param name="IsClosed">It couldn't open, so nobody needs to ask it again.</param>
/// <param name="Detail">The folder of the saves, or what the system said.</param>
public sealed record Ailment(Ailment.Kind What, bool IsClosed, string Detail)
{
    public enum Kind { DiskFull, NotWritable, Other }
}

/// <summary>Tells the player why no answer comes.</summary>
public static class Outage
{
    public static string Text => Settings.Current.WhatAilsHarbour() switch
    {
        { What: Ailment.Kind.DiskFull } => C.c("磁盘已满，无法保存进度。请腾出一些空间。"),
        { What: Ailment.Kind.NotWritable, Detail: var folder } => Txt.Format(C.c("无法写入存档文件夹。请检查它的权限，以及是否有其他程序正在使用：\n{0}"), Markup.Plain(folder)),
        { IsClosed: true, Detail: var reason } => Txt.Format(C.c("游戏自带的港湾无法开放：\n{0}"), Markup.Plain(reason)),
        _ => C.c("无法连接服务器"),
    };
}
