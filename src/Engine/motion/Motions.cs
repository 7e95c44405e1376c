using System.Numerics;
using Engine.scene;

namespace Engine.motion;

/// <summary>The motions that windows and scenes ask for by name.</summary>
public static class Motions
{
    extension(SceneObject it)
    {
        public Tween MoveTo(Vector3 goal, float seconds)
        {
            var from = it.Position;
            return Tween.Start(it, seconds, t => it.Position = Vector3.Lerp(from, goal, t));
        }

        /// <summary>Interface elements: from where it hangs now to another place on the same anchor.</summary>
        public Tween AnchorTo(Vector2 goal, float seconds)
        {
            var rect = it.MakeRect();
            var from = rect.AnchoredPosition;
            return Tween.Start(it, seconds, t => rect.AnchoredPosition = Vector2.Lerp(from, goal, t));
        }

        /// <summary>Thrown: straight along, and up by the height on the way.</summary>
        public Tween ThrowTo(Vector3 goal, float height, float seconds)
        {
            var from = it.Position;
            return Tween.Start(it, seconds, t =>
                it.Position = Vector3.Lerp(from, goal, t) + new Vector3(0, height * 4 * t * (1 - t), 0)).Ease(Easing.Linear);
        }

        public Tween ScaleTo(float goal, float seconds) => it.ScaleTo(new Vector3(goal), seconds);

        public Tween ScaleTo(Vector3 goal, float seconds)
        {
            var from = it.Scale;
            return Tween.Start(it, seconds, t => it.Scale = from + (goal - from) * t);
        }

        public Tween TurnTo(float goal, float seconds)
        {
            var from = it.Turn;
            return Tween.Start(it, seconds, t => it.Turn = from + (goal - from) * t);
        }

        public void StopMotions(bool complete = false) => Tween.StopAll(it, complete);
    }
}
