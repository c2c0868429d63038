using Hidamari.Client.Domain.MiniGames.Cooking;
using Hidamari.Game.MiniGames.Frame;
using Hidamari.Game.MiniGames.Tower;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.MiniGames.Cooking;

/// <summary>Two cats cook a bowl: for each step the player taps once, at the right moment.</summary>
public sealed class CookingView : MiniGameView
{
    const float Look = 1.1f, Hop = .35f, HopHeight = 70;

    CookingModel model = null!;
    CueSoundData success = null!, drainage = null!, cut = null!;
    bool isTapped;

    public required PhaseGauge Gauge { get; init; }
    public required AppButton TapButton { get; init; }
    public required Tag ScoreText { get; init; }
    public required ScoreFloater Floater { get; init; }

    public required CookingStep[] Steps { get; init; }
    /// <summary>What flies when a step is done.</summary>
    public required IReadOnlyDictionary<PhaseType, ParticleGraphic> Splashes { get; init; }
    public required SceneObject[] Cooks { get; init; }

    protected override string Music => Bgm.MiniGame.MiddleTempoBgmCueSheetName;
    protected override string StartCue => Se.MiniGame.PuzzleGameStartCueName;
    protected override string ClearCue => Se.MiniGame.PuzzleCompleteCueName;
    protected override int Score => model.Score.CurrentValue;
    protected override double PlaySeconds => model.PlaySeconds;

    void Constructor(CookingModel model) => this.model = model;

    protected override void Load()
    {
        Assets.LoadSe("se_event", "levelUp", loaded => success = loaded);
        Assets.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.DrainageCueName, loaded => drainage = loaded);
        Assets.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.CutCueName, loaded => cut = loaded);
    }

    protected override Task BuildAsync()
    {
        model.Score.Subscribe(score => ScoreText.Text = MiniGameFrame.Count(score, "")).AddTo(this);
        TapButton.OnDownAsObservable.Subscribe(_ => isTapped = true).AddTo(this);
        TapButton.IsAvailable = false;
        return Task.CompletedTask;
    }

    protected override async Task PlayAsync(CancellationToken token)
    {
        foreach (var phase in model.Stage.Phases)
        {
            foreach (var step in Steps) step.HasTurn = step.Type == phase.PhaseType;
            Gauge.Show(phase.PhaseType);
            var result = await AimAsync(phase, token);
            model.Add(result);
            Cheer(phase.PhaseType, result);
            await Wait.Seconds(Look, token);
            model.PlaySeconds += Look;
        }
        Gauge.Hide();
    }

    async Task<PhaseResult> AimAsync(Phase phase, CancellationToken token)
    {
        var timing = new Timing(phase);
        Gauge.Follow(phase.PhaseType, timing);
        (isTapped, TapButton.IsAvailable) = (false, true);
        try
        {
            while (!isTapped)
            {
                await Wait.NextFrame(token);
                if (isTapped || Pause.IsPaused.CurrentValue) continue;
                model.PlaySeconds += World.Clock.Delta;
                timing.Advance(World.Clock.Delta);
                Gauge.Follow(phase.PhaseType, timing);
            }
        }
        finally { TapButton.IsAvailable = false; }
        return timing.Judge();
    }

    void Cheer(PhaseType type, PhaseResult result)
    {
        if (type == PhaseType.Draining) Sounds.Play(drainage);
        if (type == PhaseType.Shredding) Sounds.Play(cut);
        Sounds.Play(result.Succeeded ? success : Se.Common.BuiltinCancelButton);
        Floater.Show(result.Score);
        Splashes[type].Play();
        if (!result.Succeeded) return;
        foreach (var cook in Cooks)
        {
            var rest = cook.Transform.LocalPosition;
            Tween.Run(cook, Hop, t => cook.Transform.LocalPosition = rest with { Y = rest.Y + HopHeight * 4 * t * (1 - t) }, Ease.Linear);
        }
    }

    /// <summary>The banner comes when the bowl has been counted.</summary>
    protected override async Task FinishAsync()
    {
        await SendResultAsync();
        await Frame.ClearAnimator.PlayAsync(DestroyToken);
    }
}
