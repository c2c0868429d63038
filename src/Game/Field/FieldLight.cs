/*
 * Lights the field in two ways. Night is a shade in the world with a glow one order above it; day
 * is two pictures over the whole stage area, which this component draws as a stage layer. Show
 * sets whether the night shade is enabled, and that also decides whether the day is drawn.
 * PrepareAsync places the night's object and loads the sprites, and Follow hands figures and
 * furniture to the shade.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Furnitures;

namespace Hidamari.Game.Field;

/// <summary>Sun on the screen by day, darkness with lamps and moonlight in the house at night.</summary>
public sealed class FieldLight : Component, IStageLayer
{
    /// <summary>Above everything that stands on the field.</summary>
    public const int Order = 1_000_000;

    readonly NightShade nightShade = new() { Order = Order, Enabled = false };
    readonly SpriteRenderer nightGlow = new() { Order = Order + 1, Blend = Blend.Add, Enabled = false };
    IAssetManager assets = null!;
    Sprite? dayShade, dayGlow;

    void Constructor(IAssetManager assetManager) => assets = assetManager;

    /// <summary>Above the camera, below the interface.</summary>
    int IStageLayer.Order => FieldStage.CameraOrder + 1;

    public async Task PrepareAsync(FieldId fieldId)
    {
        var isStall = fieldId == FieldId.Stall;
        // Outside the stall the middle lies half a side from the corner: (-124.75 + 100, -69 +
        // 100) = (-24.75, 31).
        var (middle, size) = isStall ? (FieldPictures.StallMiddle, FieldPictures.StallSize) : (FieldPictures.Corner + new Vector2(FieldPictures.Size / 2), FieldConstant.BackGroundSize);
        (nightShade.Size, nightGlow.Size) = (size, size);
        var night = new SceneObject("Night") { nightShade, nightGlow };
        night.Transform.LocalPosition = new(middle, 0);
        night.Place(Object);
        assets.Load<Sprite>(isStall ? FieldPictures.StallShade : FieldPictures.NightShade, sprite => nightShade.Dark = sprite);
        assets.Load<Sprite>(FieldPictures.CatLight, sprite => nightShade.CatLight = sprite);
        assets.Load<Sprite>(isStall ? FieldPictures.StallGlow : FieldPictures.NightGlow, sprite => nightGlow.Sprite = sprite);
        assets.Load<Sprite>(FieldPictures.DayShade, sprite => dayShade = sprite);
        assets.Load<Sprite>(FieldPictures.DayGlow, sprite => dayGlow = sprite);
        await assets.WaitAsync();
    }

    /// <summary>At night this figure is seen well, wherever it goes.</summary>
    public void Follow(CharacterView figure)
    {
        // Destroyed figures are dropped whenever a new one comes, so the list does not keep
        // growing as they come and go.
        nightShade.Figures.RemoveAll(gone => gone.IsDestroyed);
        nightShade.Figures.Add(figure);
    }

    public void Follow(FurnitureViewBase piece) => nightShade.Furniture.Add(piece);

    public void Show(TimeCycle timeCycle) => nightShade.Enabled = nightGlow.Enabled = timeCycle == TimeCycle.Night;

    protected override void OnEnable() => Stage.Of(World).Add(this);
    protected override void OnDisable() => Stage.Of(World).Remove(this);

    void IStageLayer.Draw(DrawList list, Stage stage)
    {
        // By day it waits until both sprites are there, so the screen does not get only half of
        // the daylight.
        if (nightShade.Enabled || dayShade == null || dayGlow == null) return;
        list.Transform = Matrix3x2.Identity;
        list.Blend = Blend.Multiply;
        list.Sprite(dayShade, stage.Area, Color.White);
        list.Blend = Blend.Add;
        list.Sprite(dayGlow, stage.Area, Color.White);
        // Otherwise whatever is drawn next with this list would be added on top as well.
        list.Blend = Blend.Normal;
    }
}
