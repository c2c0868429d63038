using Hidamari.Engine.Text;
using Hidamari.Client.Domain.Missions;
using Hidamari.Game.Missions;

namespace Hidamari.Game.Restaurant.Screen.Balloons;

/// <summary>Suggests what to do next. Register <see cref="NextMissionBalloonModule"/> and this view in the screen's scope, and prepare it with the screen.</summary>
public sealed class NextMissionBalloonView : Component, ICompound
{
    /// <summary>Time to read it. Then it folds to its sign, since it lies before the guests who wait at the door.</summary>
    const float OpenSeconds = 8;

    static readonly AnimatorPlan plan = new(
        [
            new("Open", new Clip("Open", OpenSeconds)
            {
                ClipTrack.Scale("Balloon", (0, .5f), (.2f, 1.05f), (.32f, 1)), ClipTrack.Alpha("Balloon", (0, 0), (.12f, 1)), ClipTrack.Active("Balloon", (0, 1)),
                ClipTrack.Active("Folded", (0, 0)),
            }),
            new("Fold", new Clip("Fold", .36f)
            {
                ClipTrack.Scale("Balloon", (0, 1), (.14f, .3f)), ClipTrack.Active("Balloon", (0, 1), (.14f, 0)),
                ClipTrack.Active("Folded", (0, 0), (.14f, 1)), ClipTrack.Scale("Folded", (0, .7f), (.14f, .7f), (.26f, 1.08f), (.36f, 1)),
            }),
        ], [new("Open", "Fold") { AtEnd = true }]);

    readonly Animator animator = new() { Plan = plan };
    readonly SurfaceButton folded = new(Sprites.Speech, Place.Bottom(0, 54, 108, 108))
    {
        new SceneObject("Tail", Place.Bottom(0, -18, 52, 52)) { new Skin(Sprites.SpeechTailDown) { TakesTouches = false } },
        new SceneObject("Sign", Place.Center(0, 0, 64, 64)) { Pictures.Of(Sprites.Missions) },
    };

    readonly Label description = new("", TextLook.Text(27) with { SmallestSize = 20, LineSpacing = 1.3f, Vertical = VerticalAlignment.Middle });
    readonly RoundButton closeButton = new(Sprites.Close, Place.TopRight(14, 14, 52, 52)) { Sound = AppButton.SeType.Cancel };
    NextMissionBalloonModel model = null!;

    /// <param name="place">The balloon's tail points down from its lower edge; 460 x 116 holds two lines.</param>
    public NextMissionBalloonView(RectTransform place)
    {
        _ = new SceneObject("NextMission", place)
        {
            this, animator,
            new SceneObject("Balloon", Place.Fill().WithPivot(.5f, 0))
            {
                new SceneObject("Paper", Place.Fill()) { new Skin(Sprites.Speech) },
                new SceneObject("Tail", Place.Bottom(0, -18, 52, 52)) { new Skin(Sprites.SpeechTailDown) { TakesTouches = false } },
                new SceneObject("Sign", Place.Left(52, 0, 60, 60)) { Pictures.Of(Sprites.Missions) },
                new SceneObject("Description", Place.Fill(96, 10, 66, 10)) { description },
                closeButton,
            },
            folded,
        };
        folded.Name = "Folded";
        Object.Active = false;
    }

    void Constructor(NextMissionBalloonModel model) => this.model = model;

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        model.IsVisible.Subscribe(isVisible => Object.Active = isVisible).AddTo(this);
        closeButton.OnClickAsObservable.Subscribe(_ => model.Hide()).AddTo(this);
        folded.OnClickAsObservable.Subscribe(_ => Unfold()).AddTo(this);
        model.Mission.Subscribe(mission => description.Text = mission == null ? description.Text : TextOf(mission)).AddTo(this);
        model.Mission.Select(mission => mission?.MissionId).DistinctUntilChanged().Subscribe(_ => Unfold()).AddTo(this);
        // A closed balloon comes back with the next half of the day.
        model.OnTimeCycleChanged.Subscribe(_ => model.Show()).AddTo(this);
    }

    /// <summary>Also says how far the player is, where one time is not enough.</summary>
    static string TextOf(Mission mission) =>
        mission.MaxProgress > 1 ? $"{mission.Description} ({mission.Progress:0}/{mission.MaxProgress})" : mission.Description;

    public void Show() => model.Show();

    void Unfold() => animator.Play("Open", 0);
}

public sealed class NextMissionBalloonModule : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<MissionRepository>().As<IMissionRepository>().SingleInstance();
        builder.RegisterType<NextMissionBalloonModel>().AsSelf().As<INextMissionBalloonController>().SingleInstance();
    }
}
