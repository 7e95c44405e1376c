using System.Collections;
using System.Numerics;

namespace Client.boot.loading;

// Fetching the next scene's pictures while the player reads about a ship.
public sealed partial class MainLoading
{
    private SceneObject? foresight;   // null: nothing is fetched

    public void Foresee(string scene) => Run(Fetch(scene));

    private IEnumerator Fetch(string scene)
    {
        // This screen's own pictures come first.
        for (var frame = 0; frame < 2; frame++) yield return null;
        yield return (Func<bool>)(static () => !Screen.AwaitsPictures);
        if (foresight is not null || Scenes.ActiveName == scene) yield break;

        // What is drawn is fetched, and nobody sees a point behind the backdrop.
        Screen.IsCovered = true;
        foresight = new SceneObject("foresight", Object);
        foresight.MakeRect();
        foresight.ToBack();
        foreach (var picture in Layouts.Sheets(scene))
        {
            var point = new SceneObject(picture.Name, foresight);
            point.MakeRect().Size = Vector2.One;
            point.Add(new Image { Picture = picture, HitTarget = false });
        }
    }

    private void EndForesight()
    {
        foresight?.Destroy();
        foresight = null;
    }
}
