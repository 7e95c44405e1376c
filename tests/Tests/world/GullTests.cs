using Client.world.port;
using Engine.scene;
using Tests.engine;

namespace Tests.world;

public sealed class GullTests : EngineTest
{
    [Fact]
    public void The_circle_begins_anew_without_spinning_backwards()
    {
        var bird = new SceneObject("bird");
        bird.Add<CityBirdAni>();
        for (var frame = 0; frame < 60 * 60; frame++)
        {
            var before = bird.Turn;
            Frame();
            Assert.InRange(MathF.IEEERemainder(bird.Turn - before, 360), -2, 6);
        }
    }
}
