using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Engine.Sound;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Days;

namespace Hidamari.Game.Restaurant.Ambience;

/// <summary>The murmur of the kitchen by day: the closer the camera, the louder; the better the restaurant, the brisker.</summary>
public sealed class MainAreaEnvironment(
    CameraController cameraController, IReadonlyTimeCycle timeCycle, AppDateTime dateTime, IMainSceneRepository repository, MainMapAreaAllocator areas, ISoundPlayer soundPlayer,
    IAssetManager assetManager) : IDisposable
{
    /// <summary>Where it is heard in full, and where through an opening.</summary>
    const int MainAreaId = MainAreaConstant.DEFAULT_AREA_ID, SubAreaId = 4;
    const float SubAreaVolume = .5f;

    /// <summary>Seconds before the night at which the closing bell rings, when the countdown turns to 4. One second later the kitchen is silent.</summary>
    const float ClosingBell = 5;

    /// <summary>Of the day's tune under the setting sun, from the bell until the night has its own.</summary>
    const float MusicAtDusk = .35f;

    readonly CompositeMapMeshArea? mainArea = areas.GetMainMapArea(MainAreaId)?.MapMeshArea, subArea = areas.GetMainMapArea(SubAreaId)?.MapMeshArea;
    readonly ReactiveProperty<float> envCurrentVolume = new(1);
    CueSoundData? loop, stop;
    float tempo;
    bool isRunning;
    IDisposable? following;

    public ReadOnlyReactiveProperty<float> EnvCurrentVolume => envCurrentVolume;

    /// <summary>The share that reaches the player. Other sounds of the kitchen go with it, which have their own volume in the settings.</summary>
    public float Nearness { get; private set; }

    static Bus Music => SoundSystem.Of(World.Current).Mixer[nameof(CueSoundCategory.Bgm)];
    float SecondsUntilNight => timeCycle.IsNightTime ? float.MaxValue : (float)(timeCycle.NextToggleCycleTime - dateTime.Now).TotalSeconds;

    /// <summary>Queues the sounds.</summary>
    public void Prepare()
    {
        assetManager.LoadEnv(Env.Main.KitchenCueSheetName, Env.Main.KitchenLoopCueName, sound => loop = sound);
        assetManager.LoadEnv(Env.Main.KitchenCueSheetName, Env.Main.KitchenStopCueName, sound => stop = sound);
    }

    public void Run()
    {
        isRunning = true;
        SetTimeCycle(timeCycle.CurrentTimeCycle);
        following = timeCycle.OnTimeCycleChanged.Subscribe(SetTimeCycle);
    }

    void SetTimeCycle(TimeCycle now)
    {
        if ((now == TimeCycle.Day ? Paced(loop) : stop) is { } sound) soundPlayer.Play(sound);
    }

    CueSoundData? Paced(CueSoundData? sound) => sound?.SetGameVariable(Env.Main.TimeStretchVariableName, tempo);

    /// <param name="speed">Of the kitchen; 1 is the usual one.</param>
    public void SetSpeed(float speed)
    {
        const float slow = Env.Main.MinTimeStretchValue, fast = Env.Main.MaxTimeStretchValue;
        tempo = Math.Clamp((speed - slow) / (fast - slow), 0, 1);
        // What murmurs already follows without a break.
        if (isRunning) SoundSystem.Of(World.Current).SetVariable(Env.Main.TimeStretchVariableName, tempo);
    }

    /// <summary>Every frame.</summary>
    public void OnUpdate()
    {
        Music.Share = SecondsUntilNight <= ClosingBell ? MusicAtDusk : 1;
        Nearness = GetNearness();
        var volume = Nearness * repository.GetEnvironmentVolume();
        if (MathF.Abs(volume - envCurrentVolume.Value) <= 1e-6f) return;
        envCurrentVolume.Value = volume;
        soundPlayer.SetVolumeWithCategory(CueSoundCategory.Env, volume);
    }

    float GetNearness()
    {
        if (timeCycle.IsNightTime) return 0;
        var point = cameraController.CameraPosition.AsVector2();
        var heard = mainArea?.ContainsTerritory(point) == true ? 1 : subArea?.ContainsTerritory(point) == true ? SubAreaVolume : 0;
        return heard * (1 - cameraController.SizeRatio) * Math.Clamp(SecondsUntilNight - ClosingBell + 1, 0, 1);
    }

    public void Dispose()
    {
        following?.Dispose();
        Music.Share = 1;
        envCurrentVolume.Dispose();
    }
}
