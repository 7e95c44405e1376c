using Client.boot;
using Client.boot.plat;
using Client.framework.text;
using Engine.device;
using Engine.frames;
using Gallery.framework;
using Tests.engine;
using Tests.voyage;

namespace Tests.desktop;

/// <summary>Whatever can be looked at opens, lives for a second, can be read and closes without a complaint.</summary>
public sealed class GalleryTests : EngineTest
{
    public static IEnumerable<object[]> Cases => from it in GalleryCase.All from language in (string[])[LangType.cht, LangType.en] select new object[] { $"{it}", language };

    [Theory, MemberData(nameof(Cases))]
    public void Every_case_opens_without_an_error(string name, string language)
    {
        var errors = new List<string>();
        void Note(LogLine line)
        {
            if (line.Kind is LogKind.Error or LogKind.Exception) lock (errors) errors.Add(line.Stack.Length > 0 ? line.Stack : line.Text);
        }

        using var reader = new Proofreader { IgnoresLanguage = language == LangType.en };
        Settings.Current = new Settings { Language = language };
        ClientPage.Begin(Time);   // not all pages do
        C.Init();
        EngineLog.Received += Note;
        try
        {
            GalleryCase.All.Single(it => it.ToString() == name).Open(Time);
            Play(1);
            reader.Read();
            Loop.Reset();
        }
        finally
        {
            EngineLog.Received -= Note;
            Settings.Current = new Settings();
        }
        errors.AddRange(reader.Faults);
        Assert.True(errors.Count == 0, string.Join("\n", errors));
    }
}
