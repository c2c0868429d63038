/*
 * Runs one round of the tower game and shows it. Load queues the stage's sprites, the rig and the
 * landing sound into fields, and BuildAsync reads those fields to create climber and spawner and
 * to subscribe to their events. PlayAsync then moves both once per fixed step, in time scaled by
 * the model, until the climber stops running. A landing travels from the climber through Land to
 * the score, the sway and the sound, while the score comes back through subscriptions to the text
 * and the floater.
 */
using System.Numerics;
using Hidamari.Engine.Rendering;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Game.MiniGames.Frame;
using Hidamari.Game.MiniGames.Results;
using Hidamari.Client.Presentation.Rigs;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>A cat jumps onto steamers that slide in from the sides, and the tower under her grows.</summary>
public sealed class TowerView : MiniGameView
{
    /// <summary>So far beside the tower that a steamer starts out of sight.</summary>
    const float SpawnOffset = 7.2f;

    /// <summary>From the top of the tower to the middle of the picture.</summary>
    static readonly Vector2 cameraOffset = new(0, 1.32f);

    /// <summary>
    /// Keyed by the kind's Id. The foot of the tower and each spawned steamer look their sprite up
    /// here, so a kind that Load did not fetch would throw.
    /// </summary>
    readonly Dictionary<int, Sprite> steamers = [];
    ObstacleSpawnerModel spawner = null!;
    ClimberModel climber = null!;
    TowerModel model = null!;
    MiniGameResults results = null!;
    FrontRigTemplate? rig;
    Sprite? hand;
    /// <summary>
    /// The one steamer whose view still follows its model in Step; null until the first spawn.
    /// </summary>
    ObstacleView? newest;
    CueSoundData landing = null!;

    public required ClimberView Climber { get; init; }
    public required TowerCamera Camera { get; init; }
    public required SpriteRenderer Background { get; init; }
    public required SpriteRenderer Floor { get; init; }
    public required SpriteRenderer MostUnderSteamer { get; init; }
    public required SceneObject SteamerRoot { get; init; }
    public required AppButton JumpButton { get; init; }
    public required Tag ScoreText { get; init; }
    public required ScoreFloater Floater { get; init; }
    public required BestLine BestLine { get; init; }

    protected override string Music => Bgm.MiniGame.UpTempoBgmCueSheetName;
    protected override float StartDelay => 0;
    protected override int Score => model.Score.CurrentValue;
    protected override double PlaySeconds => model.PlaySeconds;

    void Constructor(TowerModel model, MiniGameResults results) => (this.model, this.results) = (model, results);

    protected override void Load()
    {
        var stage = model.Stage;
        Assets.Load<Sprite>(stage.BackgroundSpritePath, loaded => Background.Sprite = loaded);
        Assets.Load<Sprite>(stage.FloorSpritePath, loaded => Floor.Sprite = loaded);
        Assets.Load<Sprite>(stage.HandSpritePath, loaded => hand = loaded);
        foreach (var kind in stage.Obstacles) Assets.Load<Sprite>(kind.SpritePath, loaded => steamers[kind.Id] = loaded!);
        Assets.Load<FrontRigTemplate>(AssetPath.Rig.GetFrontRigPath(stage.ClimberRigTemplateId), loaded => rig = loaded);
        Assets.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.LandCueName, loaded => landing = loaded);
    }

    protected override Task BuildAsync()
    {
        // The place where the climber stands at the start counts as the top of the tower. Spawner,
        // best line and camera all measure from this one point, so it is read once, before
        // anything moves.
        var top = Climber.Transform.Position.AsVector2();
        MostUnderSteamer.Sprite = steamers[model.MostUnderTowerObstacle.Id];
        climber = new ClimberModel(model.Stage).AddTo(this);
        spawner = new ObstacleSpawnerModel(model.Stage, top, SpawnOffset).AddTo(this);
        Climber.Initialize(climber, model, rig!, Sounds);
        BestLine.Show(results.GetMiniGameInfo(Input.MiniGameId).PermanentHighScore, top);
        Camera.SetPosition(top + cameraOffset);

        spawner.OnSpawn.Subscribe(Add).AddTo(this);
        spawner.FocusPoint.Subscribe(point => Camera.MoveSmooth(point + cameraOffset)).AddTo(this);
        climber.OnGrounded.Subscribe(Land).AddTo(this);
        model.Score.Subscribe(score => ScoreText.Text = MiniGameFrame.Count(score, SceneText.MiniGame.Steamers.ToText())).AddTo(this);
        // Pairwise needs two values before it emits, so the starting score shows no floater. A
        // score going from 3 to 5 floats a 2.
        model.Score.Pairwise().Subscribe(scores => Floater.Show(scores.Current - scores.Previous, model.TimeScale)).AddTo(this);
        Pause.IsPaused.Subscribe(Climber.PauseAnimation).AddTo(this);
        // As soon as it is touched: a jump that waits for the finger to leave comes too late.
        JumpButton.OnDownAsObservable.Subscribe(_ => climber.Jump()).AddTo(this);
        return Task.CompletedTask;
    }

    void Add(ObstacleModel obstacle)
    {
        // Replacing the field ends the following of the steamer before it, which stays in the
        // scene and in the sway's list.
        newest = new(obstacle, steamers[obstacle.TowerObstacle.Id], hand!);
        SteamerRoot.Add(newest.Object);
        // The sway counts its reach by position in its list, so steamers must be added in the
        // order in which they are stacked.
        Climber.Sway.Add(newest);
    }

    void Land(ObstacleModel obstacle)
    {
        // The model ignores a second landing in a row on the same steamer, but sway and sound
        // answer each landing.
        model.OnClimberGrounded(obstacle);
        Climber.Sway.Land(obstacle);
        // Equal descriptors mean the same playing sound, so each landing takes a key of its own.
        Sounds.Play(landing.SetUniqueKeyId());
    }

    protected override async Task PlayAsync(CancellationToken token)
    {
        Climber.Body.Enabled = true;
        climber.Run();
        while (climber.IsRunning)
        {
            await Wait.For(FramePhase.FixedStep, token);
            // A paused step is waited for but not advanced, so neither speed nor played time
            // grows. At a time scale of 1.5, a step of 0.02 seconds moves the game by 0.03, while
            // played time still grows by 0.02.
            if (!Pause.IsPaused.CurrentValue) Step(model.Advance(Clock.FixedStep));
        }
    }

    /// <summary>The run is over while the cat still falls: nobody can take a break then and leave its score behind.</summary>
    protected override async Task FinishAsync()
    {
        await Wait.Until(() => climber.IsFinished, DestroyToken);
        await base.FinishAsync();
    }

    /// <summary>Steamers first: the cat meets them where they are now.</summary>
    void Step(float seconds)
    {
        spawner.Update(seconds);
        newest?.Follow();
        climber.Update(seconds);
    }
}
