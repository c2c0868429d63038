/*
 * Throws up a ring of dust and stars whenever a piece of furniture reloads. Follow subscribes Puff
 * to each piece, and Puff builds a short-lived object at the middle of the piece's footprint,
 * sized by its width and depth. Both bursts wait for Fall, so that they start when the piece
 * touches the floor. A timer removes the object afterwards.
 */
using System.Numerics;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Furnitures;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>Dust and a few stars where a piece of furniture lands.</summary>
public sealed class LandingPuffs : Component
{
    /// <summary>Seconds that a piece falls.</summary>
    const float Fall = .12f;

    /// <summary>
    /// Full strength for the first half of a particle's life, then out to nothing.
    /// </summary>
    static readonly Gradient fade = new((0, Color.White), (.5f, Color.White), (1, Color.White.WithAlpha(0)));

    public void Follow(IEnumerable<FurnitureModelBase> furniture)
    {
        // Goes through the pieces once, so only those present at the call are followed.
        foreach (var piece in furniture) piece.OnReload.Subscribe(Puff).AddTo(this);
    }

    void Puff(FurnitureModelBase piece)
    {
        // Width runs to the right and up, depth to the left and up. For 4 by 2 cells the middle is
        // (4 - 2) / 2 = 1 times SIZE_X aside and (4 + 2) / 2 = 3 times SIZE_Y up from the piece's
        // corner.
        var (width, depth) = (piece.ContentSize.Width, piece.ContentSize.Depth);
        // The middle of the footprint; the dust goes out over its edges.
        var middle = new Vector2(width - depth, width + depth) / 2 * new Vector2(GridController.SIZE_X, GridController.SIZE_Y);
        // Half the footprint's extent across: 3 times SIZE_X for 4 by 2 cells. It sets the radius
        // of both rings and the amount of dust, so larger pieces raise more.
        var reach = (width + depth) * GridController.SIZE_X / 2;
        var dust = new SceneObject("Dust")
        {
            new ParticleRenderer(new ParticleEmitter(new()
            {
                Bursts = [new(Fall, 14 + (int)(reach * 3))], Duration = .2f, Sprites = Of(Sprites.Disc), Shape = BirthShape.Ring, Radius = reach * .9f, Speed = new(1.5f, 5), Drag = 5,
                Life = new(.3f, .65f), Size = new(.35f, 1), Colors = Color.Hex("#fff6e6b0"), SizeOverLife = new((0, .4f), (.35f, 1), (1, .2f)), ColorOverLife = fade,
            })) { PlaysOnEnable = true, Order = int.MaxValue },
        };
        dust.Transform.LocalScale = new(1, .6f, 1);   // it lies on the floor
        var puff = new SceneObject("Puff")
        {
            dust,
            new ParticleRenderer(new ParticleEmitter(new()
            {
                Bursts = [new(Fall, 8)], Duration = .2f, Sprites = Of(Sprites.Star), Shape = BirthShape.Ring, Radius = reach * .8f, Speed = new(3, 7), Drag = 2.5f,
                Gravity = new(0, -5), Life = new(.5f, .9f), Size = new(.35f, .7f), Spin = new(-200, 200), ColorOverLife = fade,
            })) { PlaysOnEnable = true, Order = int.MaxValue },
        };
        puff.Transform.Position = piece.FurnitureViewBase!.Transform.Position + new Vector3(middle, 0);
        puff.Place(Object);
        // The last star is gone after about .12 + .9 = 1.02 s, so two seconds cut nothing short.
        // The dust is a child and goes with it.
        Observable.Timer(TimeSpan.FromSeconds(2)).Subscribe(_ => puff.Destroy()).AddTo(this);
    }

    /// <summary>
    /// A missing sprite gives an empty array, not an array holding null.
    /// </summary>
    Sprite[] Of(string name) => World.Content.Sprite(name) is { } sprite ? [sprite] : [];
}
