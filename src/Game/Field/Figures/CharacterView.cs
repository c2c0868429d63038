/*
 * Places a figure's picture, its carried things and its steam on the field, and keeps the model's
 * cell in step with where the object stands. After the frame's movements OnLateUpdate finds the
 * cell; a changed one goes to the model, which calls back UpdateMass to lift the picture and
 * register the draw order again. Directions take the same way from model to view. A subclass calls
 * InitializeCore first, then adds its rig, and only then registers, because the order range is
 * read from the current rig.
 */
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Field.Overlays;
using System.Numerics;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Field.Figures;

/// <summary>Shows a cat or a guest on the field, with what it carries. Whoever moves it moves this object.</summary>
public abstract partial class CharacterView : ContentBase
{
    /// <summary>
    /// The layout hangs below the figure's own object and holds the rigs and the carried sprites,
    /// so lifting it moves the whole picture while the object stays on the floor.
    /// </summary>
    readonly SceneObject layout = new("Layout"), rigs = new("Rigs");
    readonly SpriteRenderer betweenSprite = new(), betweenTraySprite = new();
    ContentDrawOrder? drawOrder;
    ParticleRenderer? steam;
    CharacterModel? model;
    Vector3 layoutPositionOffset;

    /// <summary>
    /// Throws until InitializeCore has run; Direction and the cell updates depend on it.
    /// </summary>
    protected CharacterModel Model => model ?? throw new InvalidOperationException($"{Name} is not initialised.");

    /// <summary>The figure that is shown now.</summary>
    public abstract MainRigTemplate CurrentMainRig { get; }

    /// <summary>
    /// Counts the free offset but not the lift of the level, unlike LayoutPosition.
    /// </summary>
    public override Vector2? Feet => (Transform.Position + layoutPositionOffset).AsVector2();

    /// <summary>Where its feet are shown, lifted to the level that it stands on.</summary>
    public Transform LayoutPosition => layout.Transform;
    public Direction Direction => Model.Direction;

    /// <summary>Moves the picture without moving the figure's place on the floor.</summary>
    public Vector3 LayoutPositionOffset
    {
        get => layoutPositionOffset;
        set
        {
            layoutPositionOffset = value;
            PlaceLayout();
        }
    }

    /// <summary>The lift of its level.</summary>
    public Vector3 LayOutZPosition { get; private set; }

    /// <summary>
    /// Lift and offset are kept apart and added here, so that either can change alone: a lift of
    /// 0.5 and an offset of 0.2 put the layout at 0.7.
    /// </summary>
    void PlaceLayout() => layout.Transform.LocalPosition = LayOutZPosition + layoutPositionOffset;

    protected void InitializeCore(CharacterModel model, GridController grid, ContentDrawOrder drawOrder)
    {
        (this.model, Grid, this.drawOrder) = (model, grid, drawOrder);
        InitializeContentBase(model.CurrentMass, model.ContentSize, model.ContentSize.CalculateRoomItemOffset(), ContentRect.Of(model.CurrentMass));
        layout.Add(rigs);
        layout.Add(new SceneObject("Carried") { betweenSprite });
        layout.Add(new SceneObject("Tray") { betweenTraySprite });
        layout.Place(Object);
        // With false this needs neither rig nor pictures. That matters because the subclass has no
        // rig yet, and asking for one would throw.
        ShowBetweenSprite(false, default);
    }

    /// <summary>
    /// Copies the template's object below the rigs, so the figure changes its own copy and the
    /// loaded template can serve again.
    /// </summary>
    protected MainRigTemplate AddRig(MainRigTemplate template)
    {
        var rig = template.Object.CopyInto(rigs).Get<MainRigTemplate>()!;
        rig.Initialize(RigType.World);
        return rig;
    }

    /// <summary>
    /// Called again whenever cell, direction or rig changes, since the slots in the draw order
    /// depend on them. Does nothing before InitializeCore.
    /// </summary>
    protected void Register() => drawOrder?.Register(this);

    public void RegisterContentBase(ContentBase content) => drawOrder?.Register(content);
    public void RemoveContentBase(ContentBase content) => drawOrder?.Remove(content);

    protected override void OnDestroy() => drawOrder?.Remove(this);

    // The movements of the frame are over by then, so that bowls do not lag behind the paws.
    protected override void OnLateUpdate()
    {
        // The level is kept from the model, because the object's position alone does not tell it
        // here.
        UpdateMassPosition(updateWithZ: false);
        if (betweenSprite.Enabled) Follow(betweenSprite, BETWEEN_SPRITE_ATTACH_BONE_NAME);
        // While a tray is held the other sprite is off and no longer follows its bone, so the
        // steam made over that sprite is put at the tray's bone.
        if (betweenTraySprite.Enabled && steam != null) steam.Transform.Position = CurrentMainRig.GetWorldPositionByBone(BETWEEN_TRAY_SPRITE_ATTACH_BONE_NAME);
        if (betweenTraySprite.Enabled) Follow(betweenTraySprite, BETWEEN_TRAY_SPRITE_ATTACH_BONE_NAME);
    }

    void Follow(SpriteRenderer carried, string bone) => carried.Transform.Position = CurrentMainRig.GetWorldPositionByBone(bone);

    /// <summary>Finds the cell below the figure; the level stays that of the model unless the object's own height counts.</summary>
    public Cell UpdateMassPosition(bool updateWithZ)
    {
        var cell = Grid!.World2Cell(Transform.Position);
        // If the position gives cell (4, 6, 0) and the model stands on level 2, the result is (4,
        // 6, 2).
        if (!updateWithZ) cell = cell with { Z = Model.CurrentMass.Z };
        SetMassPosition(cell);
        return cell;
    }

    public void SetMassPosition(Cell cell)
    {
        // Without this test a figure standing still would update its model and register its draw
        // order in every frame.
        if (cell != Model.CurrentMass) Model.UpdateCurrentPosition(cell);
    }

    public void UpdateCellAndRect(Cell cell)
    {
        SetCell(cell);
        SetRect();
    }

    /// <summary>
    /// The model calls this after storing the new cell. The lift must be set before PlaceLayout,
    /// which reads it.
    /// </summary>
    public void UpdateMass(Cell cell)
    {
        UpdateCellAndRect(cell);
        LayOutZPosition = new(0, Grid!.CellZ2LocalPositionY(cell), 0);
        PlaceLayout();
        Register();
    }

    /// <summary>
    /// The model has stored the new direction by now, so registering last lets the draw order see
    /// it: facing NW or NE swaps the slots of arms and carried things.
    /// </summary>
    public void SetDirection(Direction direction)
    {
        CurrentMainRig.SetDirection(direction);
        SetTrayImage(direction);
        Register();
    }

    public void SetTrayImage(Direction direction)
    {
        // Without a direction the last tray picture stays.
        if (direction == Direction.None) return;
        betweenTraySprite.Sprite = direction is Direction.SW or Direction.NE ? Model.Carried.TrayX : Model.Carried.TrayZ;
    }

    /// <summary>On the picture.</summary>
    public Vector2 HeldAt => CurrentMainRig.GetWorldPositionByBone(betweenTraySprite.Enabled ? BETWEEN_TRAY_SPRITE_ATTACH_BONE_NAME : BETWEEN_SPRITE_ATTACH_BONE_NAME).AsVector2();

    public void ShowBetweenSprite(bool isShow, BetweenSpriteType type)
    {
        ShowHeld(isShow, type);
        // The steam is made at the first showing and then kept; later calls only switch it on and
        // off.
        if (isShow) steam ??= Steam.Over(betweenSprite.Object, new(0, .35f));
        if (steam != null) steam.Enabled = isShow;
        // The sprite grows from nothing to full size in 0.16 seconds, with a small overshoot from
        // the easing.
        if (isShow) Tween.Run(betweenSprite, .16f, t => betweenSprite.Transform.LocalScale = new(t, t, 1), Ease.OutBack);
    }

    void ShowHeld(bool isShow, BetweenSpriteType type)
    {
        // At most one of the two sprites is on: Soup lights the first, Tray the second, and hiding
        // turns off both whatever the type.
        betweenSprite.Enabled = isShow && type != BetweenSpriteType.Tray;
        betweenTraySprite.Enabled = isShow && type == BetweenSpriteType.Tray;
        // A figure that has not turned since it was made has no tray picture yet, so it is chosen
        // on showing.
        if (betweenTraySprite.Enabled) SetTrayImage(Direction);
        if (!betweenSprite.Enabled) return;
        // Types other than soup and noodle show the Tanvel picture. The sprite stays empty if the
        // picture is not loaded yet.
        betweenSprite.Sprite = type switch
        {
            BetweenSpriteType.Soup => Model.Carried.Soup,
            BetweenSpriteType.Noodle => Model.Carried.Noodle,
            _ => Model.Carried.Tanvel,
        };
    }

    /// <summary>
    /// Switches the whole object, so carried things vanish with the rigs.
    /// </summary>
    public void SetActiveRigs(bool isActive) => Object.Active = isActive;

    public Vector3 GetSitPosition() => CurrentMainRig.GetWorldPositionByBone(SIT_BONE_NAME);
    public Vector3 GetStandPosition() => CurrentMainRig.GetWorldPositionByBone(STAND_BONE_NAME);

    /// <summary>None for a movement that the figure lacks.</summary>
    public TrackEntry? SetAnimation(string name, bool isLoop) => CurrentMainRig.SetAnimation(name, isLoop);
    /// <summary>
    /// This and the calls below reach only the rig that is current, and throw before the subclass
    /// has set one.
    /// </summary>
    public TrackEntry? AddAnimation(string name, bool isLoop) => CurrentMainRig.AddAnimation(name, isLoop);
    public void PauseAnimation(bool isPause) => CurrentMainRig.PauseAnimation(isPause);
    public void StopAnimation() => CurrentMainRig.StopAnimation();
    public void StopAllAnimation() => CurrentMainRig.StopAllAnimation();
    public void ResetAnimation() => CurrentMainRig.ResetAnimation();
    public void ClearNext() => CurrentMainRig.ClearNext();
    public bool IsCompleteAnimation() => CurrentMainRig.IsCompleteAnimation();
    public void SetAnimationSpeed(float timeScale) => CurrentMainRig.SetAnimationSpeed(timeScale);
    public bool ExistAnimation(string name) => CurrentMainRig.ExistAnimation(name);
    public float GetAnimationDuration(string name) => CurrentMainRig.GetAnimationDuration(name);
}
