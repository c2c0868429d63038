/*
 * Plays rounds of random input against the simulated game and collects what goes wrong. PlayRound
 * draws a number of ideas, DoSomething carries each out, and ComesHome then has to reach a settled
 * restaurant. Actions write themselves into the trail, while Look, called after taps and after
 * each slice of passing time, checks for errors, lasting covers or blurs and doubled dialogs.
 * Report joins a finding with the screen and the end of the trail. Choices come from the dice
 * handed in, and the constructor puts a bad line under the game's calls.
 */
using System.Numerics;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Desktop.Bench.Days;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Ui;
using Hidamari.Game.Brushing.Play;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TurnChange;

namespace Hidamari.Desktop.Bench.Hands;

/// <summary>Touches whatever can be touched, twice and at the wrong moment, presses Escape, lets the machine sleep and kills the game.</summary>
sealed class ImpatientPlayer
{
    /// <summary>Seconds. The way home may lead through a whole first evening.</summary>
    const double LongestWayHome = 900, LongestCover = 30, LongestBlur = 8;

    readonly SimulatedGame game;
    readonly Random dice;
    readonly BadLine line;
    readonly List<string> trail = [], found = [];
    /// <summary>
    /// World time at which the state was first seen; NaN while it doesn't go on, infinity once it
    /// has been reported.
    /// </summary>
    double coveredSince = double.NaN, blurredSince = double.NaN;
    bool isTwin;

    public ImpatientPlayer(SimulatedGame game, Random dice)
    {
        (this.game, this.dice) = (game, dice);
        // The line gets dice of its own, so that the number of calls the game makes doesn't shift
        // the player's choices.
        line = new(new Random(dice.Next()));
        game.Delivery = line.CarryAsync;
    }

    /// <summary>Where he has been.</summary>
    public HashSet<string> Seen { get; } = [];

    Driver Player => game.Player;
    World World => game.World;
    static string Scene => SceneManager.Instance.CurrentSceneName;
    DialogViewBase[] Dialogs => [.. World.Scenes.All<DialogViewBase>()];
    bool IsEvening => World.Scenes.Find<MainSceneLifeTimeScope>()?.Container.Resolve<MainModel>().IsTutorial == true;

    /// <summary>Some ideas, and the way back into the restaurant.</summary>
    /// <returns>What went wrong.</returns>
    public string[] PlayRound()
    {
        found.Clear();
        trail.Clear();
        // Screens.Open sets out from the restaurant, so this is tried only at home.
        if (IsHome() && dice.Next(2) == 0) OpenRareScreen();
        line.Change();
        for (var ideas = dice.Next(4, 40); ideas > 0; ideas--) DoSomething();
        trail.Add("GOES HOME");
        if (!ComesHome())
        {
            Report("finds no way back");
            // The next start must help, or nothing does.
            game.Restart();
            if (!ComesHome()) Report("finds no way back after a new start either");
        }
        // A copy, because the next round clears the list.
        return [.. found];
    }

    void DoSomething()
    {
        // Out of 40 draws 24 tap something touchable, 4 press Escape, 3 tap anywhere, 2 drag, 3
        // wait, 1 writes, 2 sleep and 1 ends the game.
        switch (dice.Next(40))
        {
            case < 24: Tap(Player.Touchable); break;
            case < 28: Press(KeyCode.Escape); break;
            case < 31: TapAnywhere(); break;
            case < 33: Drag(); break;
            case < 36: Pass(dice.NextDouble() * 20); break;
            case < 37: Write(); break;
            // Of nine sleeps three last until the turn, one past midnight, and five from a second
            // to e^9, about 8100 seconds, short ones as often as long ones.
            case < 39: Sleep(dice.Next(9) switch { < 3 => UntilTurn(), 3 => PastMidnight(), _ => Math.Exp(dice.NextDouble() * 9) }); break;
            default: End(); break;
        }
        Pass(dice.Next(3) == 0 ? dice.NextDouble() * 3 : dice.NextDouble() * .3);
    }

    /// <summary>Some lie so deep that tapping around seldom leads there.</summary>
    void OpenRareScreen()
    {
        var screen = Screens.All[dice.Next(Screens.All.Length)];
        trail.Add($"opens {screen}");
        // Open waits for its tasks, so the calls made meanwhile are neither delayed nor lost; the
        // bad line returns right after it.
        game.Delivery = null;
        Screens.Open(World, screen);
        game.Delivery = line.CarryAsync;
        Pass(dice.NextDouble() * 4);
    }

    void Tap(IEnumerable<SceneObject> choice)
    {
        SceneObject[] all = [.. choice];
        if (all.Length == 0) return;
        for (var times = dice.Next(3) == 0 ? 2 : 1; times > 0; times--)
        {
            // The second tap meets the same thing, or another one at once.
            var one = all[dice.Next(all.Length)];
            if (dice.Next(2) == 0) all = [one];
            // The first tap may have removed or covered it.
            if (!one.Exists() || one.Reach() is not { } at) continue;
            Tell($"taps {one.Parent?.Name}/{one.Name}");
            Player.ClickAt(at);
            Look();
        }
    }

    void TapAnywhere()
    {
        var area = Player.Host.Stage.Area;
        var at = area.Position + area.Size * new Vector2(dice.NextSingle(), dice.NextSingle());
        Tell($"taps at {at}");
        Player.ClickAt(at);
    }

    void Drag()
    {
        var area = Player.Host.Stage.Area;
        Vector2 Anywhere() => area.Position + area.Size * new Vector2(dice.NextSingle(), dice.NextSingle());
        Tell("drags");
        Player.Drag(Anywhere(), Anywhere(), dice.NextDouble() * .4);
    }

    void Press(KeyCode key)
    {
        Tell($"presses {key}");
        Player.Press(key);
        if (dice.Next(4) == 0) Player.Press(key);
    }

    void Write()
    {
        Tell("writes");
        Player.Type("Ken");
        Player.Press(KeyCode.Enter);
    }

    void Sleep(double seconds)
    {
        Tell($"sleeps {seconds:0.0} s");
        Player.Host.PutAway(seconds);
        // Both measurements begin anew, so that time asleep can't pass for a picture or blur that
        // stays.
        coveredSince = blurredSince = double.NaN;
    }

    /// <summary>Wakes up shortly before day and night turn.</summary>
    double UntilTurn()
    {
        // With 100 seconds left he sleeps between 92 and 100. The lower bound of 8 keeps the
        // result above zero; outside the bounds, or without a clock, it is half a second.
        var left = World.Scenes.Find<MainSceneLifeTimeScope>()?.Container.Resolve<DayNightScheduler>().SecondsUntilNextCycle.CurrentValue ?? 0;
        // The clock of the first evening stands still.
        return left is > 8 and < 600 ? left - dice.NextDouble() * 8 : .5;
    }

    /// <summary>Wakes up in a new day, of which the game has still to tell.</summary>
    double PastMidnight() => (TimeSpan.FromDays(1) - game.Now.ToOffset(DateTimeUtility.JstBaseTimeOffset).TimeOfDay).TotalSeconds + dice.NextDouble() * 1800;

    void End()
    {
        var isKilled = dice.Next(2) == 0;
        Tell(isKilled ? "kills the game" : "ends the game");
        if (!isKilled) Player.Host.Close();
        // Away from one second to e^10, about six hours.
        game.ComeBackAfter(TimeSpan.FromSeconds(Math.Exp(dice.NextDouble() * 10)));
    }

    void Pass(double seconds)
    {
        // Quarter seconds, so that Look also sees what comes and goes in between: .6 becomes .25,
        // .25 and .1.
        for (; seconds > 0; seconds -= .25)
        {
            Player.Pass(Math.Min(seconds, .25));
            Look();
        }
    }

    /// <summary>As people do who want to go back: they answer, press Escape and wait, and tap around when that doesn't help.</summary>
    bool ComesHome()
    {
        var end = game.Now.AddSeconds(LongestWayHome);
        // Each try ends with a second of waiting, and the limit counts in the game's time. In the
        // restaurant without a dialog only each twentieth try acts, so that animations and answers
        // have about 19 seconds to finish undisturbed.
        for (var tries = 0; !IsHome(); tries++)
        {
            if (game.Now > end) return false;
            if (IsEvening || Scene == SceneName.LoginBonus) Tap(Player.Touchable);
            else if (Dialogs.Length > 0) GoBack();
            else if (Scene == SceneName.Title && Player.CanClick("Start")) Player.Click("Start");
            // In the restaurant something may still play.
            else if (Scene != SceneName.MainFieldScene || tries % 20 == 19) GoBack();
            Pass(1);
        }
        return true;
    }

    void GoBack()
    {
        if (dice.Next(3) > 0) Press(KeyCode.Escape);
        else Tap(Player.Touchable);
    }

    /// <summary>
    /// The order matters: the purse is read last, once the restaurant is known to be open and
    /// usable.
    /// </summary>
    bool IsHome() => Scene == SceneName.MainFieldScene && Dialogs.Length == 0 && !IsEvening && Player.CanClick("Deco") && Purse.Of(game).IsSettled;

    void Look()
    {
        // Comes first, since the checks below need a running game.
        if (AppLife.Of(World).WantsToQuit)
        {
            trail.Add("THE GAME ENDS");
            game.ComeBackAfter(TimeSpan.FromSeconds(5));
        }
        if (Scene.Length > 0) Seen.Add(Scene);
        LookAtCover();
        LookForTwins();
        lock (game.Errors)
        {
            // Lost calls are passed over here but cleared with the rest, so each error is reported
            // at most once.
            foreach (var error in game.Errors.Where(error => !BadLine.IsAbout(error))) Report(error);
            game.Errors.Clear();
        }
    }

    /// <summary>Neither the picture of dusk or dawn may stay, nor the blur of something that is gone.</summary>
    void LookAtCover()
    {
        var isTurning = World.Scenes.Find<TurnChangeAnimator>() is { IsPlaying: true };
        // An open dialog restarts the count, so only a turn that plays uncovered for over 30
        // seconds is reported.
        if (Lasts(Dialogs.Length == 0 && isTurning, ref coveredSince, LongestCover)) Report("day and night have turned, but the picture of it stays");
        // Whatever may rightly lie over a blur: a dialog, the turn of the day, a level celebration
        // or the brushing.
        var isWanted = Dialogs.Length > 0 || isTurning || World.Scenes.Find<IndicatorAnimator>() is { IsPlaying: true } || World.Scenes.Find<BrushingView>() != null;
        if (Lasts(!isWanted && World.Scenes.Find<DialogEffector>() is { IsBlurred: true }, ref blurredSince, LongestBlur)) Report("sees everything blurred, and nothing over it");
    }

    /// <summary>True once, when something has gone on for longer than that.</summary>
    bool Lasts(bool isSo, ref double since, double longest)
    {
        var now = World.Clock.RealTime;
        if (!isSo) since = double.NaN;
        else if (double.IsNaN(since)) since = now;
        else if (now - since > longest)
        {
            // Now less infinity never exceeds the limit, so silence follows until the state ends
            // and sets NaN. A blur first seen at 100 is reported at the first look after 108.
            since = double.PositiveInfinity;
            return true;
        }
        return false;
    }

    void LookForTwins()
    {
        // Common button dialogs share one type and are told apart by their texts; others count as
        // alike by type alone.
        var twins = Dialogs.GroupBy(dialog => dialog is CommonButtonDialogView ? string.Join(" | ", Player.TextsOf(dialog.Object)) : dialog.GetType().Name).FirstOrDefault(alike => alike.Count() > 1);
        if (twins != null && !isTwin) Report($"sees the same dialog twice: {twins.Key}");
        // Remembered so that a pair is reported once, and again only after a look without twins.
        isTwin = twins != null;
    }

    void Tell(string what) => trail.Add($"{World.Clock.RealTime:0.0} {Scene}{(Dialogs.LastOrDefault() is { } dialog ? "+" + dialog.GetType().Name : "")}: {what}");

    /// <summary>
    /// The purse is read only in the restaurant; elsewhere its line stays empty.
    /// </summary>
    void Report(string what) => found.Add(
        $"The player {what}\n      on {Scene}: {string.Join(" | ", Player.Texts.Take(20))}\n      {(Scene == SceneName.MainFieldScene ? Purse.Of(game) : null)}\n      after {string.Join("\n            ", trail.TakeLast(16))}");
}
