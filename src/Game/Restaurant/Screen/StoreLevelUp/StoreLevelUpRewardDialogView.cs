/*
 * Shows one reward as a card with text, picture, sparks and a button, while the celebration keeps
 * running behind it. The layout builds the view together with the objects that hold its label and
 * image; the view then fills both from the model in PrepareAsync. The back key ends the dialog
 * through OnCloseButton, and RewardPresentation opens the next card only once this one has ended.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Restaurant.Screen.StoreLevelUp;

public sealed class StoreLevelUpRewardDialogModel(StoreLevelUpRewardDialog.Input input) : DialogModelBase
{
    public string BodyText => input.BodyText;
    public string PicturePath => input.PicturePath;
    /// <summary>
    /// A second call changes nothing and does not throw, so closing twice in quick succession does
    /// no harm to the result.
    /// </summary>
    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new StoreLevelUpRewardDialog.Output());
}

public sealed class StoreLevelUpRewardDialogView : DialogViewBase
{
    public required Label Body { get; init; }
    public required Image Picture { get; init; }

    StoreLevelUpRewardDialogModel model = null!;
    IAssetManager assetManager = null!;

    /// <summary>
    /// Has to run before PrepareAsync, which reads both fields.
    /// </summary>
    void Constructor(StoreLevelUpRewardDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override Task PrepareAsync()
    {
        Body.Text = model.BodyText;
        // The sprite is set by the callback once it is loaded. The returned task stands for the
        // wait on the loads, so whoever awaits PrepareAsync gets the card with its picture
        // settled.
        assetManager.LoadPicture(model.PicturePath, picture => Picture.Sprite = picture);
        return assetManager.WaitAsync();
    }

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

/// <summary>A card below the star of the celebration.</summary>
sealed class StoreLevelUpRewardDialogLayout : DialogLayout<StoreLevelUpRewardDialog, StoreLevelUpRewardDialogModel>
{
    /// <summary>
    /// The paths start at "Frame", where the animator sits. The glow swells to 1.1 and back over
    /// three seconds. The picture pops from .4 past its full size and rests from .3 on; since the
    /// clip loops, the pop returns with each round.
    /// </summary>
    static readonly Clip shine = new("Shine", 3, loops: true) { ClipTrack.Scale("Glow", (0, 1), (1.5f, 1.1f), (3, 1)), ClipTrack.Scale("Picture", (0, .4f), (.18f, 1.12f), (.3f, 1), (3, 1)) };

    protected override (DialogViewBase, SceneObject) Build()
    {
        var frame = new DialogFrame(928, 478);
        // Made before the tree, because its label and image are hung into the row below.
        var view = new StoreLevelUpRewardDialogView
        {
            Body = new Label("", TextLook.Title(42) with { Wraps = true, MostLines = 3, SmallestSize = 30, Horizontal = HorizontalAlignment.Left }),
            Picture = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true },
            // The celebration goes on behind the card.
            DarkensBelow = false,
        };
        frame.Add(new SceneObject("Row", Place.Top(0, 154, 840, 204))
        {
            new Skin(Sprites.RowPlain) { TakesTouches = false },
            new SceneObject("Frame", Place.Left(104, 0, 168, 168))
            {
                new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Shine", shine)) },
                new SceneObject("Glow", Place.Fill()) { new Skin(Sprites.FrameGlow) { TakesTouches = false } }, new SceneObject("Ground", Place.Fill()) { new Skin(Sprites.Frame(3)) { TakesTouches = false } },
                new SceneObject("Picture", Place.Fill(8, 8, 8, 8)) { view.Picture }, new SceneObject("Sparks", Place.Center(0, 0)) { Sparks() },
            },
            new SceneObject("Body", Place.Fill(220, 16, 36, 16)) { view.Body },
        });
        frame.Add(view.ClosedBy(new TextButton(SceneText.Common.OkButton, ButtonLook.Teal, Place.Bottom(0, 104, 480, 108))));
        ((RectTransform)frame.Object.Transform).AnchoredPosition = new(0, -279);
        return (view, frame.Object);
    }

    /// <summary>
    /// Eight sparks start the effect and about seven a second follow. With lives of .7 to 1.3
    /// seconds, some five to nine are alive at a time. The radius of 86 is just over half the
    /// frame's 168, so they are born around its edge. A missing sprite gives an empty list, not a
    /// list holding null.
    /// </summary>
    static ParticleGraphic Sparks() => new(new ParticleEmitter(new()
    {
        IsLoop = true, Rate = 7, Bursts = [new(0, 8)], Sprites = World.Current.Content.Sprite(Sprites.Sparkle) is { } spark ? [spark] : [], Shape = BirthShape.Ring, Radius = 86,
        Speed = new(8, 30), Life = new(.7f, 1.3f), Size = new(20, 42), SizeOverLife = new((0, 0), (.4f, 1), (1, 0)), Colors = Color.Hex("#ffe9a8"),
    })) { PlaysOnEnable = true };
}
