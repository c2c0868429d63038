using System.Numerics;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Input;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Restaurant.GoodSigns;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Service.Area;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>Does what players do in the restaurant, at random moments, and watches the floor meanwhile.</summary>
sealed partial class RestlessPlayer(SimulatedGame game, Random dice, Findings findings) : IDisposable
{
    /// <summary>Seconds between two looks, and those of a day and a night.</summary>
    const double Glance = .25, Cycle = 1200;

    NormalMainAreaLifeTimeScope? restaurant;
    FloorWatch? floor;
    ClosingTime? closing;
    double frame = 1 / 60.0;

    /// <summary>Business days that went by while the game ran.</summary>
    public double Days { get; private set; }

    /// <summary>Groups that were seen to get their bowls, and days that were watched as a whole.</summary>
    public int Served { get; private set; }
    public int WholeDays { get; private set; }

    /// <summary>Seconds from a table to the bowls on it, at worst.</summary>
    public double LongestMeal { get; private set; }

    Driver Player => game.Player;
    static string Scene => SceneManager.Instance.CurrentSceneName;

    /// <summary>In the restaurant, which has come so far already.</summary>
    public void Begin(int level)
    {
        game.Enter();
        if (level == 1) return;
        new ServerBooks(game.Records).RaiseStore(level);
        Leave(1);
    }

    /// <summary>One idea, and a look at the purse after it.</summary>
    /// <returns>What it was.</returns>
    public string DoSomething()
    {
        (string What, int Weight, Action Do)[] ideas =
        [
            ("looks on", 30, () => Watch(dice.Next(5, 150))),
            ("watches a whole day", 3, () => Watch(1500)),
            ("taps likes", 25, TapLikes),
            ("touches the cats", 10, TouchCats),
            ("raises a facility", 10, Raise),
            ("decorates", 4, Decorate),
            ("puts the game away", 4, PutAway),
            ("ends the game", 3, () => Leave(Absence())),
            ("sees the server restart", 2, game.RestartServer),
        ];
        var draw = dice.Next(ideas.Sum(idea => idea.Weight));
        var (what, _, act) = ideas.First(idea => (draw -= idea.Weight) < 0);
        act();
        Settle();
        return what;
    }

    /// <summary>From a second to half a day; short times as often as long ones.</summary>
    double Absence() => Math.Exp(dice.NextDouble() * Math.Log(12 * 3600));

    public void Leave(double seconds)
    {
        // Machines differ, and a slow one must not lose a guest.
        frame = 1.0 / dice.Next(20, 61);
        // Else it is killed.
        if (dice.Next(3) > 0) Player.Host.Close();
        game.ComeBackAfter(TimeSpan.FromSeconds(seconds));
        var came = game.Now.ToUnixTimeSeconds();
        Settle();
        // Whoever begins anew gets all that was earned meanwhile.
        var (unpaid, opened) = (new ServerBooks(game.Records).FirstUnpaidDay, game.Get<UserData>().User!.TutorialEndAt);
        if (opened + unpaid * (long)Cycle + Cycle / 2 <= came) findings.LostRevenue.Add($"nobody has received what day {unpaid} earned");
    }

    void PutAway()
    {
        Forget();
        Player.Host.PutAway(Absence());
    }

    /// <summary>Until the player is in the restaurant and nothing waits for an answer; the purse then holds what the server has written down.</summary>
    void Settle()
    {
        if (Scene == SceneName.Title) game.Enter();
        for (var tries = 0; tries < 100; tries++)
        {
            Watch(2);
            if (Scene == SceneName.Title) game.Enter();
            if (Scene == SceneName.DecoEdit && !IsAsked && Player.CanClick("Close")) Player.Click("Close");
            // Some signs lead to mini-games or a festival.
            if (Scene is not (SceneName.Title or SceneName.DecoEdit or SceneName.MainFieldScene) && !IsAsked) Player.Press(KeyCode.Escape);
            if (!IsAsked && Player.CanClick("Tap to Continue")) Player.Click("Tap to Continue");
            if (Scene == SceneName.MainFieldScene && !IsAsked && Purse.Of(game) is { IsSettled: true }) return;
        }
        findings.LostRevenue.Add($"{(Scene == SceneName.MainFieldScene ? Purse.Of(game) : null)} on {Scene}: {string.Join(" | ", Player.Texts.Take(20))}");
    }

    static DialogViewBase? Dialog => Engine.Frames.World.Current.Scenes.All<DialogViewBase>().LastOrDefault();
    static bool IsAsked => Dialog != null;

    void Watch(double seconds)
    {
        for (var end = Player.Host.World.Clock.RealTime + seconds; Player.Host.World.Clock.RealTime < end;)
        {
            for (var left = (int)Math.Round(Glance / frame); left > 0; left--) Player.Host.World.Step(frame);
            Days += Glance / Cycle;
            Look();
            if (Dialog?.Object.Get<CanvasGroup>() is { Interactable: true } && dice.Next(20) == 0) Answer();
        }
        Player.Host.Frame(frame);
    }

    void Look()
    {
        var now = Scene == SceneName.MainFieldScene ? Player.Host.World.Scenes.Find<NormalMainAreaLifeTimeScope>() : null;
        if (now != restaurant) Forget();
        if (now == null || now.Object.Get<MainAreaManager>() is not { IsRunning: true } || !Player.Sees("Indicator")) return;
        restaurant = now;
        floor ??= new FloorWatch(now.Container, findings).Begin();
        closing ??= new ClosingTime(now.Container, findings).Listen();
        closing.Look(floor.Served);
    }

    /// <summary>What comes next has nothing to do with what was seen before.</summary>
    void Forget()
    {
        (Served, WholeDays) = (Served + (floor?.Served ?? 0), WholeDays + (closing?.Days ?? 0));
        LongestMeal = Math.Max(LongestMeal, floor?.LongestMeal ?? 0);
        floor?.Dispose();
        closing?.Dispose();
        (restaurant, floor, closing) = (null, null, null);
    }

    void Answer()
    {
        // Whoever is asked about starting a game or leaving a screen does it.
        if (Scene == SceneName.DecoEdit && Player.CanClick("Positive")) Player.Click("Positive");
        else if (Scene != SceneName.MainFieldScene && Array.Find(["OK", "Play", "Quit", "Leave"], Player.CanClick) is { } yes) Player.Click(yes);
        else Player.Press(KeyCode.Escape);
    }

    void TapLikes()
    {
        foreach (var sign in Player.Host.World.Scenes.All<SuddenGoodSignEventIcon>().Take(dice.Next(1, 5)))
        {
            if (!IsAsked && sign.IsRunning && sign.Object.GetAbove<Canvas>() is { } canvas) Player.ClickAt(canvas.ToWindow(((RectTransform)sign.Transform).WorldRect.Center));
            Watch(1);
        }
    }

    void TouchCats()
    {
        if (Player.Host.World.Scenes.Find<Game.Field.Map.CameraController>() is not { } camera) return;
        foreach (var cat in Player.Host.World.Scenes.All<PlayableCharacterView>())
        {
            if (IsAsked || !cat.IsRunning) continue;
            Player.ClickAt(camera.Camera.WorldToWindow(new Vector2(cat.Transform.Position.X, cat.Transform.Position.Y + 2)));
            Watch(dice.Next(1, 5));
        }
    }

    void Raise()
    {
        var open = Player.Host.World.Scenes.All<FacilityButton>().Where(button => button.IsRunning && Player.CanClick(button.Object.Name)).ToList();
        if (open.Count == 0) return;
        Player.Click(open[dice.Next(open.Count)].Object.Name);
        Watch(1);
        for (var times = dice.Next(1, 6); times > 0 && Player.CanClick("LevelUp"); times--)
        {
            if (dice.Next(2) == 0) Player.Click("LevelUp");
            else Player.Hold("LevelUp", dice.NextDouble() * 3);
            Watch(dice.NextDouble() * 3);
        }
        if (Player.CanClick("BesidePopup")) Player.Click("BesidePopup");
    }

    void Decorate()
    {
        if (!Player.CanClick("Deco")) return;
        Player.Click("Deco");
        Watch(4);
        for (var times = dice.Next(8); times > 0 && Scene == SceneName.DecoEdit; times--)
        {
            var icons = Player.Host.World.Scenes.All<Game.Decorating.Editing.DecoEditItemIconView>();
            if (icons.Count > 0 && icons[dice.Next(icons.Count)].Object.Name is var icon && Player.CanClick(icon)) Player.Click(icon);
            if (dice.Next(3) == 0 && Player.CanClick("common@ok_button")) Player.Click("common@ok_button");
            Watch(dice.Next(1, 90));
        }
    }

    public void Dispose() => Forget();
}
