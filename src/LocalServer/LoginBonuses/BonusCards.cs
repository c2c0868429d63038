using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.LoginBonuses;

/// <summary>Cards that get a stamp on each day of a visit, and a gift with it. Who misses a day goes on where they were.</summary>
sealed class BonusCards(Call call)
{
    readonly OnceADay stamped = OnceADay.Today(call.Player, "login-bonus", call.Now);

    /// <summary>The cards that wait for today's stamp, each with the day that it brings.</summary>
    public IEnumerable<(LoginBonusMaster Card, int Day)> Waiting
    {
        get
        {
            if (call.Player.User.Only is not { TutorialEndAt: > 0 }) yield break;
            foreach (var card in call.Masters.LoginBonusMasterTable.All.ExceptBy(stamped.Done, card => card.Id))
            {
                if (!JapanTime.IsWithin(card.StartAt, card.EndAt, call.Now)) continue;
                var day = (call.Player.LoginBonuses.Find(RecordOf(card))?.ElapsedDay ?? 0) + 1;
                var last = call.Masters.LoginBonusSheetMasterTable.FindByLoginBonusId(card.Id).Max(sheet => sheet.Day);
                if (day <= last || card.IsLoop) yield return (card, day <= last ? day : 1);
            }
        }
    }

    /// <summary>Returns a sheet for each stamp, or none if all cards have theirs.</summary>
    public List<int> Stamp()
    {
        var waiting = Waiting.ToList();
        if (waiting.Count == 0) return [];
        call.Player.OnceADay.Put(stamped with { Done = [.. stamped.Done, .. waiting.Select(stamp => stamp.Card.Id)] });
        call.Player.User.Put(call.Player.User.Only! with { LoginBonusReceivedAt = call.Now });
        return [.. waiting.Select(stamp => Stamp(stamp.Card, stamp.Day))];
    }

    int Stamp(LoginBonusMaster card, int day)
    {
        call.Player.LoginBonuses.Put(new UserLoginBonus { Id = RecordOf(card), UserId = call.Player.Id, LoginBonusId = card.Id, ElapsedDay = day });
        var inventory = new Inventory(call.Player, call.Masters, call.Now);
        var sheets = call.Masters.LoginBonusSheetMasterTable.FindByLoginBonusId(card.Id).Where(sheet => sheet.Day == day).OrderBy(sheet => sheet.Id).ToList();
        foreach (var gift in sheets) inventory.Give(gift.ItemId, gift.Value, card.PresentTextId);
        return sheets[0].Id;
    }

    static string RecordOf(LoginBonusMaster card) => $"login-bonus-{card.Id}";
}
