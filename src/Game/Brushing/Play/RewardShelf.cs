using Hidamari.Client.Domain.Items;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Brushing.Play;

/// <summary>What the next level of the friendship brings. Once it is reached, the gift gets a tick and the one after it takes its place.</summary>
public sealed class RewardShelf : Component, ICompound
{
    const float AdmireSeconds = 1.1f, TurnSeconds = .18f;

    readonly Image picture = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
    readonly Label name = new("", TextLook.Title(40) with { Horizontal = HorizontalAlignment.Left, Wraps = true, LineSpacing = 1.2f }),
        caption = new(SceneText.Brushing.NextReward.ToText(), TextLook.Text(30, TextLook.SoftInk));
    readonly Tag amount = new("", Sprites.TagInk, Place.BottomRight(48, 26, 120, 40));
    readonly SceneObject frame, tick = new("Tick", Place.TopRight(14, 14, 84, 84)) { Pictures.Of(Sprites.Tick) };
    readonly ParticleEmitter sparkles = new(new()
    {
        Shape = BirthShape.Ring, Radius = 90, Speed = (120, 320), Drag = 2, Life = (.5f, 1), Size = (26, 60), Spin = (-120, 120), SizeOverLife = new((0, .3f), (.25f, 1), (1, 0)),
        Sprites = World.Current.Content.Sprite(Sprites.Sparkle) is { } star ? [star] : [],
    });

    public RewardShelf(RectTransform place)
    {
        frame = new("Frame", Place.Left(118, 0, 236, 236))
        {
            new Skin(Sprites.Frame(2)) { TakesTouches = false }, new SceneObject("Picture", Place.Fill(20, 20, 20, 20)) { picture }, amount, tick,
            new SceneObject("Sparkles", Place.Center(0, 0, 0, 0)) { new ParticleGraphic(sparkles) },
        };
        _ = new SceneObject("Reward", place)
        {
            this, frame, new SceneObject("Caption", Place.Fill(282, 44, 0, 146)) { caption }, new SceneObject("Name", Place.Fill(282, 94, 0, 30)) { name },
        };
    }

    /// <param name="item">None for a friendship that can't grow any more, which is a gift in itself.</param>
    public void Show(IItem? item, Sprite? sprite)
    {
        var isComplete = item == null;
        (tick.Active, amount.Object.Active, caption.Object.Active) = (isComplete, !isComplete, !isComplete);
        (name.Text, picture.Sprite) = item == null ? (SceneText.Brushing.BestFriends.ToText(), World.Current.Content.Sprite(Sprites.Heart)) : (item.Name, sprite);
        // A costume counts what the player holds, which is nothing yet.
        amount.Text = $"×{Math.Max(1, item?.Qty ?? 0):0}";
    }

    /// <summary>The player has it now.</summary>
    public async Task HandOverAsync(IItem? next, Sprite? nextSprite)
    {
        tick.Active = true;
        sparkles.Emit(14);
        await Tween.Run(this, .3f, size => tick.Transform.LocalScale = new(size, size, 1), new Curve((0, 0), (.6f, 1.3f), (1, 1)));
        await Wait.Seconds(AdmireSeconds, DestroyToken);
        if (next == null) return;
        await Tween.Value(this, 1, 0, TurnSeconds, Turn);
        Show(next, nextSprite);
        await Tween.Value(this, 0, 1, TurnSeconds, Turn);

        void Turn(float width) => frame.Transform.LocalScale = new(width, 1, 1);
    }
}
