using Client.framework;
using Engine.layouts;
using Engine.scene;
using Tests.framework;

namespace Tests.ui;

/// <summary>Widgets on parts of a layout that the test writes.</summary>
public abstract class WidgetTest : ClientTest
{
    protected WidgetTest() => Samples.Fill();

    protected static SceneObject Build(string layout) => Layouts.BuildText(layout, Core.uiCanvas.gameObject);
}
