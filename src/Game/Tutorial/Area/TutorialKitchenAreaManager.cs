/*
 * Puts the two staff cats at the stall and lets the chef work through the serving requests in
 * hallNotifier. Prepare loads the voice and adds the models, Run makes their views and the bodies
 * on the street, and UpdateArea then drives them each frame; Run needs the models from Prepare.
 * Without a street both return early, cats stays empty and chef and clerk stay null, so the other
 * methods have nothing to do.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Hall;
using static Hidamari.Game.Field.MainAreaConstant;
using static Hidamari.Game.Restaurant.Service.Hall.MainAreaHallRequestContent;
using Voice = Hidamari.Client.Presentation.Sounds.Voice;

namespace Hidamari.Game.Tutorial.Area;

/// <summary>The two cats of the stall: one cooks and serves, the other one welcomes.</summary>
public sealed class TutorialKitchenAreaManager(
    FloorPlan plan, FieldObjectModel field, FieldObjectView view, MainCharacterFactory characters, MainAreaHallNotifier hallNotifier, IAssetManager assets, ISoundPlayer sounds)
{
    readonly SceneObject root = new("Staff");
    PlayableCharacterModel[] cats = [];
    MainChefCharacter? chef;
    MainClerkCharacter? clerk;
    CueSoundData? serveVoice;

    /// <summary>The chef serves.</summary>
    public bool EnableOperation { get; set; }

    /// <summary>In the restaurant, where they have nothing to do yet, nobody comes.</summary>
    public void Prepare()
    {
        if (plan.Street == null) return;
        assets.LoadVoice(Voice.Main.TutorialCueSheetName, Voice.Main.TutorialServeCueName, sound => serveVoice = sound);
        cats = [AtWork(CharacterType.Kitchener), AtWork(CharacterType.Cashier)];
    }

    /// <summary>In its working clothes, although it is night.</summary>
    PlayableCharacterModel AtWork(CharacterType role) => field.AddCharacterModel((int)role, isMiniGame: true);

    public void Run(SceneObject area)
    {
        if (plan.Street is not { } street) return;
        root.Place(area);
        foreach (var cat in cats) view.CreatePlayableCharacterView(cat);
        chef = characters.CreateStaff(CharacterType.Kitchener, (body, role) => new MainChefCharacter(body, role), root, street.Chef);
        clerk = characters.CreateStaff(CharacterType.Cashier, (body, role) => new MainClerkCharacter(body, role), root, street.Clerk);
        // Comes after the views are made, because a cat without a CharacterView is passed over.
        HideAllCharacter();
    }

    public void HideAllCharacter()
    {
        foreach (var cat in cats) cat.CharacterView?.SetActiveRigs(false);
    }

    /// <summary>Every frame.</summary>
    public void UpdateArea()
    {
        // The order counts: Serve takes a request as a side effect, and just when it finds none
        // does an idle chef walk back to his place. One already in Wait is left there, otherwise
        // he would set out again and again.
        if (chef is { IsBusy: false } && !Serve() && chef.State != MainCharacterState.Wait)
            chef.Move(plan.Street!.Chef).Then(() => chef.Wait(-1));
        chef?.OnUpdate();
        clerk?.OnUpdate();
    }

    bool Serve()
    {
        if (!EnableOperation) return false;
        for (var i = 0; i < hallNotifier.OrderList.Count; i++)
        {
            if (hallNotifier.OrderList[i] is not { Type: RequestType.ServeNormal or RequestType.ServeCounter } request) continue;
            // Taken out before serving, so the next call can't find it again. The method returns
            // right after, so the shifted indexes don't matter; requests of other types stay in
            // the list.
            hallNotifier.RemoveAt(i);
            chef!.ServeTanvel(request.MainTable, serveVoice, sounds);
            return true;
        }
        return false;
    }
}
