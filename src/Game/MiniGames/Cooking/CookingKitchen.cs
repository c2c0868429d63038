using System.Numerics;
using Hidamari.Client.Domain.MiniGames.Cooking;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Overlays;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.MiniGames.Cooking;

/// <summary>The restaurant's own kitchen, in which two cats cook the bowl. The camera stands before whoever has the turn and keeps an eye on the other one.</summary>
public sealed class CookingKitchen(
    CookingModel model, CookingFactory factory, FieldManager fieldManager, FieldObjectModel field, FloorPlan plan, Camera camera)
{
    const float ViewHeight = 23.5f, WaySeconds = .5f;

    /// <summary>How far the camera looks towards the cook who waits: a face cut through by the edge would disturb.</summary>
    const float Company = .4f;

    /// <summary>From the feet of a cook to the middle of the view.</summary>
    static readonly Vector2 aboveCook = new(0, 2);

    readonly Dictionary<PhaseType, Cook> cooks = [];
    readonly SceneObject steam = new("Steam");
    ParticleRenderer? pot;

    public async Task PrepareAsync()
    {
        foreach (var worn in factory.GetCostumeList(model.Stage.CostumeGroupId)) field.AddCharacterModel(worn.PlayableCharacterId, isMiniGame: true, worn.CostumeId);
        await fieldManager.PrepareFromPreviousAsync(FieldConstant.SceneType.MiniGame, model.Stage.DecorationGroupId);
        fieldManager.Run(isCharacterInstantiate: true);
        field.ChangeVisibleAllFurniture(true);
        foreach (var place in plan.Service!.Pots ?? []) pot = Steam.Over(steam, place.Place, 1.5f);
        steam.Place(fieldManager.Object);

        cooks[PhaseType.Draining] = Employ(CookingConst.TOLVIN_PLAYABLE_CHARACTER_ID, PhaseType.Draining);
        cooks[PhaseType.Shredding] = cooks[PhaseType.Topping] = Employ(CookingConst.RUVEL_PLAYABLE_CHARACTER_ID, PhaseType.Shredding);
        camera.Size = ViewHeight / 2;
        Look(Before(model.Stage.Phases[0].PhaseType));
    }

    Cook Employ(int cat, PhaseType first)
    {
        var model = field.GetCharacterModel(cat)!;
        var cook = model.CharacterView!.Object.Add(new Cook(model));
        cook.Stand(WorkAt(first));
        return cook;
    }

    /// <summary>The cook gets ready and waits for the player's tap.</summary>
    public void Begin(PhaseType phase)
    {
        var (from, to) = (camera.Transform.Position, Before(phase));
        Tween.Run(camera, WaySeconds, t => Look(Vector2.Lerp(from.AsVector2(), to, t)), Ease.InOutSine);
        cooks[phase].AimAsync(WorkAt(phase)).Forget();
    }

    /// <summary>The tap has come: the paw falls.</summary>
    public void Act(PhaseType phase)
    {
        cooks[phase].Act();
        if (phase == PhaseType.Draining && pot != null) Steam.Burst(pot);
    }

    public void Cheer()
    {
        foreach (var cook in cooks.Values.Distinct()) cook.Cheer();
    }

    void Look(Vector2 at) => camera.Transform.Position = new(at, camera.Transform.Position.Z);

    Vector2 Before(PhaseType phase)
    {
        var other = phase == PhaseType.Draining ? PhaseType.Shredding : PhaseType.Draining;
        return Vector2.Lerp(WorkAt(phase).Place.Place, WorkAt(other).Place.Place, Company) + aboveCook;
    }

    CookWork WorkAt(PhaseType phase) => phase switch
    {
        PhaseType.Draining => new(plan.Staff!.Chef.Drain, field.GetFurnitureModelBase(CookingConst.YUGIRI_FURNITURE_PLACE_ID), RigAnimation.Main.YUGIRI2, CookingConst.YUGIRI2_START_FRAME),
        PhaseType.Shredding => new(plan.Staff!.Topping.Wait, field.GetFurnitureModelBase(CookingConst.CUT_FURNITURE_PLACE_ID), RigAnimation.Main.CUT, CookingConst.CUT_START_FRAME),
        _ => new(plan.Service!.DishUp.Topping, field.GetFurnitureModelBase(CookingConst.ARRANGE_FURNITURE_PLACE_ID), RigAnimation.Main.ARRANGE, CookingConst.ARRANGE_START_FRAME),
    };
}
