/*
 * Builds the object tree of the login bonus screen and the clip that brings it in. Build creates
 * the parts first, hands them to LoginBonusView, and then hangs them into the scene under names
 * that the clip looks up. Entrance moves these objects and calls methods of the view at fixed
 * times, so object names, clip paths and the view's method names have to stay in step. Both
 * characters are built, and the view later activates the one the bonus asks for.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.LoginBonuses;

sealed class LoginBonusLayout : ISceneLayout
{
    /// <summary>
    /// Shared with LoginBonusView, which compares the animator's state with it and plays the state
    /// by this name.
    /// </summary>
    public const string EntranceState = "LoginBonusAnimIn";
    /// <summary>
    /// Used both as object names in Character and as path segments in Entrance.
    /// </summary>
    const string Left = "Left", Right = "Right";

    public string Name => SceneName.LoginBonus;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        var (background, logo) = (new Backdrop { TakesTouches = false }, new Image { TakesTouches = false, HidesWithoutSprite = true });
        Label daysLeft = new("", TextLook.Title(29, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Right }), name = new("", TextLook.Title(46) with { Horizontal = HorizontalAlignment.Left });
        Label quantity = new("", TextLook.Title(92, TextLook.Price) with { Horizontal = HorizontalAlignment.Right });
        var icon = new ItemIconView(Place.TopLeft(165, 134, 0, 0), ItemIconOption.Plain);
        // Sized for LoginBonusCard: four cells with gaps are 4 * 204 + 3 * 16 = 864 wide, and two
        // rows are 2 * 232 + 16 = 480 high.
        var stamps = new SceneObject("Days", Place.Top(0, 334, 864, 480));
        var animator = new Animator { Plan = AnimatorPlan.Of(new AnimatorState(EntranceState, Entrance())) };
        // The sign of x picks the name of the side, and the speech bubble stands on the opposite
        // half from its cat.
        var (left, right) = (Character(-290, 208, SpeechTail.Left), Character(290, -208, SpeechTail.Right));
        var tap = new AppButton();
        CanvasGroup ground = new();
        // Created before the receive button, because that button calls the view's OnTapScreen,
        // just as a tap on the screen does.
        var view = new LoginBonusView
        {
            Entrance = animator, Ground = ground, Background = background, Logo = logo, LeftCharacter = left, RightCharacter = right, DaysLeftText = daysLeft, StampRoot = stamps,
            TodayIcon = icon, TodayName = name, TodayQuantity = quantity, TapButton = tap,
        };
        var receive = new TextButton(SceneText.Mission.ReceiveButton, ButtonLook.Coral, Place.Center(480, 108), view.OnTapScreen);
        receive.Object.Add(new EnterPress());
        scene.Add(new SceneObject("LoginBonus", new RectTransform())
        {
            new LoginBonusLifetimeScope(), new LoginBonusScene { Option = new() { EnableTimeCycleObserve = false } }, new Canvas { Order = CanvasOrder.Screen },
            view, animator,
            new SceneObject("Stage", Place.Fill())
            {
                new SceneObject("Ground", Place.Fill()) { ground, new Backdrop(Backgrounds.Portrait), new SceneObject("Rays", Place.Fill()) { background } },
                new SceneObject("Tap", Place.Fill()) { tap, new TouchArea() },
                left.Root, right.Root,
                new SceneObject("Logo", Place.Top(0, 196, 0, 0)) { logo },
                new SceneObject("Card", Place.Top(0, 1032, 960, 616))
                {
                    new Skin(Sprites.Dialog) { TakesTouches = false },
                    new SceneObject("Title", Place.TopLeft(258, 52, 420, 56)) { new Label(SceneText.LoginBonus.CardTitle.ToText(), TextLook.Title(35) with { Horizontal = HorizontalAlignment.Left }) },
                    new SceneObject("DaysLeft", Place.TopRight(258, 52, 420, 56)) { daysLeft }, stamps,
                },
                new SceneObject("Today", Place.Top(0, 1510, 960, 268))
                {
                    new Skin(Sprites.Coupon) { TakesTouches = false }, icon, new SceneObject("Caption", Place.TopLeft(640, 64, 540, 50)) { new Label(SceneText.LoginBonus.Today.ToText(), TextLook.Title(32, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }) },
                    new SceneObject("Name", Place.TopLeft(520, 164, 300, 90)) { name }, new SceneObject("Quantity", Place.TopRight(150, 164, 220, 110)) { quantity },
                },
                new SceneObject("Receive", Place.Top(0, 1764, 0, 0)) { receive },
            },
        });
    }

    /// <param name="x">Of the cat's feet, which the card hides.</param>
    static LoginBonusCharacter Character(float x, float speechX, SpeechTail tail)
    {
        var speech = new SpeechBubble("", Place.Top(speechX, 495, 526, 190), tail, 96);
        var rig = new SceneObject("Cat", Place.Top(x, 830, 0, 0));
        rig.Transform.LocalScale = new(1.5f, 1.5f, 1);
        var side = new SceneObject(x < 0 ? Left : Right, Place.Fill()) { rig, speech };
        // Stays hidden until LoginBonusView.ShowCharacter activates the side of the current bonus.
        side.Active = false;
        return new(side, rig, speech);
    }

    /// <summary>
    /// Times are seconds. The card has landed at .84, today's stamp is struck at 1.7, the coupon
    /// slides in from 2.1 to 2.6 with its sound at 2.3, and the receive button has grown to full
    /// size by 3.1. Paths start below the object that carries the animator, and the events name
    /// methods of the view on that same object.
    /// </summary>
    static Clip Entrance()
    {
        var clip = new Clip(EntranceState, 3.2f)
        {
            ClipTrack.Scale("Stage/Logo", (0, 0), (.2f, 0), (.5f, 1.08f), (.64f, .97f), (.74f, 1)),
            ClipTrack.MoveY("Stage/Card", (0, -1300), (.3f, -1300), (.7f, 24), (.84f, 0)),
            new ClipEvent(1.2f, nameof(LoginBonusView.PlayRewardVoice)),
            new ClipEvent(1.7f, nameof(LoginBonusView.RewardInEvent)),
            ClipTrack.MoveX("Stage/Today", (0, 1200), (2.1f, 1200), (2.45f, -20), (2.6f, 0)),
            new ClipEvent(2.3f, nameof(LoginBonusView.PlayRewardSe)),
            ClipTrack.Scale("Stage/Receive", (0, 0), (2.7f, 0), (2.95f, 1.08f), (3.1f, 1)),
        };
        // Both sides get tracks although one is shown, since the clip is built before the bonus is
        // known.
        foreach (var side in new[] { Left, Right })
        {
            // The cat is off until .7, the moment its drop from -420 begins; the bubble opens from
            // 1.15, after the landing at 1.12.
            clip.Add(ClipTrack.Active($"Stage/{side}/Cat", (0, 0), (.7f, 1)));
            clip.Add(ClipTrack.MoveY($"Stage/{side}/Cat", (0, -420), (.7f, -420), (1, 26), (1.12f, 0)));
            clip.Add(ClipTrack.Scale($"Stage/{side}/Speech", (0, 0), (1.15f, 0), (1.35f, 1.08f), (1.47f, 1)));
        }
        return clip;
    }
}
