using System.Numerics;
using Client.framework;
using Client.framework.components;
using Engine.effects;
using Engine.scene;

namespace Tests.framework;

public sealed class ComponentsTests : ClientTest
{
    private readonly SceneObject holder;

    public ComponentsTests() => holder = new("holder", Core.uiCanvas.gameObject);

    private void AddEffect(string name, float seconds) => new SceneObject(name, holder).Add(new Effect { Seconds = seconds, Stays = true });

    private void LastsFor(double seconds)
    {
        Play(seconds - .2);
        Assert.False(holder.IsDestroyed);
        Play(.4);
        Assert.True(holder.IsDestroyed);
    }

    [Fact]
    public void Only_the_end_of_what_was_played_last_removes_it()
    {
        AddEffect("hit", .5f);
        AddEffect("sink", 2);
        var ani = holder.Add(new AniAutoDispose { autoDispose = true });
        ani.Play("hit");
        ani.Play("sink");
        LastsFor(2);
    }

    [Fact]
    public void A_holder_goes_with_its_effect()
    {
        AddEffect("hit", 1);
        holder.Add<AnimationHandler>();
        LastsFor(1);
    }

    [Fact]
    public void Sparks_are_removed_after_the_last_one()
    {
        foreach (var at in (float[])[0, 1]) new SceneObject("sparks", holder).Add(new Sparks { At = at, For = .5f, Life = new(.2f, .5f) });
        holder.Add<ParticleOnceBehaviour>();
        LastsFor(2);
    }

    [Theory, InlineData(0, 0, true), InlineData(40, -45, true), InlineData(40, 40, false), InlineData(-40, 40, false)]
    public void A_sail_is_hit_on_its_cloth_only(float x, float y, bool isHit)
    {
        holder.MakeRect().Size = new Vector2(100);
        Assert.Equal(isHit, holder.Add(new ImageCollider { Outline = [new(-50, -50), new(50, -50), new(0, 50)] }).Hit(new Vector2(x, y)));
    }
}
