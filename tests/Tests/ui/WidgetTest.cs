using Client.framework;
using Client.framework.text;
using Engine.layouts;
using Engine.scene;
using Tests.framework;

namespace Tests.ui;

/// <summary>Widgets on parts of a layout that the test writes.</summary>
public abstract class WidgetTest : ClientTest
{
    protected WidgetTest()
    {
        Samples.Fill();
        C.Reset();
    }

    protected static SceneObject Build(string layout) => Layouts.BuildText(layout, Core.uiCanvas.gameObject);
}
