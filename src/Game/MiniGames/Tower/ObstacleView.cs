using System.Numerics;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>A steamer with the paw that pushes it. The paw lets go when the steamer stops.</summary>
public sealed class ObstacleView : Component, IContactListener
{
    const float HandFadeDuration = .2f;

    /// <summary>What the cat stands on, as the pictures of all steamers have it.</summary>
    static readonly Vector2 body = new(3.12f, .92f);

    /// <summary>No two steamers lie exactly above each other, for the eye alone.</summary>
    const float Untidy = .13f;

    readonly SpriteRenderer steamer = new(), hand = new();
    readonly SceneObject look;
    readonly Vector2 rest;
    bool isHeld = true;

    public ObstacleModel Model { get; }

    public ObstacleView(ObstacleModel model, Sprite picture, Sprite handPicture)
    {
        (Model, model.Height) = (model, body.Y);
        (steamer.Sprite, hand.Sprite) = (picture, handPicture);
        steamer.Order = hand.Order = TowerLayout.SteamerOrder;
        var side = model.ComesFromRight ? 1 : -1;
        var arm = new SceneObject("Hand") { hand };
        arm.Transform.LocalPosition = new(side * body.X / 2, body.Y / 2, 0);
        arm.Transform.LocalScale = new(side, 1, 1);
        look = new("Picture") { steamer };
        rest = new((Random.Shared.NextSingle() * 2 - 1) * Untidy, 0);
        Bend(Vector2.Zero, 0);
        _ = new SceneObject("Steamer") { this, Body(), look, arm };
        Follow();
    }

    public static Shape Body() => new BoxShape { Size = body, Center = new(0, body.Y / 2), Group = TowerLayout.Steamers };

    protected override void OnLateUpdate()
    {
        Follow();
        if (!isHeld || !Model.IsStopped) return;
        isHeld = false;
        Tween.Value(hand, 1, 0, HandFadeDuration, alpha => hand.Color = Color.White.WithAlpha(alpha), Ease.OutCubic);
    }

    /// <summary>Contacts are found between the steps, so the body must not wait for the picture.</summary>
    public void Follow() => Transform.Position = new(Model.Position, 0);

    /// <summary>It gives way under the cat.</summary>
    public void Bend(Vector2 shift, float press)
    {
        look.Transform.LocalPosition = new(rest + shift, 0);
        look.Transform.LocalScale = new(1 + press * .4f, 1 - press, 1);
    }

    void IContactListener.OnContactStart(in Contact contact) => Model.Collide();
    void IContactListener.OnContactEnd(in Contact contact) { }
}
