using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Game.Hud.Header;

/// <summary>Coins that spring up in the middle of the screen and fly to the purse, and the glitter there.</summary>
static class FlyingCoins
{
    /// <summary>The sounds go with these: coins from .85 on, the first caught after 2.2 seconds.</summary>
    const float Start = .8f, Flight = 1.4f;

    static readonly Clip hop = new("Hop", .5f) { ClipTrack.Scale("", (0, 1), (.1f, 1.28f), (.24f, .96f), (.34f, 1.06f), (.5f, 1)) };

    /// <summary>Who leaves the restaurant in the middle of a hop finds the number as the hop begins.</summary>
    static readonly AnimatorPlan counting = AnimatorPlan.Of(new("Rest", hop, Speed: 0), new("CoinValueChange", hop));

    /// <summary>Lets the number hop that grows while they arrive. It stands on the number.</summary>
    public static Animator Counter() => new() { Plan = counting };

    public static SceneObject Build(RectTransform purse, Animator counter)
    {
        ParticleEmitter small = new(Coins(14, .03f, 58)), large = new(Coins(34, .018f, 66));
        HeaderParticleAttractor toSmall = new(small, purse), toLarge = new(large, purse);
        ParticleGraphic glitterSmall = Glitter(10, 150), glitterLarge = Glitter(24, 230);
        purse.Object.Add(new SceneObject("Glitter", Place.Center(0, 0)) { glitterSmall, glitterLarge });
        return new SceneObject("Flight", Place.Center(0, -60, 0, 0))
        {
            new HeaderAnimator
            {
                CoinGetSmallAttractor = toSmall, CoinGetLargeAttractor = toLarge, CoinTextAnimator = counter,
                CoinAttractSmallParticle = glitterSmall, CoinAttractLargeParticle = glitterLarge,
            },
            new SceneObject("Small", Place.Center(0, 0)) { toSmall, new ParticleGraphic(small) },
            new SceneObject("Large", Place.Center(0, 0)) { toLarge, new ParticleGraphic(large) },
        };
    }

    static Sprite[] Of(string sprite) => World.Current.Content.Sprite(sprite) is { } found ? [found] : [];

    static ParticleSettings Coins(int count, float step, float size) => new()
    {
        Sprites = Of(Sprites.Coin), Duration = Start + count * step + .01f, Bursts = [.. Enumerable.Range(0, count).Select(i => new Burst(Start + i * step, 1))],
        Shape = BirthShape.Disc, Radius = 60, Speed = new(240, 620), Drag = 3.4f, Gravity = new(0, -260), Life = Flight, Size = new(size * .8f, size),
        Spin = new(-120, 120), SizeOverLife = new((0, .3f), (.12f, 1.1f), (.2f, 1), (.9f, 1), (1, .8f)), FreeFlight = .42f,
    };

    static ParticleGraphic Glitter(int count, float speed) => new(new ParticleEmitter(new()
    {
        Sprites = Of(Sprites.Sparkle), Duration = .6f, Bursts = [new(0, count), new(.2f, count / 2), new(.4f, count / 2)], Speed = new(speed * .4f, speed), Drag = 3,
        Life = new(.35f, .7f), Size = new(24, 52), Spin = new(-160, 160), Colors = Color.Hex("#ffd98a"), SizeOverLife = new((0, .4f), (.2f, 1), (1, 0)),
    }));
}
