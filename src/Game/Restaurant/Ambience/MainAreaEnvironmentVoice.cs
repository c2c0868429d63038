/*
 * Plays one random voice out of a small random selection each time the interval has run out by
 * day, provided the camera is in the default area. Prepare draws the selection and starts the
 * loading, and OnUpdate then polls the clock. They share the next due time, which UpdateNextTime
 * moves on.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.Collections;
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Restaurant.Ambience;

/// <summary>Now and then one of the cats calls through the hall, while the player looks there by day.</summary>
public sealed class MainAreaEnvironmentVoice(
    CameraAreaObserver cameraAreaObserver, IReadonlyTimeCycle timeCycle, AppDateTime dateTime, IMainOpenStoreVoiceRepository repository, ISoundPlayer soundPlayer,
    IAssetManager assetManager)
{
    readonly List<MainOpenStoreVoice> voices = [];
    readonly Dictionary<int, CueSoundData> loaded = [];
    TimeSpan interval;
    DateTime next;

    /// <summary>Chooses the calls of this visit and queues them.</summary>
    public void Prepare()
    {
        interval = TimeSpan.FromSeconds(repository.MainOpenStoreVoiceInterval);
        var all = repository.GetUserCharacterVoiceDataList().ToArray();
        Random.Shared.Shuffle(all);
        voices.AddRange(all.Take(repository.MainOpenStoreVoiceCount));
        // The callbacks fill the dictionary by voice id as the sounds arrive. Until then a drawn
        // voice finds no entry and stays silent.
        foreach (var voice in voices) assetManager.LoadVoice(voice.CueSheetName, voice.CueName, sound => loaded[voice.Id] = sound);
        UpdateNextTime();
    }

    public void UpdateNextTime() => next = dateTime.Now + interval;

    /// <summary>Every frame.</summary>
    public void OnUpdate()
    {
        if (voices.Count == 0 || !timeCycle.IsDayTime || dateTime.Now < next) return;
        // Set before the area is checked, so a turn that nobody hears is lost and does not wait
        // for the camera to return.
        UpdateNextTime();
        if (cameraAreaObserver.IsInArea(MainAreaConstant.DEFAULT_AREA_ID) && loaded.TryGetValue(voices.PickOne().Id, out var sound)) soundPlayer.Play(sound);
    }
}
