using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>Flies from one cat to the other and back.</summary>
sealed class ThreadBall(CharacterView host, CharacterView guest) : ContentBase
{
    /// <summary>Seconds of a flight, which is also a hop of who catches it; units above the floor at both ends and in between.</summary>
    const float FlightSeconds = 1.1f, CatchHeight = 2.2f, FlightHeight = 2.6f, Turns = 260;

    static readonly ContentSize size = new(1, 1, 1);

    readonly SpriteRenderer picture = new() { Sprite = World.Current.Content.Sprite(Sprites.ThreadBall), Size = new(1.9f) };
    float time;

    public static ThreadBall Between(CharacterView host, CharacterView guest)
    {
        var ball = new ThreadBall(host, guest);
        new SceneObject("Ball") { ball, ball.picture }.Place(host.Object.Parent!);
        return ball;
    }

    public override void SetDrawOrder(int baseOrder) => picture.Order = baseOrder;

    protected override void OnUpdate()
    {
        time += World.Clock.Delta;
        var flight = time / FlightSeconds;
        var (back, share) = ((int)flight % 2 == 1, flight % 1);
        var (from, to) = back ? (guest, host) : (host, guest);
        var at = Vector3.Lerp(from.Transform.Position, to.Transform.Position, share * .7f + .15f);
        Transform.Position = new(at.X, at.Y + CatchHeight + FlightHeight * 4 * share * (1 - share), 0);
        Transform.LocalAngle = (back ? 1 : -1) * Turns * share;
        var nearer = from.Transform.Position.Y < to.Transform.Position.Y ? from : to;
        if (nearer.Cell == Cell) return;
        InitializeContentBase(nearer.Cell, size, default, ContentRect.Of(nearer.Cell));
        host.RegisterContentBase(this);
    }

    protected override void OnDestroy() => host.RemoveContentBase(this);
}
