using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Kitchen;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>The restaurant belongs to the cats from dusk to dawn: each does one thing after the other, alone or with a friend, and answers when it is touched.</summary>
public sealed class NightTimeMainCharacterManager(
    INightModeActionRepository repository, FieldObjectModel fieldObjectModel, CharacterBodyFactory bodies, RestaurantStaff staff, MainMapAreaAllocator areas,
    IReadonlyTimeCycle timeCycle, IMainMapInput input, AppDateTime dateTime, ISoundPlayer soundPlayer) : IDisposable
{
    /// <summary>Seconds between two cats who begin their night, so that they don't mew as one.</summary>
    const double Breath = .25;

    // The walkers of the night. Switched off by day, so that guests do not bump into cats who are not there.
    readonly SceneObject root = new("Night");
    readonly List<NightTimeMainCharacterModel> models = [];
    readonly List<NightTimeMainCharacter> cats = [];
    readonly CompositeDisposable disposables = [];
    CancellationTokenSource? night;
    CueSoundData? touch;

    public IReadOnlyList<NightTimeMainCharacter> Cats => cats;

    /// <summary>Queues the voices, once the field knows its cats.</summary>
    public void Prepare(IAssetManager assetManager)
    {
        models.AddRange(fieldObjectModel.CharacterModels.Select(cat => new NightTimeMainCharacterModel(cat, repository, areas, soundPlayer)));
        foreach (var model in models) model.Prepare(assetManager);
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.CatTouchCueName, sound => touch = sound);
    }

    /// <summary>Once the cats are on the field and the staff knows its members.</summary>
    public void BeforeRun(SceneObject area)
    {
        root.Place(area);
        var places = new NightPlaces(fieldObjectModel.FurnitureModels);
        foreach (var model in models)
        {
            var cat = new NightTimeMainCharacter(model, bodies.Create(model.CharacterModel, root, default), places);
            cats.Add(cat);
            places.Add(cat.Body);
            model.CharacterModel.OnTouch.Subscribe(_ => OnTouch(cat)).AddTo(disposables);
        }
        SetTimeCycle(timeCycle.CurrentTimeCycle);
        timeCycle.OnTimeCycleChanged.Subscribe(SetTimeCycle).AddTo(disposables);
    }

    void SetTimeCycle(TimeCycle now)
    {
        night?.Cancel();
        var isNight = now == TimeCycle.Night;
        if (isNight) root.Active = true;
        foreach (var cat in cats)
        {
            cat.SetTimeCycle(now, areas.GetMainMapArea(MainAreaConstant.NIGHT_AREA_ID));
            // Who has no work is out by day.
            cat.Body.View.Object.Active = isNight || staff.All.Any(one => one.Body.Model == cat.Body.Model);
        }
        root.Active = isNight;
        if (!isNight) return;
        night = new();
        for (var i = 0; i < cats.Count; i++) SpendNightAsync(cats[i], (i + 1) * Breath, night.Token).Forget();
    }

    /// <param name="delay">Seconds; nightfall has enough to do without all cats looking for their ways at once.</param>
    async Task SpendNightAsync(NightTimeMainCharacter cat, double delay, CancellationToken night)
    {
        await Wait.Seconds(delay, night);
        while (true)
        {
            if (TakeNextAction(cat) is { } next) await cat.DoNightActionAsync(next, night);
            else await Wait.NextFrame(night);
        }
    }

    /// <summary>None when the cat wants to play and nobody has time; it then thinks again.</summary>
    CharacterNightActionData? TakeNextAction(NightTimeMainCharacter cat)
    {
        var model = cat.Model;
        if (cat.TakeReaction() is { } reaction) return reaction;
        if (model.ForceNextNightActionData is { } promised)
        {
            model.ForceNextNightActionData = null;
            if (promised.Game is not { IsOver: true }) return promised;
        }
        var next = model.GetNextNightAction();
        if (!next.NightActionData.IsGathering) return next;
        if (cats.Find(other => other != cat && other is { IsPlayingWithOther: false, IsAsleep: false }) is not { } friend) return null;
        return friend.Model.ForceNextNightActionData = next with { Game = new(cat, friend) };
    }

    /// <summary>Every frame of the night.</summary>
    public void OnUpdate()
    {
        var isTouchable = !input.IsPointerOverSceneObject;
        foreach (var cat in cats)
        {
            cat.OnUpdate();
            if (isTouchable) ((PlayableCharacterView)cat.Body.View).UpdateTouch();
        }
    }

    void OnTouch(NightTimeMainCharacter cat)
    {
        var model = cat.Model.CharacterModel;
        if (timeCycle.IsDayTime || cat.IsAsleep || cat.Body.Links.IsOnOffMesh) return;
        if (model.LatestTouchTime.AddSeconds(repository.GetCommunicationTouchInterval()) > dateTime.Now) return;
        model.LatestTouchTime = dateTime.Now;
        if (touch != null) soundPlayer.Play(touch);
        cat.React(cat.Model.Create(ScriptableNightActionType.TouchReaction));
    }

    public void Dispose()
    {
        night?.Cancel();
        disposables.Dispose();
    }
}
