/*
 * Logs in through the gallery, then twenty times dispatches a hundred chat messages as if the
 * connection had received them, steps the loop once and has the text set. The quickest round is
 * the figure. A round whose last line doesn't end the chat's text throws, so that lost lines can't
 * pass for speed.
 */
using System.Diagnostics;
using Client.framework;
using Client.mainui.chat;
using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Engine.ui;
using Gallery;

namespace Bench;

/// <summary>A hundred lines arrive at once in the open chat: taking them and setting the text, against a frame of 60.</summary>
public sealed class ChatBurst : IMeasure
{
    private const int Lines = 100, Rounds = 20, FramesToLogIn = 120;

    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        GalleryCase.Of("chat").Single(static it => it.Name.EndsWith("open", StringComparison.OrdinalIgnoreCase)).Open();
        for (var frame = 0; frame < FramesToLogIn; frame++) Loop.Step();

        var (chat, best) = (Core.chat!, double.MaxValue);
        var text = chat.body.GetChild<Text>("scroll/view/content/txt");
        for (var round = 0; round < Rounds; round++)
        {
            // Made before the clock starts, so their making isn't counted. The numbers run on from
            // round to round, 300 to 399 in round 3, so an earlier round's text can't satisfy the
            // check below.
            var lines = Enumerable.Range(round * Lines, Lines).Select(n => chat.pm.ProcessSendMsg($"倫敦的葡萄酒漲到{n}了，有人一起過公海嗎？我在入口等大家。", ChatChannel.LABA)).ToArray();
            var start = Stopwatch.GetTimestamp();
            foreach (var line in lines) Client.net.Model.conn.DispatchEvent(new Client.net.RecvEvent(Protocol.CMD.ChatMessageLaba, new messages.down.ChatMessageLaba { msg = line }, 0, 0));
            Loop.Step();
            _ = text.LineCount;   // as drawing would set it
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            if (!Markup.Strip(text.Value).EndsWith(Markup.Strip(lines[^1]), StringComparison.Ordinal)) throw new InvalidOperationException("The chat doesn't show the lines.");
        }
        yield return new Figure("a hundred lines in the open chat", best, "ms") { Limit = Limit.FrameOf60 };
        Loop.Reset();
    }
}
