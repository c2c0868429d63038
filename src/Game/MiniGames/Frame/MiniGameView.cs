using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Server.DayBreak;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.MiniGames.Results;
using Hidamari.Protocol;

namespace Hidamari.Game.MiniGames.Frame;

/// <summary>
/// A mini-game from its start banner to the way back. A game says what it loads, builds its things from that and plays one run; all
/// the rest is the same for every game.
/// </summary>
public abstract class MiniGameView : Component, ISceneView
{
    CueSoundData music = null!;
    IDayBreakRepository dayBreak = null!;
    MiniGameResults results = null!;
    MiniGameExit exit = null!;
    DayNightScheduler clock = null!;

    /// <summary>The pause button, the banners and the result panel.</summary>
    public required MiniGameFrame Frame { get; init; }

    protected MiniGameScene.Input Input { get; private set; } = null!;
    protected IAssetManager Assets { get; private set; } = null!;
    protected ISoundPlayer Sounds { get; private set; } = null!;
    protected MiniGamePauseModel Pause { get; private set; } = null!;

    /// <summary>Sheet and cue of the music.</summary>
    protected abstract string Music { get; }
    protected virtual string StartCue => Se.MiniGame.GameStartCueName;
    protected virtual string ClearCue => Se.MiniGame.GameClearCueName;

    /// <summary>Seconds between the change of screens and the start banner.</summary>
    protected virtual float StartDelay => .8f;

    /// <summary>Of the run until now.</summary>
    protected abstract int Score { get; }
    protected abstract double PlaySeconds { get; }

    /// <summary>What the player chose, where a game has a choice.</summary>
    protected virtual string? Difficulty => null;

    void Constructor(
        MiniGameScene.Input input, IAssetManager assetManager, ISoundPlayer soundPlayer, MiniGamePauseModel pauseModel, IDayBreakRepository dayBreakRepository,
        MiniGameResults miniGameResults, MiniGameExit miniGameExit, DayNightScheduler dayNightScheduler)
    {
        (Input, Assets, Sounds, Pause) = (input, assetManager, soundPlayer, pauseModel);
        (dayBreak, results, exit, clock) = (dayBreakRepository, miniGameResults, miniGameExit, dayNightScheduler);
    }

    /// <summary>Asks <see cref="Assets"/> for what the game shows and lets hear.</summary>
    protected abstract void Load();

    /// <summary>Once everything is loaded, while the old screen is still shown.</summary>
    protected virtual Task BuildAsync() => Task.CompletedTask;

    /// <summary>One run, to its end. Cancelled when the player leaves.</summary>
    protected abstract Task PlayAsync(CancellationToken token);

    /// <summary>From the end of the run to the result panel.</summary>
    protected virtual async Task FinishAsync()
    {
        var isWorthMedal = results.GetMiniGameInfo(Input.MiniGameId).Medals.Any(medal => Score >= medal.Score);
        await Frame.ClearAnimator.PlayAsync(DestroyToken, isWorthMedal ? 1 : 0);
        await SendResultAsync();
    }

    public async Task PrepareAsync()
    {
        Frame.PauseButton.IsAvailable = false;
        Frame.PauseButton.OnClickAsObservable.Subscribe(_ => Pause.OnPause()).AddTo(this);
        await dayBreak.RequestDayBreakApiAsync([]);
        Load();
        Assets.LoadBgm(Music, loaded => music = loaded);
        Assets.LoadSe(Se.MiniGame.CueSheetName, StartCue, loaded => Frame.StartAnimator.Sound = loaded);
        Assets.LoadSe(Se.MiniGame.CueSheetName, ClearCue, loaded => Frame.ClearAnimator.Sound = loaded);
        Frame.Result.Load(results.GetMiniGameInfo(Input.MiniGameId));
        await Assets.WaitAsync();
        Frame.Result.Build();
        await BuildAsync();
        // Read now, or the first of them is late.
        await Sounds.RegisterCueSheetAsync(Frame.StartAnimator.Sound!);
        await Sounds.PlayBgmAsync(music);
        World.Content.PrepareDrawing(Sprites.Atlas);
        World.Content.PrepareDrawing(MiniGameSprites.Atlas);
        foreach (var text in Object.Scene!.Roots.SelectMany(root => root.AllBelow<Label>(includeInactive: true))) text.PrepareDrawing();
        // While nothing moves: the first collection after a load would be felt in the middle of a run.
        GC.Collect();
    }

    public async Task RunAsync()
    {
        clock.LetGameEnd().AddTo(this);
        await Wait.Seconds(StartDelay, DestroyToken);
        await Frame.StartAnimator.PlayAsync(DestroyToken);
        if (await TryPlayAsync())
        {
            await TryFinishAsync();
            exit.Leave();
        }
        else exit.Quit();
    }

    /// <returns>False when the player left before the end.</returns>
    async Task<bool> TryPlayAsync()
    {
        using var leaving = CancellationTokenSource.CreateLinkedTokenSource(DestroyToken, Pause.QuitToken);
        using var active = Pause.CreatePauseActivationScope();
        Frame.PauseButton.IsAvailable = true;
        try
        {
            await PlayAsync(leaving.Token);
            // The end may come while the player is still asked.
            await Wait.Until(() => !Pause.IsPaused.CurrentValue, leaving.Token);
            return true;
        }
        catch (OperationCanceledException) when (!DestroyToken.IsCancellationRequested && Pause.QuitToken.IsCancellationRequested) { return false; }
        finally { Frame.PauseButton.IsAvailable = false; }
    }

    /// <summary>A result that the server refuses has been talked about in a dialog; the player goes on all the same.</summary>
    async Task TryFinishAsync()
    {
        Frame.PutActionButtonAway();
        try
        {
            await FinishAsync();
            await Frame.Result.PlayAsync(DestroyToken);
        }
        catch (OperationCanceledException) when (!DestroyToken.IsCancellationRequested) { }
    }

    protected async Task SendResultAsync() => Frame.Result.Result = await results.SendAsync(new MiniGameResultRequest
    {
        MiniGameId = Input.MiniGameId, Score = Score, PlayTime = (int)PlaySeconds, DifficultyLevel = Difficulty,
    });
}
