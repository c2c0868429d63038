/*
 * Gives a cat up to two rigs, its own look and a costume, and shows the one that fits the time of
 * day. Initialize copies both from the model's loaded templates and picks the first;
 * Synchronization later swaps them. Touches are tested against a box around the shown feet and
 * reported through the model.
 */
using System.Numerics;
using Hidamari.Client.Core.Input;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Field.Figures;

/// <summary>One of the player's cats, dressed for the time of day. It answers touches while somebody asks it every frame.</summary>
public sealed class PlayableCharacterView : CharacterView
{
    /// <summary>
    /// The box reaches 2.5 to either side of the feet, and from 2 below to 6 above them.
    /// </summary>
    static readonly Vector2 touchSize = new(5, 8), touchMiddle = new(0, 2);

    MainRigTemplate? defaultMainRig, userSetRig, currentRig;
    Camera? characterRenderCamera;

    public override MainRigTemplate CurrentMainRig => currentRig ?? throw new InvalidOperationException($"{Name} is not initialised.");

    public void Initialize(PlayableCharacterModel model, GridController grid, ContentDrawOrder drawOrder, Camera? characterRenderCamera)
    {
        InitializeCore(model, grid, drawOrder);
        this.characterRenderCamera = characterRenderCamera;
        // The model's own look must be loaded before this call; a costume may be missing.
        defaultMainRig = AddRig(model.DefaultCostumeTemplate ?? throw new InvalidOperationException($"The figure of {model.GetName} is not loaded."));
        if (model.UserSetCostumeTemplate is { } worn) userSetRig = AddRig(worn);
        currentRig = GetTimeCycleMainRigTemplate(model.CurrentTimeCycle);
        currentRig.IsBare = model.IsBare(model.CurrentTimeCycle);
        currentRig.Show(model.Direction);
        Register();
    }

    /// <summary>
    /// Falls back to the cat's own look when a costume is due but none was loaded.
    /// </summary>
    public MainRigTemplate GetTimeCycleMainRigTemplate(TimeCycle timeCycle) =>
        (((PlayableCharacterModel)Model).IsDefaultCostume(timeCycle) ? defaultMainRig : userSetRig) ?? defaultMainRig!;

    /// <summary>Changes clothes without a break in what the cat does.</summary>
    public void Synchronization(TimeCycle before, TimeCycle after)
    {
        // Must come before the swap: it acts on the current rig, and the old one would otherwise
        // keep its second picture.
        EndPassing();
        var rig = GetTimeCycleMainRigTemplate(after);
        rig.IsBare = ((PlayableCharacterModel)Model).IsBare(after);
        rig.Synchronization(GetTimeCycleMainRigTemplate(before), Model.Direction);
        currentRig = rig;
        Register();
    }

    /// <summary>Once a frame by whoever lets the player touch the cat.</summary>
    public void UpdateTouch()
    {
        // Only the frame in which a touch begins counts, and without a camera touches are ignored.
        if (characterRenderCamera != null && InputTouch.Began) CheckTouch(InputTouch.GetPosition());
    }

    public void CheckTouch(Vector2 screenPosition)
    {
        var at = characterRenderCamera!.WindowToWorld(screenPosition);
        var from = Vector2.Abs(at - LayoutPosition.Position.AsVector2() - touchMiddle);
        if (from.X <= touchSize.X / 2 && from.Y <= touchSize.Y / 2) ((PlayableCharacterModel)Model).OnTouchCharacter();
    }
}
