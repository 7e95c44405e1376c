using Dravenholt.Studio.Kit;

namespace Dravenholt.Studio.Scenes;

using static Trim;

/// <summary>What closes between two scenes: the lacquered doors of a captain's cabinet.</summary>
public static class Curtain
{
    public const int Width = 962, Height = 1080;
    private const double Middle = Height / 2.0;

    /// <summary>The left door. The right one is its mirror image, and together they show the whole rose.</summary>
    public static string Door() => S($"""
        {Rect(0, 0, Width, Height, 0, Fade($"#2B4A76 {Indigo} 30% {Deep} 78% #0D182B"))}
        {Rect(0, 0, Width, Height, 0, Fade("#7FA6D6/.20 #7FA6D6/0 60%", -55))}
        <g mask="{Mask(Rect(0, 0, Width, Height, 0, Fade("#FFFFFF/.05 #FFFFFF/.30", -90)))}">
          <path d="{Waves(0, 0, Width, Height, 64)}" fill="none" stroke="{Gold}" stroke-width="1.8"/>
        </g>
        <path d="{Hollow(54, 54, Width - 108, Height - 108, 46)}" fill="none" stroke="{Night}" stroke-opacity=".7" stroke-width="9"/>
        <path d="{Hollow(54, 54, Width - 108, Height - 108, 46)}" fill="none" stroke="{Gold}" stroke-width="3.2"/>
        <path d="{Hollow(70, 70, Width - 140, Height - 140, 46)}" fill="none" stroke="{Gold}" stroke-opacity=".5" stroke-width="1.5"/>
        {Each([(54.0, 54.0), (54.0, Height - 54.0)], corner => Lozenge(corner.Item1, corner.Item2, 15, Gold) + Lozenge(corner.Item1, corner.Item2, 6, Gleam))}
        {Rect(Width - 16, 0, 16, Height, 0, Night)}
        {Rect(Width - 12, 0, 12, Height, 0, Fade(Metal, -90))}
        {Rose()}
        """);

    private static string Rose() => At(Width, Middle, S($"""
        <circle cx="0" cy="0" r="246" fill="{Night}" fill-opacity=".55"/>
        <circle cx="0" cy="0" r="232" fill="{Fade($"#223C63 {Deep}")}" stroke="{Night}" stroke-width="14"/>
        <circle cx="0" cy="0" r="232" fill="none" stroke="{Gold}" stroke-width="6"/>
        <circle cx="0" cy="0" r="216" fill="none" stroke="{Gold}" stroke-opacity=".6" stroke-width="1.6"/>
        {Each(Enumerable.Range(0, 32), i =>
            At(0, 0, S($"""<path d="M0 -216 V{(i % 4 == 0 ? -196 : -206)}" stroke="{Gold}" stroke-width="{(i % 4 == 0 ? 3 : 1.6)}"/>"""), 1,
                i * 11.25))}
        {Each(Enumerable.Range(0, 4), i => Ray(150, 30, 45 + i * 90, Slate, Haze))}
        {Each(Enumerable.Range(0, 4), i => Ray(192, 38, i * 90, Bronze, Gleam))}
        """));

    /// <summary>One point of the rose: a bright and a dark side.</summary>
    private static string Ray(double length, double wide, double turn, string dark, string light) => At(0, 0, S($"""
        <path d="M0 {-length} L{wide} {-wide} L0 0 Z" fill="{dark}" stroke="{Night}" stroke-width="2" stroke-linejoin="round"/>
        <path d="M0 {-length} L{-wide} {-wide} L0 0 Z" fill="{light}" stroke="{Night}" stroke-width="2" stroke-linejoin="round"/>
        """), 1, turn);
}
