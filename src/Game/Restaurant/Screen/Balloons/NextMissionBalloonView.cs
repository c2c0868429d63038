using Hidamari.Engine.Text;
using Hidamari.Client.Domain.Missions;
using Hidamari.Game.Missions;

namespace Hidamari.Game.Restaurant.Screen.Balloons;

/// <summary>Suggests what to do next. Register <see cref="NextMissionBalloonModule"/> and this view in the screen's scope, and prepare it with the screen.</summary>
public sealed class NextMissionBalloonView : Component, ICompound
{
    static readonly AnimatorPlan appearing = AnimatorPlan.Of(new AnimatorState("Open", new Clip("Open", .32f)
    {
        ClipTrack.Scale("Balloon", (0, .5f), (.2f, 1.05f), (.32f, 1)), ClipTrack.Alpha("Balloon", (0, 0), (.12f, 1)),
    }));

    readonly Label description = new("", TextLook.Text(27) with { SmallestSize = 20, LineSpacing = 1.3f, Vertical = VerticalAlignment.Middle });
    readonly RoundButton closeButton = new(Sprites.Close, Place.TopRight(14, 14, 52, 52)) { Sound = AppButton.SeType.Cancel };
    NextMissionBalloonModel model = null!;

    /// <param name="place">The balloon's tail points down from its lower edge; 460 x 116 holds two lines.</param>
    public NextMissionBalloonView(RectTransform place)
    {
        _ = new SceneObject("NextMission", place)
        {
            this, new Animator { Plan = appearing },
            new SceneObject("Balloon", Place.Fill().WithPivot(.5f, 0))
            {
                new SceneObject("Paper", Place.Fill()) { new Skin(Sprites.Speech) },
                new SceneObject("Tail", Place.Bottom(0, -18, 52, 52)) { new Skin(Sprites.SpeechTailDown) { TakesTouches = false } },
                new SceneObject("Sign", Place.Left(52, 0, 60, 60)) { Pictures.Of(Sprites.Missions) },
                new SceneObject("Description", Place.Fill(96, 10, 66, 10)) { description },
                closeButton,
            },
        };
        Object.Active = false;
    }

    void Constructor(NextMissionBalloonModel model) => this.model = model;

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        model.IsVisible.Subscribe(isVisible => Object.Active = isVisible).AddTo(this);
        closeButton.OnClickAsObservable.Subscribe(_ => model.Hide()).AddTo(this);
        model.Mission.Subscribe(mission => description.Text = mission == null ? description.Text : TextOf(mission)).AddTo(this);
        // A closed balloon comes back with the next half of the day.
        model.OnTimeCycleChanged.Subscribe(_ => model.Show()).AddTo(this);
    }

    /// <summary>Also says how far the player is, where one time is not enough.</summary>
    static string TextOf(Mission mission) =>
        mission.MaxProgress > 1 ? $"{mission.Description} ({mission.Progress:0}/{mission.MaxProgress})" : mission.Description;

    public void Show() => model.Show();
}

public sealed class NextMissionBalloonModule : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<MissionRepository>().As<IMissionRepository>().SingleInstance();
        builder.RegisterType<NextMissionBalloonModel>().AsSelf().As<INextMissionBalloonController>().SingleInstance();
    }
}
