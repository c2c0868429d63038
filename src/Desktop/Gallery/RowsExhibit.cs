/*
 * Shows layout helpers and controls in their various states on one screen. Fill shares numbered
 * tiles out over rows, adds boxes that fit their texts, and forces tabs and check boxes into
 * pressed or disabled states by calling their handlers itself. It then takes the shared services
 * of the running game for the medal and the developers' clock. The medal is built at rest, and
 * WinAsync sets it off a moment later.
 */
using Hidamari.Client.Core.Animation;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Client.Ui.Kit;
using Hidamari.Client.Ui.Paging;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Client.Ui.Texts;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Ui.Layout;
using Hidamari.Engine.Ui.Text;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.MiniGames.Results;
using Hidamari.Masters;

namespace Hidamari.Desktop.Gallery;

/// <summary>Things shared out over rows, boxes that fit their texts, tabs and boxes in all states, a medal won, and the developers' clock.</summary>
sealed class RowsExhibit() : KitExhibit("rows")
{
    public override double Seconds => .9;

    protected override void Fill(SceneObject screen)
    {
        // Rows lie 190 apart and are 180 high, which leaves 10 between them.
        SceneObject[] rows = [.. Enumerable.Range(0, 3).Select(i => new SceneObject($"Row {i}", Place.Top(0, 130 + i * 190, 1000, 180)) { new Row { Gap = 20, Align = new(.5f, .5f), KeepSizes = true } })];
        var router = new ComplexLayoutGroupRouter(4, rows);
        screen.Add(new SceneObject("Rows", Place.Fill()) { router, rows });
        router.Add(Enumerable.Range(1, 7).Select(i => new SceneObject($"Thing {i}", Place.Sized(170, 170)) { new Skin(Sprites.Tile), new SceneObject("Number", Place.Fill()) { new Label($"{i}", TextLook.Title()) } }));
        // Has to follow Add, when it is known which rows got something: seven things at four to a
        // row leave the third empty.
        router.DeactivateNoUseLayoutGroup();

        string[] words = [In("みじかい", "Short"), In("とても とても ながい ことば", "Very, very many words")];
        // Both boxes begin 100 wide at x -250 and 250, so any difference in width comes from the
        // adjuster.
        for (var i = 0; i < words.Length; i++)
            screen.Add(new SceneObject("Fitted", Place.Top(-250 + i * 500, 560, 100, 70)) { new Skin(Sprites.RowPlain), new Label(words[i], TextLook.Title(40)), new TextSizeAdjuster(340) });

        var tabs = new TabListView(Place.Top(0, 690, 1000, 84), In("えらび中", "Chosen"), In("おす", "Pressed"), In("えらべない", "Off"), In("ふつう", "At rest"));
        tabs.Prepare(new(4));
        screen.Add(tabs);
        // No pointer-up follows, so the tab stays pressed for the picture.
        tabs.Tabs[1].OnPointerDown(null!);
        tabs.Tabs[2].IsEnable = false;
        CheckBox Box(string text, float x, bool isOn, bool isEnable = true) => new(text, Place.Top(x, 810, 240, 90), isOn) { IsEnable = isEnable };
        CheckBox pressed = Box(In("おす", "Pressed"), 140, isOn: true);
        screen.Add([Box(In("はい", "On"), -380, isOn: true).Object, Box(In("いいえ", "Off"), -120, isOn: false).Object, pressed.Object, Box(In("だめ", "Greyed"), 400, isOn: false, isEnable: false).Object]);
        // Held down in the same way, through the PressMotion on the box's object.
        pressed.Object.Get<PressMotion>()!.OnPointerDown(null!);

        var services = RunningGame.Services(World.Current);
        screen.Add(Medal(services));
        ShowClock(services);
    }

    /// <summary>The players never see it.</summary>
    static void ShowClock(ILifetimeScope services)
    {
        // The window comes from the container and is not added to the screen. It gets its time
        // cycles before title and time are switched on.
        var clock = services.Resolve<CustomTimeWindow>();
        clock.Initialize(services.Resolve<ITimeCycleRepository>());
        clock.SetActiveTitle(true);
        clock.SetActiveTime(true);
    }

    static SceneObject Medal(ILifetimeScope services)
    {
        // The medal swells to 1.3 at .4 seconds, where the sound plays, and settles at 1 by .8,
        // where the trigger is told of the end. The events call methods by name; nameof keeps
        // those names right when a method is renamed.
        var win = new Clip("Win", .8f) { ClipTrack.Scale("", (0, 0), (.4f, 1.3f), (.8f, 1)), ClipEvent.End(.4f, nameof(MiniGameResultHighScoreAnimator.AnimationEventPlaySe)), ClipEvent.End(.8f, nameof(AsyncAnimatorTrigger.OnEndAnimation)) };
        // One trigger serves both sides: the animator is given it, and it sits on the medal's
        // object beside the Animator whose clip calls it.
        var trigger = new AsyncAnimatorTrigger();
        var medal = new MiniGameResultHighScoreAnimator(trigger);
        medal.Initialize(new AppSoundPlayer(AppCueSoundPlayer.Instance), Se.Common.BuiltinOkButton);
        medal.Prepare(new(1200, null, services.Resolve<MiniGameFactory>().CreateMiniGame(MasterContainer.Instance.Loaded.MiniGameMasterTable.All.First.Id)));
        // Started before the object below exists; the wait inside WinAsync leaves time for it to
        // be built and added.
        WinAsync(medal).Forget();
        return new("Medal", Place.Top(0, 1080, 260, 260)) { Pictures.Of(Sprites.Medal(3)), medal, trigger, new Animator { Plan = new([new("Wait"), new("Win", win)], [new(null, "Win") { Trigger = "Play" }]) } };
    }

    static async Task WinAsync(MiniGameResultHighScoreAnimator medal)
    {
        // Starting .2 seconds late, the clip is .7 in at .9 seconds: past its peak and nearly
        // settled.
        await Wait.Seconds(.2f);
        await medal.PlayIfHighScoreAsync();
    }
}
