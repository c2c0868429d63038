using Hidamari.Client.Core.Animation;
using Hidamari.Game.MiniGames.Results;

namespace Hidamari.Game.MiniGames.Frame;

/// <summary>
/// What all mini-games show around their own things. A layout puts <see cref="PauseButton"/> and <see cref="Banners"/> last onto the
/// screen's canvas and <see cref="Presentation"/> beside it.
/// </summary>
public sealed class MiniGameFrame
{
    SurfaceButton? action;

    /// <param name="cheerHeight">Where the last banner stands, from the upper edge.</param>
    /// <param name="player">A cat that plays itself, so that another one cheers in its place.</param>
    /// <param name="finishes">Every way in which a run may end. Without any it ends with a fall: the second way is for runs that are worth a medal.</param>
    public MiniGameFrame(float cheerHeight = 1182, int player = DinerCat.Momo, params Finish[] finishes)
    {
        ClearAnimator = FinishBanner.Build(cheerHeight, player, finishes is [] ? [new(SceneText.MiniGame.Clear, IsFeast: false), new(SceneText.MiniGame.Clear, IsFeast: true)] : finishes);
        StartAnimator.Object.Active = ClearAnimator.Object.Active = false;
        Presentation = new("Presentation", new RectTransform()) { new Canvas { Order = CanvasOrder.Animation }, Result.Object };
    }

    public RoundButton PauseButton { get; } = new(Sprites.Pause, Place.TopRight(78, 82, 92, 92)) { Sound = AppButton.SeType.Cancel };
    public MiniGameStartAnimator StartAnimator { get; } = StartBanner();
    public MiniGameClearAnimator ClearAnimator { get; }
    public MiniGameResultView Result { get; } = MiniGameResultLayout.Build();

    public SceneObject[] Banners => [StartAnimator.Object, ClearAnimator.Object];
    public SceneObject Presentation { get; }

    /// <summary>The number that a run is about, at the upper edge. Its text comes from <see cref="Count"/>.</summary>
    public static Tag Counter() => new("Counter", Sprites.Pill, Place.Top(0, 82, 0, 104));

    public static string Count(int number, string unit) => $"<size=72><color=#e0694f>{number:N0}</color></size> <size=40>{unit}</size>";

    /// <summary>
    /// The one large button of games that need no other. It acts when it is touched, not when it is let go, and has no sound: what the
    /// game does with the touch is heard.
    /// </summary>
    public SurfaceButton ActionButton(Caption caption, string icon)
    {
        action = new(Sprites.ActionButton, Place.Bottom(0, 190, 276, 276))
        {
            new SceneObject("Icon", Place.Center(0, -28, 100, 100)) { Pictures.Of(icon) },
            new SceneObject("Caption", Place.Center(0, 56, 210, 50)) { new Label(caption.Text, TextLook.Title(38, TextLook.Cream)) },
        };
        action.Sound = AppButton.SeType.None;
        return action;
    }

    /// <summary>Calls until it is touched: whoever opens such a game for the first time sees what there is to do.</summary>
    public SurfaceButton JumpButton()
    {
        var jump = ActionButton(SceneText.MiniGame.Jump, MiniGameSprites.Up);
        jump.Object.Add(new Invitation(jump));
        return jump;
    }

    /// <summary>When a run is over, its place belongs to those who cheer.</summary>
    public void PutActionButtonAway()
    {
        if (action is not { } button) return;
        button.Object.Get<Invitation>()?.Enabled = false;
        Tween.Run(button, .2f, t => button.Transform.LocalScale = new(1 - t, 1 - t, 1));
    }

    /// <summary>The wooden edge on which the action button lies.</summary>
    public static SceneObject Foot() => new("Foot", Place.BottomBar(170, -2)) { new Skin(Sprites.Wood) };

    static MiniGameStartAnimator StartBanner()
    {
        const float length = 1.7f;
        var words = SceneText.MiniGame.Start.ToText();
        var clip = new Clip("Start", length)
        {
            ClipTrack.ScaleX("Banner", (0, 0), (.2f, 1.06f), (.32f, 1)), ClipTrack.Alpha("", (0, 1), (length - .25f, 1), (length, 0)),
            ClipTrack.Scale("", (0, 1), (length - .25f, 1), (length, 1.12f)),
            new ClipEvent(.15f, "AnimationEventPlaySe"), ClipEvent.End(length, "OnEndAnimation"),
        };
        clip.HopIn("Banner", words, .2f);
        var animator = new MiniGameStartAnimator();
        _ = new SceneObject("StartBanner", Place.Fill()) { animator, Played(clip), new AsyncAnimatorTrigger(), HoppingWords.OnRibbon("Banner", words, 780, 124) };
        return animator;
    }

    static Animator Played(Clip clip) => new() { Plan = new([new("Rest"), new("Play", clip)], [new("Rest", "Play") { Trigger = "Play" }]) };
}
