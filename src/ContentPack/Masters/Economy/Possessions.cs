/*
 * Writes the items a player holds in numbers, and what a new player starts with. Each kind takes
 * two rows: an ItemMaster row with name and description, made by AddItem, and a row of its own
 * type that points to it by ItemId and, except for the clubs, sets how many fit. Add does this for
 * currencies, tickets, the pouch and koban, AddClubs for the memberships. AddFirstPurse then
 * refers to the ids of those second rows and not to items, so it has to agree with the numbering
 * in Add.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>What a player holds and counts: currencies, tickets, pouches, koban.</summary>
static class Possessions
{
    /// <summary>More coins than anybody earns in a hundred years.</summary>
    public const decimal FullPurse = 99999e22m;

    /// <summary>
    /// The place in this list decides three numbers: the first ticket is kind 1 and has the item id
    /// BrushingTicket, the next is kind 2 with BrushingTicket + 1, and so on. The ticket ids in
    /// ItemIds have to run in the same order, or rewards would hand out another ticket than they
    /// name. A new ticket belongs at the end.
    /// </summary>
    static readonly (Words Name, Words About)[] tickets =
    [
        (("ブラッシング券", "Brushing Ticket"), ("もう1回 ブラッシングできます。", "One more brushing today.")),
        (("かざり券 ★1", "Decoration Ticket ★1"), ("あまった かざりの かわり。8枚で ★2の券 1枚に。", "Yours for a decoration you had plenty of. Eight of them buy a ★2 ticket.")),
        (("かざり券 ★2", "Decoration Ticket ★2"), ("3枚で ★2の かざりを えらべます。", "Three buy a ★2 decoration.")),
        (("かざり券 ★3", "Decoration Ticket ★3"), ("2枚で ★3の かざりを えらべます。", "Two buy a ★3 decoration.")),
        (("ガチャ券", "Gacha Ticket"), ("1枚で ガチャを 1回 ひけます。", "Each one is good for one draw.")),
        (("いしょう券", "Costume Ticket"), ("よぞらの はっぴと 交換できます。", "Trade it for a Starry Happi.")),
    ];

    public static void Add(MasterRows rows)
    {
        rows.AddItem(ItemIds.Coin, ItemType.Currency, ("コイン", "Coins"), ("お店の売上。せつびを レベルアップできます。", "What the diner earns. Spend them on your facilities."), true);
        rows.AddItem(ItemIds.Gem, ItemType.Currency, ("ジェム", "Gems"), ("ガチャや ショップで つかえます。", "For the gacha and the shops."), true);
        rows.AddItem(ItemIds.SparklingGem, ItemType.Currency, ("きらめきジェム", "Sparkling Gems"),
            ("がんばった しるし。「きらめきガチャ」にも つかえます。", "A sign of a job well done. Also good for the Sparkling Gacha."), true);
        // A currency row has the same id as its item, apart from the second purse of sparkling
        // gems below. The limit for coins is far beyond int and long, which is why it is a
        // decimal.
        rows.Add(new CurrencyMaster { Id = ItemIds.Coin, ItemId = ItemIds.Coin, Type = 1, PossessionLimit = FullPurse });
        rows.Add(new CurrencyMaster { Id = ItemIds.Gem, ItemId = ItemIds.Gem, Type = 2, PossessionLimit = 9999999 });
        // Sparkling gems come in two purses: one for each way of getting them.
        rows.Add(new CurrencyMaster { Id = ItemIds.SparklingGem, ItemId = ItemIds.SparklingGem, Type = 3, PossessionLimit = 9999999 });
        // Both purses point to the same item, so an ItemId doesn't lead to a single currency row.
        // SparklingGem + 1 is a currency id without an item of its own here; AddFirstPurse uses
        // it.
        rows.Add(new CurrencyMaster { Id = ItemIds.SparklingGem + 1, ItemId = ItemIds.SparklingGem, Type = 3, PossessionLimit = 9999999 });

        // Kinds count from 1 and the array from 0. Kind 5 reads tickets[4], the Gacha Ticket, and
        // gets the item id BrushingTicket + 4.
        for (var kind = 1; kind <= tickets.Length; kind++)
        {
            var item = rows.AddItem(ItemIds.BrushingTicket + kind - 1, ItemType.Ticket, tickets[kind - 1].Name, tickets[kind - 1].About, true);
            rows.Add(new TicketMaster { Id = kind, ItemId = item, Type = kind, PossessionLimit = 9999, StartAt = "", EndAt = "" });
        }

        rows.AddItem(ItemIds.Pouch, ItemType.DecoPouch, ("かざりぶくろ", "Decoration Pouch"), ("かざりショップで あけてもらえます。", "The decoration shop opens it for you."), true);
        // Pouches and koban count their rows from 1, apart from the item ids, unlike the
        // currencies above.
        rows.Add(new PouchMaster { Id = 1, ItemId = ItemIds.Pouch, PossessionLimit = 9999 });

        rows.AddItem(ItemIds.Koban, ItemType.OvalCoin, ("こばん", "Koban"),
            ("ミニゲームの ミッションで もらえる 金の こばん。いしょうや ブラシと 交換できます。", "A gold coin from mini-game missions. Buys costumes and brushes."), true);
        rows.AddItem(ItemIds.FestivalKoban, ItemType.OvalCoin, ("まつりこばん", "Festival Koban"),
            ("イベントの「いいね」で たまります。つぎの イベントでも つかえます。", "Every event like brings one. They keep for the next event."), true);
        rows.Add(new OvalCoinMaster { Id = 1, ItemId = ItemIds.Koban, PossessionLimit = 99999 });
        rows.Add(new OvalCoinMaster { Id = 2, ItemId = ItemIds.FestivalKoban, PossessionLimit = 99999 });
    }

    /// <summary>Nothing is sold here; the two kinds stand for what a player's account may hold.</summary>
    public static void AddClubs(MasterRows rows)
    {
        (int Id, int Kind, Words Name)[] clubs = [(114000001, 1, ("ひだまり会員", "Hidamari Club")), (114000002, 2, ("ひだまり会員プラス", "Hidamari Club Plus"))];
        // The subscription's id is the small kind, 1 or 2, while the long number is the id of its
        // item.
        foreach (var (id, kind, name) in clubs)
        {
            // The last argument is left out, so these items are not marked as consumable, unlike
            // all those in Add.
            rows.AddItem(id, ItemType.Subscription, name, ("ひだまり食堂の 会員の しるし。", "For members of the Hidamari Club."));
            rows.Add(new SubscriptionMaster { Id = kind, ItemId = id, Type = kind });
        }
    }

    /// <summary>
    /// A new player begins with 8000 coins, 3000 gems, 100 sparkling gems, one brush and two
    /// brushing tickets.
    /// </summary>
    public static void AddFirstPurse(MasterRows rows)
    {
        // Type is 1 in all three rows, so it is not the Type of CurrencyMaster, where gems have 2
        // and sparkling gems 3.
        rows.Add(new InitCurrencyMaster { Id = 1, CurrencyId = ItemIds.Coin, Type = 1, Value = 8000 });
        rows.Add(new InitCurrencyMaster { Id = 2, CurrencyId = ItemIds.Gem, Type = 1, Value = 3000 });
        // The gems of the start go into the second of the two purses, hence the + 1.
        rows.Add(new InitCurrencyMaster { Id = 3, CurrencyId = ItemIds.SparklingGem + 1, Type = 1, Value = 100 });
        rows.Add(new InitBrushMaster { Id = 1, BrushId = 1 });
        // TicketId is the kind from the tickets list and not an item id: 1 is the Brushing Ticket.
        rows.Add(new InitTicketMaster { Id = 1, TicketId = 1, Value = 2 });
    }

    /// <summary>Adds an item and gives back its id.</summary>
    public static int AddItem(this MasterRows rows, int id, ItemType kind, Words name, Words about, bool consumable = false) =>
        rows.Add(new ItemMaster { Id = id, Name = rows.Text(name), Description = rows.Text(about), Type = (int)kind, IsConsumable = consumable }).Id;
}
