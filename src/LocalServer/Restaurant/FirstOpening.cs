namespace Hidamari.LocalServer.Restaurant;

/// <summary>The moment from which a restaurant counts its days.</summary>
static class FirstOpening
{
    /// <summary>As if it had never had a day.</summary>
    public static void Repeat(Player player, long time)
    {
        player.User.Put(player.User.Only! with { TutorialEndAt = time });
        player.Ledger.Put(new Ledger(0, []));
        player.Days.RemoveAll(_ => true);
    }
}
