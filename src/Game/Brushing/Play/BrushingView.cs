/*
 * Runs one brushing round on screen, between the rules in BrushingGame and the cat, the brush, the
 * gauges and the sounds. PrepareAsync must finish first: it loads the model, lays the cat and
 * wires touches on its rig to the game and the game's events to the display. RunAsync then plays
 * the banner and begins the game. From there OnUpdate drives the game's time and moves the brush,
 * while Touch, SlipOrLeave and Leave keep isBrushing, purring and sounds in step. The game's
 * OnFinish leads to FinishAsync, which sends the result, blurs the scene and shows the result
 * view.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Hud.Clock;

namespace Hidamari.Game.Brushing.Play;

public sealed class BrushingView : Component, ISceneView
{
    /// <summary>
    /// Compared for equality in ShowClock, so the warning sounds when the count shows exactly 5,
    /// not at each second below it.
    /// </summary>
    const int LittleTime = 5;

    public required Backdrop Background { get; init; }

    /// <summary>Looks at the cat, which lies between the background and the interface.</summary>
    public required Camera Camera { get; init; }
    public required CatBed Bed { get; init; }
    public required Canvas Canvas { get; init; }
    public required BrushInHand Brush { get; init; }
    public required BrushingClock Clock { get; init; }
    public required BrushingGauge Gauge { get; init; }
    public required LetterBanner StartBanner { get; init; }
    public required BrushingHint Hint { get; init; }
    public required BrushingResultView Result { get; init; }

    BrushingModel model = null!;
    DialogEffector blur = null!;
    DayNightScheduler clock = null!;
    BrushingRigTemplate cat = null!;
    /// <summary>
    /// Track entry of the latest animation the game asked for, null before the first; OnUpdate
    /// polls it to learn when the cat's answer is over.
    /// </summary>
    Engine.Skeletons.TrackEntry? answer;
    /// <summary>
    /// isBrushing lasts from a touch on fur until Leave, isToLift as long as the hint to lift the
    /// brush stands, and isBlurred tells OnDestroy that there is a blur to take back.
    /// </summary>
    bool isBrushing, isBlurred, isToLift;

    BrushingGame Game => model.Game;

    /// <summary>
    /// An ordinary method that fills the three fields, so it has to run before PrepareAsync, which
    /// starts with the model.
    /// </summary>
    void Constructor(BrushingModel model, DialogEffector dialogEffector, DayNightScheduler dayNightScheduler) =>
        (this.model, blur, clock) = (model, dialogEffector, dayNightScheduler);

    public async Task PrepareAsync()
    {
        // Background, brush, fur colour, rig and posture are all read from the model below, so its
        // loading has to end first.
        await model.PrepareAsync();
        Background.Sprite = model.Background;
        Brush.Prepare(model.Brush, model.FurColor);
        cat = Bed.Lay(model.Rig, model.Posture);
        cat.BrushingRigInitialize(RigType.World, Camera, model.Likes);
        cat.PlayIdle();
        cat.OnHitArea.Subscribe(Touch).AddTo(this);
        cat.OnHitDragArea.Subscribe(Game.OnDrag).AddTo(this);
        cat.OnHitEndArea.Subscribe(_ => SlipOrLeave()).AddTo(this);
        Game.OnAnimation.Subscribe(next => answer = cat.SetAnimation(next.Name, next.IsLoop, 0)).AddTo(this);
        Game.OnReaction.Subscribe(model.Sounds.React).AddTo(this);
        Game.ClockCount.Subscribe(ShowClock).AddTo(this);
        Game.Progress.Subscribe(Gauge.Show).AddTo(this);
        Game.OnFinish.Subscribe(_ => FinishAsync().Forget()).AddTo(this);
        // While nothing moves: the first collection after a load would halt the hand.
        GC.Collect();
    }

    public async Task RunAsync()
    {
        clock.LetGameEnd().AddTo(this);
        model.Sounds.Start();
        await StartBanner.PlayAsync(SceneText.Brushing.Start.ToText());
        await StartBanner.LeaveAsync();
        Game.Begin();
        Hint.Show(SceneText.Brushing.StrokeHint.ToText());
    }

    void ShowClock(int seconds)
    {
        Clock.Show(seconds, seconds / Game.Time);
        if (seconds == LittleTime) model.Sounds.LittleTimeLeft();
    }

    /// <summary>The hand feels fur wherever there is some, also when the cat is not ready for it yet.</summary>
    void Touch(BrushingAreaPosition position)
    {
        // The game hears of every touch, even one that the next line then drops because no round
        // is on or the place has no liking.
        Game.OnTap(position);
        if (!Game.IsPlaying || Game.LikeOf(position) is not { } like) return;
        var isLoved = like == BrushingLike.Good;
        (isBrushing, cat.Touched.IsPurring) = (true, isLoved);
        Brush.Comb(Canvas.FromWindow(World.Input.PointerPosition), isLoved);
        model.Sounds.Brush();
        if (!isLoved) return;
        model.Sounds.Purr();
        // The hint about the loved place replaces the one about lifting. With isToLift still set,
        // the next release would overwrite it with the stroke hint.
        isToLift = false;
        Hint.Show(SceneText.Brushing.LovedPlace.ToText(BrushingConstant.ToArea(position).ToText()));
    }

    /// <summary>Who strokes on over the whole cat would not know why it no longer cares.</summary>
    void SlipOrLeave()
    {
        // The stroke ends in either case; the hint follows only if the first finger is still down,
        // since one that has just been raised needs no advice to lift.
        Leave();
        if (!Game.IsPlaying || World.Input.Touches is not [{ Phase: TouchPhase.Moved or TouchPhase.Stationary }, ..]) return;
        isToLift = true;
        Hint.Show(SceneText.Brushing.LiftHint.ToText());
    }

    /// <summary>Who went on reading it would lift the brush again and again, but only a long stroke pleases the cat.</summary>
    void TakeLiftHintBack()
    {
        if (!isToLift) return;
        isToLift = false;
        Hint.Show(SceneText.Brushing.StrokeHint.ToText());
    }

    void Leave()
    {
        // Only the sound depends on isBrushing. The game, the purring and the brush are reset even
        // if no fur was touched.
        if (isBrushing) model.Sounds.StopBrush();
        isBrushing = false;
        cat.Touched.IsPurring = false;
        Game.OnHitEnd();
        Brush.Rest();
    }

    protected override void OnUpdate()
    {
        if (cat == null) return;
        Game.Update(World.Clock.Delta);
        // The pattern holds for a finished entry and for null, so an answer without any track
        // entry counts as complete instead of keeping the game waiting.
        if (Game.IsAnswering && answer is not { IsComplete: false }) Game.OnCompleteAnimation();
        // Only the first touch moves the brush; further fingers are ignored here.
        if (Game.IsPlaying && World.Input.Touches is [var touch, ..]) FollowHand(touch);
    }

    void FollowHand(Touch touch)
    {
        var at = Canvas.FromWindow(touch.Position);
        switch (touch.Phase)
        {
            case TouchPhase.Began: Brush.PlayIn(at); break;
            case TouchPhase.Moved: Brush.MoveTo(at); break;
            case TouchPhase.Ended or TouchPhase.Canceled:
                Brush.PlayOut();
                TakeLiftHintBack();
                break;
        }
    }

    async Task FinishAsync()
    {
        Brush.PlayOut();
        if (isBrushing) Leave();
        await model.SendResultAsync(DestroyToken);
        // The view may be destroyed while the result is being sent. Stopping here keeps a dead
        // view from blurring the scene.
        DestroyToken.ThrowIfCancellationRequested();
        // Set before the blur starts, so that OnDestroy also resets one that is only halfway in.
        isBlurred = true;
        blur.SetBlurAsync(.3f, DestroyToken).Forget();
        await Result.ShowAsync(model);
        await model.LeaveAsync();
    }

    protected override void OnDestroy()
    {
        if (isBlurred) blur.ResetBlurAsync(0).Forget();
    }
}
