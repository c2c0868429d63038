using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Restaurant;

namespace Hidamari.LocalServer.Account;

/// <summary>Makes accounts and, once the first steps are done, gives them a restaurant.</summary>
static class NewPlayers
{
    public const int LastTutorialStep = 9999;

    /// <summary>Text of the gift that every new owner finds in the present box.</summary>
    const int WelcomeText = 1;

    /// <summary>A clock that shows an earlier time is wrong, mostly because its battery is empty.</summary>
    static readonly long firstDay = JapanTime.Read("2026/01/01 00:00:00")!.Value;

    public static Player Create(Database database, string id, Call call, bool afterTutorial)
    {
        database.Run("INSERT INTO players (id, created_at) VALUES ($1, $2)", id, call.Now);
        var player = new Player(database, id);
        player.User.Put(new User { Id = id, Name = afterTutorial ? ProposeName(call) : "" });
        player.Tutorial.Put(new UserTutorial { Id = "tutorial", UserId = id, Step = afterTutorial ? LastTutorialStep : 0, IsPlayedVideo = afterTutorial });
        if (afterTutorial) OpenRestaurant(player, call, call.Now - 120);
        return player;
    }

    /// <summary>Notes the step and, at the last one, opens the restaurant. An earlier step never takes the player back.</summary>
    public static void ReachStep(Player player, Call call, int step)
    {
        var tutorial = player.Tutorial.Only!;
        if (step > tutorial.Step) player.Tutorial.Put(tutorial with { Step = step });
        if (step >= LastTutorialStep && player.User.Only!.TutorialEndAt == 0) OpenRestaurant(player, call, call.Now);
    }

    public static void FinishTutorial(Player player, Call call)
    {
        player.Tutorial.Put(player.Tutorial.Only! with { IsPlayedVideo = true });
        ReachStep(player, call, LastTutorialStep);
    }

    /// <summary>
    /// A restaurant that was opened while the clock ran ahead would stay closed until that day comes, and one whose days were paid ahead would begin
    /// to earn anew with each visit. One that was opened before there was this game would be ranked among diners that are as old.
    /// </summary>
    public static void PutClockRight(Player player, long createdAt, long now)
    {
        if (player.User.Only is not { } user || player.Ledger.Only is not { } ledger) return;
        if (user.TutorialEndAt > now) FirstOpening.Repeat(player, now);
        else if (user.TutorialEndAt < firstDay && now >= firstDay) FirstOpening.Repeat(player, createdAt >= firstDay && createdAt <= now ? createdAt : now);
        else if (ledger.AsOf(new OpeningHours(user.TutorialEndAt).DayAt(now)) is var right && right != ledger) player.Ledger.Put(right);
    }

    static void OpenRestaurant(Player player, Call call, long openedAt)
    {
        var masters = call.Masters;
        var inventory = new Inventory(player, masters, call.Now);
        player.User.Put(player.User.Only! with { TutorialEndAt = openedAt });
        player.Ledger.Put(new Ledger(0, []));
        player.Store.Put(new UserStore { Id = "store", UserId = player.Id, Level = masters.InitStoreMasterTable.All.First.Level });
        foreach (var row in masters.InitFacilityMasterTable.All) inventory.AddFacility(row.FacilityId, row.Level);
        foreach (var row in masters.InitPlayableCharacterMasterTable.All) inventory.AddCharacter(row.PlayableCharacterId, row.FriendshipLv, row.FriendshipPoint);
        foreach (var row in masters.InitCurrencyMasterTable.All) inventory.AddCurrency(row.CurrencyId, row.Value);
        foreach (var row in masters.InitDecorationMasterTable.All)
            for (var copy = 0; copy < row.Value; copy++) inventory.AddDecoration(row.DecorationId);
        foreach (var row in masters.InitBrushMasterTable.All) inventory.AddBrush(row.BrushId);
        foreach (var row in masters.InitTicketMasterTable.All) inventory.AddTicket(row.TicketId, row.Value);
        foreach (var row in masters.InitPouchMasterTable.All) inventory.AddPouch(row.PouchId, row.Value);
        AddVoices(player, call);
        foreach (var row in masters.InitComicMasterTable.All) inventory.AddComic(row.ComicId);
        foreach (var gift in call.Rules.WelcomePresent) inventory.SendPresent(gift.ItemId, gift.Value, WelcomeText);
    }

    /// <summary>What everybody hears from the start, also who came before it was recorded.</summary>
    public static void AddVoices(Player player, Call call)
    {
        var inventory = new Inventory(player, call.Masters, call.Now);
        foreach (var row in call.Masters.InitVoiceMasterTable.All) inventory.AddVoice(row.VoiceId);
    }

    static string ProposeName(Call call)
    {
        var (fronts, backs) = call.InLanguage(call.Rules.PlayerNames);
        return fronts[call.Random.Next(fronts.Count)] + backs[call.Random.Next(backs.Count)];
    }
}
