/*
 * Checks that a texture's name picks one of two particle systems and scales its size, by counting
 * what each emitter holds after one step of the world.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Gachas.Select.Particles;

namespace Hidamari.Game.Tests.Gachas;

public sealed class GachaSelectParticleTests
{
    /// <summary>
    /// One particle bursts out at the start and lives for 9, so it is still there to count after a
    /// single step.
    /// </summary>
    static readonly SceneObject template = new("template", new RectTransform())
    {
        new GachaSelectParticle { Systems = [.. Enumerable.Repeat(new ParticleSettings { Bursts = [new(0, 1)], Size = 100, Life = 9 }, 2)] },
    };

    /// <summary>
    /// Without an index system 0 plays, and a scale of 0.5 makes 100 into 50. Index 7 has no
    /// system, so -1 expects both to stay empty.
    /// </summary>
    [Theory]
    [InlineData("petal_index=1_scale=0.5", 1, 50f), InlineData("petal_scale=2", 0, 200f), InlineData("petal", 0, 100f), InlineData("petal_index=7", -1, 0f)]
    public void The_name_of_a_picture_says_who_shows_it_and_how_large(string name, int system, float size)
    {
        var world = new World();
        var particle = template.Copy().Get<GachaSelectParticle>()!;
        particle.Initialize();
        particle.Configure(new Texture(name, 10, 10, new byte[400]));
        world.Scenes.Kept.Add(particle.Object);
        particle.SetActive(true);
        world.Step();
        for (var i = 0; i < 2; i++) Assert.Equal(i == system ? 1 : 0, particle.Emitters[i].Count);
        if (system >= 0) Assert.Equal(size, particle.Emitters[system].Settings.Size.High);
        particle.SetActive(false);
        Assert.All(particle.Emitters, emitter => Assert.False(emitter.IsPlaying));
    }
}
