using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>A cat strikes it, and it hops to its friend, who strikes it back; or up and down before a cat that plays alone.</summary>
sealed class ThreadBall(CharacterView host, CharacterView guest) : ContentBase
{
    /// <summary>Seconds between two strokes of one cat; share of a flight after which the ball has touched the floor once, and how high it hops.</summary>
    const float Pass = 2.4f, Touch = .62f, High = 2.2f, Low = .6f, Turns = 260;

    /// <summary>From a cat to where its paws strike, on the side to which it looks; half of the ball.</summary>
    static readonly Vector2 reach = new(4.3f, -.1f), half = new(0, .55f);

    static readonly ContentSize size = new(1, 1, 1);

    readonly SpriteRenderer picture = new() { Sprite = World.Current.Content.Sprite(Sprites.ThreadBall), Size = new(1.5f) };
    readonly SpriteRenderer shadow = new() { Sprite = World.Current.Content.Sprite(Sprites.SoftShadow), Size = new(1.9f, .7f), Color = Color.White.WithAlpha(.5f) };
    readonly SceneObject ground = new("Shadow");
    float time;

    /// <param name="guest">The same cat when it plays alone.</param>
    public static ThreadBall Between(CharacterView host, CharacterView guest)
    {
        var ball = new ThreadBall(host, guest);
        ball.ground.Add(ball.shadow);
        var scene = host.Object.Parent!;
        new SceneObject("Ball") { ball, ball.picture }.Place(scene);
        ball.ground.Place(scene);
        return ball;
    }

    public override Vector2? Feet => ground.Transform.Position.AsVector2();

    public override void SetDrawOrder(int baseOrder) => (picture.Order, shadow.Order) = (baseOrder, baseOrder);

    static Vector2 PawsOf(CharacterView cat) =>
        cat.Transform.Position.AsVector2() + reach * new Vector2(cat.Direction is FieldConstant.Direction.SE or FieldConstant.Direction.NE ? 1 : -1, 1);

    protected override void OnUpdate()
    {
        time += World.Clock.Delta;
        var flight = time / (host == guest ? Pass : Pass / 2);
        var (back, share) = (host != guest && (int)flight % 2 == 1, flight % 1);
        var (from, to) = back ? (guest, host) : (host, guest);
        var floor = Vector2.Lerp(PawsOf(from), PawsOf(to), Math.Min(1, share * 1.1f));
        var hop = share < Touch ? High * Arc(share / Touch) : Low * Arc((share - Touch) / (1 - Touch));
        Transform.Position = new(floor + half + new Vector2(0, hop), 0);
        Transform.LocalAngle = (back ? 1 : -1) * Turns * share;
        ground.Transform.Position = new(floor, 0);
        var nearer = host.Transform.Position.Y < guest.Transform.Position.Y ? host : guest;
        if (nearer.Cell == Cell) return;
        SetBox(nearer.Cell, size, default, ContentRect.Of(nearer.Cell));
        host.RegisterContentBase(this);
    }

    static float Arc(float share) => 4 * share * (1 - share);

    protected override void OnDestroy()
    {
        host.RemoveContentBase(this);
        ground.Destroy();
    }
}
