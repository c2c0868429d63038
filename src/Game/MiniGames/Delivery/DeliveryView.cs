/*
 * Runs the delivery on screen, from loading to the crash. Load requests the assets and stores them
 * in fields, BuildAsync hands them to runner, road and passers-by, and PlayAsync then takes one
 * step a frame until the runner model is marked as crashed. In each step the model moves first and
 * the views follow it. FinishAsync plays the fall before it leaves the rest to the base class.
 */
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Rendering;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>A cat runs through the market street with a delivery and jumps over whatever stands in her way.</summary>
public sealed class DeliveryView : MiniGameView
{
    const float HitStopSpeed = .1f, HitStopSeconds = .15f, ShakeSeconds = .5f, ShakeStrength = .35f;
    const int Strollers = 3;

    readonly Dictionary<int, CatRunRoadSegment> segments = [];
    readonly List<MainRigTemplate> guests = [];
    MainRigTemplate runner = null!;
    CharacterFactory characters = null!;
    SpriteAtlas skin = null!;
    CueSoundData jump = null!, landing = null!, footstep = null!;

    public DeliveryModel Model { get; private set; } = null!;
    public required RunnerView Runner { get; init; }
    public required RoadView Road { get; init; }
    public required PasserBy PasserBy { get; init; }
    public required Camera Camera { get; init; }
    public required AppButton JumpButton { get; init; }
    public required Tag ScoreText { get; init; }

    protected override string Music => Bgm.MiniGame.UpTempoBgmCueSheetName;
    protected override int Score => Model.Score.CurrentValue;
    protected override double PlaySeconds => Model.PlaySeconds;

    void Constructor(DeliveryModel model, CharacterFactory characterFactory) => (Model, characters) = (model, characterFactory);

    protected override void Load()
    {
        var look = Model.Stage.Appearance;
        Assets.Load<MainRigTemplate>(AssetPath.Rig.GetMainPath(look.RunnerRigTemplateId), loaded => runner = loaded!);
        // A random key for each id shuffles them, so other guests stroll in each run; with fewer
        // than three ids, all of them are taken.
        foreach (var id in characters.GetUnPlayableCharacterIds().OrderBy(_ => Random.Shared.Next()).Take(Strollers))
            Assets.Load<MainRigTemplate>(AssetPath.Rig.GetMainPath(id), loaded => guests.Add(loaded!));
        Assets.Load<SpriteAtlas>(AssetPath.CatRun.GetSkinTilesetSpriteAtlasPaths(look.TilesetId), loaded => skin = loaded!);
        // Stored by SegmentId because the road finds its pool by the id of the piece that
        // RoadModel picks; a kind left out here would fail there on lookup.
        foreach (var kind in Model.Stage.SegmentSpawnParameter.Segments)
            Assets.Load<CatRunRoadSegment>(AssetPath.CatRun.GetRoadSegmentTemplatePaths(kind.Name), loaded => segments[kind.SegmentId] = loaded!);
        Assets.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.JumpCueName, loaded => jump = loaded);
        Assets.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.LandCueName, loaded => landing = loaded);
        Assets.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.FootStepCueName, loaded => footstep = loaded);
    }

    protected override Task BuildAsync()
    {
        // Comes before the subscriptions below: SetSpeed needs the rig that is made here.
        Runner.Prepare(Model.Runner, runner, Sounds, jump, landing, footstep);
        Road.Prepare(Model.Road, segments, new(skin));
        PasserBy.Prepare(guests);
        // Parts of the street come into sight in the middle of the run.
        World.Content.PrepareDrawing(AssetPath.CatRun.GetSkinTilesetSpriteAtlasPaths(Model.Stage.Appearance.TilesetId));
        Model.Score.Subscribe(score => ScoreText.Text = MiniGameFrame.Count(score, "m")).AddTo(this);
        Pause.IsPaused.Subscribe(PasserBy.SetPaused).AddTo(this);
        // Resuming brings back the pace of the current speed, not a fixed one.
        Pause.IsPaused.Subscribe(isPaused => Runner.SetSpeed(isPaused ? 0 : LegSpeed)).AddTo(this);
        JumpButton.IsAvailable = false;
        // As soon as it is touched: a jump that waits for the finger to leave comes too late.
        JumpButton.OnDownAsObservable.Subscribe(_ => Runner.WantsJump = true).AddTo(this);
        return Task.WhenAll(Sounds.RegisterCueSheetAsync(jump), Sounds.RegisterCueSheetAsync(landing));
    }

    /// <summary>Her legs keep up with the road, which would make them a blur if they did so fully.</summary>
    float LegSpeed => MathF.Sqrt(Model.Speed);

    protected override async Task PlayAsync(CancellationToken token)
    {
        JumpButton.IsAvailable = true;
        // The button is switched off after a crash and also when the wait is cancelled.
        try
        {
            while (!Model.Runner.IsCrashed)
            {
                // While paused the loop goes on waiting for frames but takes no step, so time,
                // score and road stand still together.
                if (!Pause.IsPaused.CurrentValue) Step(World.Clock.Delta);
                await Wait.NextFrame(token);
            }
        }
        finally { JumpButton.IsAvailable = false; }
    }

    void Step(float seconds)
    {
        // Advance goes first because it is what puts her on the ground, and TryJump refuses until
        // then. A jump accepted in Follow lifts her from the next step on.
        Model.Advance(seconds);
        Runner.SetSpeed(LegSpeed);
        Runner.Follow();
        // Speed times seconds gives cells of the road; Road.Move turns them into units of the
        // world, which PasserBy needs. At speed 4, a step of .05 seconds is .2 cells.
        PasserBy.Move(Road.Move(Model.Speed * seconds), seconds);
    }

    /// <summary>For a moment nearly everything holds its breath.</summary>
    protected override async Task FinishAsync()
    {
        Sounds.Play(Se.Common.BuiltinCancelButton);
        PasserBy.Halt();
        // No more steps are taken by now, so the road already rests; only her legs creep on until
        // Fall sets their speed back to 1.
        Runner.SetSpeed(HitStopSpeed);
        await Wait.Seconds(HitStopSeconds, DestroyToken);
        Runner.Fall();
        // Lasts .5 seconds, a little longer than the .46 of her tumble, which gives her time to
        // sit before the base class goes on.
        await Camera.Transform.Shake(ShakeSeconds, ShakeStrength).WaitAsync(DestroyToken);
        await base.FinishAsync();
    }
}
