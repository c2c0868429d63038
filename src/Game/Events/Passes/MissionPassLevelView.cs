/*
 * Shows the level of the pass, the points and a gauge of the way to the next level. Load asks for
 * the point icon and the sound, after which the state is drawn in one of two ways: UpdateUi sets
 * it at once, and PlayLevelUpAnim plays the rise. Both use Write for the texts and PartOf for the
 * gauge, so they end in the same picture.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Events;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Events.Passes;

/// <summary>How far the player has come with the pass: the level on a star, and the points gathered towards the next one.</summary>
public sealed class MissionPassLevelView : Component, ICompound
{
    /// <summary>
    /// Shared by all instances; the sprite is added to a copy, so this one stays as it is.
    /// </summary>
    static readonly ParticleSettings burst = new()
    {
        Shape = BirthShape.Ring, Radius = 46, Speed = new(160, 420), Drag = 2, Life = new(.5f, 1), Size = new(18, 44), Spin = new(-180, 180), SizeOverLife = new((0, 1), (1, .2f)),
        ColorOverLife = new((0, Color.White), (.6f, Color.White), (1, Color.White.WithAlpha(0))),
    };

    readonly SceneObject star;
    readonly Label level = new("", TextLook.Title(46)), points = new("", TextLook.Title(46) with { Horizontal = HorizontalAlignment.Right });
    readonly Gauge gauge = new(Place.TopLeft(448, 97, 560, 18));
    readonly Image pointIcon = new() { TakesTouches = false, KeepsShape = true, HidesWithoutSprite = true };
    /// <summary>
    /// Without the sparkle picture the emitter gets an empty list of sprites, not one that holds
    /// null.
    /// </summary>
    readonly ParticleGraphic sparks = new(new ParticleEmitter(burst with { Sprites = World.Current.Content.Sprite(Sprites.Sparkle) is { } sparkle ? [sparkle] : [] }));
    /// <summary>
    /// Null until the sound has loaded; the animation then plays without it.
    /// </summary>
    CueSoundData? levelUpSe;

    /// <param name="place">1008 x 148.</param>
    public MissionPassLevelView(RectTransform place)
    {
        star = new("Star", Place.Left(84, -2, 126, 126)) { new Skin(Sprites.LargeStar) { TakesTouches = false }, new SceneObject("Level", Place.Center(0, 4, 72, 60)) { level } };
        // The sparks come before the star, so they burst out from behind it.
        _ = new SceneObject("PassLevel", place)
        {
            this, new Skin(Sprites.Card), new SceneObject("Sparks", Place.Left(84, 0, 0, 0)) { sparks }, star,
            new SceneObject("Caption", Place.TopLeft(358, 52, 380, 50)) { new Label(SceneText.EventMissionPass.PassLevel.ToText(), TextLook.Title(32) with { Horizontal = HorizontalAlignment.Left }) },
            gauge, new SceneObject("PointIcon", Place.Right(228, 0, 68, 68)) { pointIcon }, new SceneObject("Points", Place.Right(108, 0, 156, 60)) { points },
        };
    }

    /// <summary>Only asks for its picture and its sound; await the asset manager.</summary>
    public void Load(IAssetManager assets, int pointItemId)
    {
        assets.LoadPicture(AssetPath.Event.GetEventPointIconPath(pointItemId), sprite => pointIcon.Sprite = sprite);
        assets.LoadSe(Se.Event.CueSheetName, Se.Event.LevelUpCueName, sound => levelUpSe = sound);
    }

    public void UpdateUi(MissionPassLevelInfo info)
    {
        Write(info);
        gauge.Value = PartOf(info);
    }

    /// <summary>The gauge fills up, the star bursts into the new level, and what is left of the points begins the next one.</summary>
    public async Task PlayLevelUpAnim(MissionPassLevelInfo info, ISoundPlayer soundPlayer)
    {
        // The old level and points stay readable while the gauge fills. The token ends the wait
        // when the view is destroyed, so nothing after it touches a view that is gone.
        await gauge.MoveTo(1, .4f).WaitAsync(DestroyToken);
        if (levelUpSe != null) soundPlayer.Play(levelUpSe);
        // Only the final state is known, so a rise of several levels also plays as one.
        Write(info);
        sparks.Emit(16);
        // Set back without a tween, so the gauge starts the new level from empty.
        gauge.Value = 0;
        // Not awaited: the star shrinks from 1.5 to its own size during the same .6 seconds in
        // which the gauge moves.
        _ = Tween.Value(star, 1.5f, 1, .6f, size => star.Transform.LocalScale = new(size, size, 1), Ease.OutBack);
        await gauge.MoveTo(PartOf(info), .6f).WaitAsync(DestroyToken);
    }

    void Write(MissionPassLevelInfo info)
    {
        level.Text = $"{info.CurrentLevel}";
        // At the highest level there is no next goal, so a word replaces the points.
        points.Text = info.IsMaxLevel ? SceneText.Common.Max.ToText() : $"{info.CurrentPoint}<size=30><color=#9a7a70>/{info.NeedLevelUpPoint}</color></size>";
    }

    /// <summary>
    /// A need of 0 or less gives a full gauge and avoids the division. Otherwise the cast keeps the
    /// fraction: 30 of 120 points give .25, where whole numbers would give 0.
    /// </summary>
    static float PartOf(MissionPassLevelInfo info) => info.NeedLevelUpPoint <= 0 ? 1 : (float)info.CurrentPoint / info.NeedLevelUpPoint;
}
