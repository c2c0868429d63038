using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.GoodSigns;

/// <summary>Has likes pop up on the floor, each when its time has come, and takes the player's taps.</summary>
public sealed class SuddenGoodSignEventController(
    SuddenGoodSignEventModel model, CameraController cameraController, GoodSignPlaces places, FieldObjectModel field, ISoundPlayer soundPlayer, IAssetManager assetManager)
{
    /// <summary>Of each kind on the floor at once. Further ones wait until some are tapped: after an absence dozens can be due.</summary>
    const int MostAtOnce = 6;

    /// <summary>Several that are due together pop up one by one, so that each is heard.</summary>
    const double SecondsBetween = .25;

    readonly SceneObject canvas = GoodSignLayout.BuildCanvas(), targets = new("GoodSignTargets");
    readonly List<SuddenGoodSignEventIcon> icons = [];
    readonly GoodSignTimeline timeline = new();
    CueSoundData? appearedGoodSign, getGoodSign;
    double nextTime;

    /// <summary>Queues its sounds.</summary>
    public void Prepare(SceneObject area)
    {
        targets.Place(area);
        canvas.Place(area);
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.GoodAppearanceCueName, sound => appearedGoodSign = sound);
        assetManager.LoadVoice(Voice.Main.FavoriteAcquisitionCueSheetName, Voice.Main.FavoriteAcquisitionCueName, sound => getGoodSign = sound);
    }

    /// <summary>Signs that are on the floor already, or were tapped, do not come again.</summary>
    /// <param name="eventId">0 for those of every day.</param>
    /// <param name="times">Unix seconds.</param>
    public void SetEventQueue(int eventId, IEnumerable<long> times, float goodPoint) => timeline.Set(eventId != 0,
        times.Select(time => new GoodSignData(default, eventId != 0, eventId, time, goodPoint)).Where(sign => !IsShown(sign) && !model.IsTapped(sign)));

    bool IsShown(GoodSignData sign) => icons.Exists(icon => icon.Data.IsEventGoodSign == sign.IsEventGoodSign && icon.Data.Time == sign.Time);

    bool HasRoom(GoodSignData sign) => icons.Count(icon => icon.Data.IsEventGoodSign == sign.IsEventGoodSign) < MostAtOnce;

    /// <summary>Every frame. Overdue signs come one after the other.</summary>
    /// <param name="now">Unix seconds.</param>
    public void OnUpdate(long now)
    {
        var time = World.Current.Clock.Time;
        if (time < nextTime || timeline.Take(now, HasRoom) is not { } sign) return;
        nextTime = time + SecondsBetween;
        Show(sign with { Position = places.Take(icons.Select(icon => icon.Data.Position)) });
    }

    void Show(GoodSignData sign, bool isKnown = false)
    {
        var target = new SceneObject("Target");
        target.Transform.LocalPosition = sign.Position;
        target.Place(targets);
        var icon = GoodSignLayout.BuildIcon(sign, cameraController, field, target.Transform, isKnown);
        icon.Clicked = clicked => AcceptAsync(clicked).Forget();
        if (sign.IsEventGoodSign) LoadPictureAsync(icon).Forget();
        icon.Object.Place(canvas);
        icons.Add(icon);
        if (!isKnown) PlaySeUnique(appearedGoodSign);
    }

    async Task LoadPictureAsync(SuddenGoodSignEventIcon icon) =>
        icon.Picture.Sprite = await assetManager.LoadImmediatelyAsync<Sprite>(AssetPath.Event.GetGoodSignIconPath(icon.Data.EventId));

    async Task AcceptAsync(SuddenGoodSignEventIcon icon)
    {
        PlaySeUnique(getGoodSign);
        model.OnGoodSignEventAccepted(icon.Data);
        await icon.PlayOutAnimationAsync();
        if (icons.Remove(icon)) Destroy(icon);
    }

    static void Destroy(SuddenGoodSignEventIcon icon)
    {
        icon.Tracker.Target?.Object.Destroy();
        icon.Object.Destroy();
    }

    void PlaySeUnique(CueSoundData? sound)
    {
        if (sound != null) soundPlayer.Play(sound.SetUniqueKeyId());
    }

    /// <summary>Ends those of every day, or those of an event.</summary>
    public void ResetIcons(bool isEvent)
    {
        timeline.Set(isEvent, []);
        foreach (var icon in icons)
            if (icon.Data.IsEventGoodSign == isEvent) Destroy(icon);
        icons.RemoveAll(icon => icon.Data.IsEventGoodSign == isEvent);
    }

    /// <summary>What waits for a tap.</summary>
    public List<GoodSignData> GetGoodSignsSnapShot(bool isEvent) => [.. icons.Select(icon => icon.Data).Where(sign => sign.IsEventGoodSign == isEvent && !model.IsTapped(sign))];

    public void SetGoodSignsSnapShot(IEnumerable<GoodSignData> signs)
    {
        foreach (var sign in signs)
            if (!IsShown(sign) && !model.IsTapped(sign)) Show(sign, isKnown: true);
    }
}
