/*
 * Plays one simulated evening after another and counts what each brings. Run publishes content for
 * the starting week, then lets each day pass through End or Sleep, enters the restaurant and
 * watches for the dialogs with Sees. Both ways of being absent come to the same hour, so their
 * printed coins and gems can be compared. The exit code is 0 only without errors and with a gift,
 * an absence report and a festival on each day.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Users;
using Hidamari.ContentPack.Building;
using Hidamari.Game.Startup.Boot;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>
/// ./bench weeks [8] [--ends] plays half an hour on each evening of so many weeks. In between the machine sleeps and the game stays open, or
/// the player ends it. Both must earn the same, and no evening may lack its gift, its report of the absence or its festival.
/// </summary>
static class WeeksCommand
{
    const int Evening = 1800;

    public static int Run(string[] arguments)
    {
        if (Options.Read(arguments, switches: ["--ends"]) is not { } options) return 2;
        var (days, ends) = (7 * options.First(8), options.Has("--ends"));
        Publish(SimulatedMachine.Noon);
        using var game = new SimulatedGame(OwnServer.Content);
        ContentRenewal.Of(game.World).Work = () => Publish(game.Now);
        game.Enter();
        Console.WriteLine("day | coins, gems | evenings with a gift, a report of the absence, a festival | sales reports");
        int gifts = 0, absences = 0, festivals = 0, sales = 0;
        for (var day = 1; day <= days; day++)
        {
            // Counted from the fixed start, so that the time spent playing doesn't add up: day 1
            // begins 32 hours after Noon, day 2 56 hours after it.
            var absence = SimulatedMachine.Noon.AddDays(day).AddHours(8) - game.Now;
            if (ends) End(game, absence);
            else Sleep(game, absence);
            game.Enter();
            absences += Sees(game, "LeavingReportDialog", 60);
            // Sees returns after one dialog has gone, or when the rest of the evening is over, so
            // several reports are counted one by one.
            for (var end = game.Now.AddSeconds(Evening); game.Now < end;) sales += Sees(game, "SalesReportDialog", (end - game.Now).TotalSeconds);
            gifts += game.TakeCalls().Contains("POST /login-bonus 0") ? 1 : 0;
            festivals += game.Get<EventFactory>().GetOpenEvent(game.Get<AppDateTime>().Now) != null ? 1 : 0;
            var user = game.Get<UserData>();
            if (day % 7 == 0) Console.WriteLine($"{day,3} | {user.Coin.CurrentValue,10:0} {user.FreeGem.CurrentValue,5} | {gifts,3} {absences,3} {festivals,3} | {sales,3}");
        }
        foreach (var error in game.Errors) Console.WriteLine(error);
        PackCommand.BuildApart(OwnServer.Content);
        return game.Errors.Count == 0 && (gifts, absences, festivals) == (days, days, days) ? 0 : 1;
    }

    static void Publish(DateTimeOffset now)
    {
        var today = DateOnly.FromDateTime(now.ToOffset(TimeSpan.FromHours(9)).DateTime);
        // The week begins on its Monday in the +9 time zone: Wednesday gives -9 % 7 = -2 days,
        // Sunday -6, Monday 0.
        new PackBuilder(OwnServer.Content) { Week = today.AddDays(-((int)today.DayOfWeek + 6) % 7) }.RunAsync().GetAwaiter().GetResult();
    }

    static void End(SimulatedGame game, TimeSpan absence)
    {
        game.Host.Close();
        // The clock hasn't moved yet, so the content is built for the moment of the return.
        Publish(game.Now + absence);
        game.ComeBackAfter(absence);
    }

    static void Sleep(SimulatedGame game, TimeSpan absence)
    {
        game.Host.PutAway(absence.TotalSeconds);
        game.Until(() => game.Player.Sees("CommonButtonDialog"), "told of the new day");
        game.Click("Close");
        game.Until(() => SceneManager.Instance.CurrentSceneName is "" or SceneName.Title, "on the way to the title");
    }

    /// <summary>Waits for a dialog to come and to go again.</summary>
    static int Sees(SimulatedGame game, string dialog, double seconds)
    {
        var (end, came) = (game.Now.AddSeconds(seconds), 0);
        for (; game.Now < end; game.Player.Pass(1))
        {
            // A dialog still open when the time is up counts too.
            if (game.Player.Sees(dialog)) came = 1;
            else if (came == 1) break;
        }
        return came;
    }
}
