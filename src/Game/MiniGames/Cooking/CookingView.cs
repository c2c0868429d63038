/*
 * Runs the round from the first phase to the banner. For each phase PlayAsync marks the step,
 * shows the gauge and sends the cook, then waits in AimAsync for the tap; the judged result goes
 * to the model, and Cheer shows its effects. The button does no more than set isTapped, which the
 * waiting loop reads frame by frame. FinishAsync sends the result and picks the banner by medal.
 */
using Hidamari.Client.Domain.MiniGames.Cooking;
using Hidamari.Game.MiniGames.Frame;
using Hidamari.Game.MiniGames.Tower;

namespace Hidamari.Game.MiniGames.Cooking;

/// <summary>Two cats cook a bowl: for each step the player taps once, at the right moment.</summary>
public sealed class CookingView : MiniGameView
{
    /// <summary>At what the tap has done.</summary>
    const float Look = 1.3f;

    CookingModel model = null!;
    CookingKitchen kitchen = null!;
    CueSoundData success = null!, drainage = null!, cut = null!;
    /// <summary>
    /// Written by the button and cleared by AimAsync as it makes the button available, so an
    /// earlier tap can't end a new phase.
    /// </summary>
    bool isTapped;

    public required PhaseGauge Gauge { get; init; }
    public required AppButton TapButton { get; init; }
    public required Tag ScoreText { get; init; }
    public required ScoreFloater Floater { get; init; }
    public required Praise Praise { get; init; }

    public required CookingStep[] Steps { get; init; }
    /// <summary>What flies when a step is done.</summary>
    public required IReadOnlyDictionary<PhaseType, ParticleGraphic> Splashes { get; init; }

    protected override string Music => Bgm.MiniGame.MiddleTempoBgmCueSheetName;
    protected override string StartCue => Se.MiniGame.PuzzleGameStartCueName;
    protected override string ClearCue => Se.MiniGame.PuzzleCompleteCueName;
    protected override int Score => model.Score.CurrentValue;
    protected override double PlaySeconds => model.PlaySeconds;

    void Constructor(CookingModel model, CookingKitchen kitchen) => (this.model, this.kitchen) = (model, kitchen);

    protected override void Load()
    {
        Assets.LoadSe("se_event", "levelUp", loaded => success = loaded);
        Assets.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.DrainageCueName, loaded => drainage = loaded);
        Assets.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.CutCueName, loaded => cut = loaded);
    }

    protected override async Task BuildAsync()
    {
        model.Score.Subscribe(score => ScoreText.Text = MiniGameFrame.Count(score, "")).AddTo(this);
        TapButton.OnDownAsObservable.Subscribe(_ => isTapped = true).AddTo(this);
        TapButton.IsAvailable = false;
        // The cut sound needs no call of its own, as it comes from the same cue sheet as the
        // drainage sound. The callbacks in Load must have filled these fields by now.
        foreach (var sound in new[] { success, drainage }) await Sounds.RegisterCueSheetAsync(sound);
        await kitchen.PrepareAsync();
    }

    protected override async Task PlayAsync(CancellationToken token)
    {
        foreach (var (done, phase) in model.Stage.Phases.Index())
        {
            // Before the first phase there is no result to look at. The wait after the last one is
            // left to FinishAsync.
            if (done > 0) await LookAsync(token);
            foreach (var step in Steps) step.HasTurn = step.Type == phase.PhaseType;
            Gauge.Show(phase.PhaseType);
            kitchen.Begin(phase.PhaseType);
            var result = await AimAsync(phase, token);
            model.Add(result);
            Cheer(phase.PhaseType, result);
        }
    }

    async Task LookAsync(CancellationToken token)
    {
        await Wait.Seconds(Look, token);
        // Looking counts as playing: three phases add 3 × 1.3 = 3.9 seconds. A cancelled wait adds
        // nothing.
        model.PlaySeconds += Look;
    }

    async Task<PhaseResult> AimAsync(Phase phase, CancellationToken token)
    {
        var timing = new Timing(phase);
        // Puts the marker at its random start before the first frame passes; otherwise the gauge
        // would still show where the last phase left it.
        Gauge.Follow(phase.PhaseType, timing);
        (isTapped, TapButton.IsAvailable) = (false, true);
        // Cancellation leaves the loop by an exception, and the button has to be switched off then
        // too.
        try
        {
            while (!isTapped)
            {
                await Wait.NextFrame(token);
                // A tap during the frame is judged at the position the player last saw, without
                // another advance. A pause stops the marker and the play time together.
                if (isTapped || Pause.IsPaused.CurrentValue) continue;
                model.PlaySeconds += World.Clock.Delta;
                timing.Advance(World.Clock.Delta);
                Gauge.Follow(phase.PhaseType, timing);
            }
        }
        finally { TapButton.IsAvailable = false; }
        return timing.Judge();
    }

    /// <summary>
    /// Plays the sound of the work and that of the result together; topping has no work sound. The
    /// praise appears just for a full success, the splash and the cook's movement for a miss as
    /// well.
    /// </summary>
    void Cheer(PhaseType type, PhaseResult result)
    {
        if (type == PhaseType.Draining) Sounds.Play(drainage);
        if (type == PhaseType.Shredding) Sounds.Play(cut);
        Sounds.Play(result.Succeeded ? success : Se.Common.BuiltinCancelButton);
        Floater.Show(result.Score);
        if (result.Succeeded) Praise.Show();
        Splashes[type].Play();
        kitchen.Act(type);
        Gauge.Finish(type);
    }

    /// <summary>
    /// The run is over with the last tap: nobody can take a break while its result is looked at and leave the score behind. The banner comes
    /// when the bowl has been counted.
    /// </summary>
    protected override async Task FinishAsync()
    {
        await LookAsync(DestroyToken);
        Gauge.Hide();
        kitchen.Cheer();
        await SendResultAsync();
        // The medal's number is passed on as it is, so the finishes in CookingLayout have to stand
        // in the order of the MedalType values.
        await Frame.ClearAnimator.PlayAsync(DestroyToken, (int)model.Medal);
    }
}
