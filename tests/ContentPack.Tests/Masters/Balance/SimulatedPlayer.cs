/*
 * Simulates a player's days from the first visit to the last purchase. Play goes through the
 * visits of a day: it collects what the store earned meanwhile, starts the day if it is new, taps
 * signs, and earns from business days that close during the visit. Spend then turns the income
 * into draws, upgrades and shop goods, whose missions and rewards feed the next round. Bag,
 * missions and nextCycle carry over, so days must be played in rising order from 0.
 */
using Hidamari.ContentPack.Masters;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Rules;
using static Hidamari.Masters.Codes.MissionAchieveType;

namespace Hidamari.ContentPack.Tests.Masters.Balance;

/// <summary>Plays day after day on the rows as they are: earns, draws, brushes, and spends as a sensible person would.</summary>
sealed class SimulatedPlayer
{
    const int Coin = 101000001, Gem = 101000002, SparklingGem = 101000003, BrushingTicket = 105000001, GachaTicket = 105000005, FestivalKoban = 115000002;
    /// <summary>
    /// Times are seconds since the first visit of day 0. A cycle of 1200 is open for its first 600,
    /// which makes 72 business days in a real day.
    /// </summary>
    const int Day = 86400, Half = 600, Cycle = 1200, FriendshipTop = 10, FriendshipPoints = 20;

    readonly MemoryDatabase db;
    readonly Habits habits;
    readonly GameRules rules = MasterData.Rules;
    /// <summary>
    /// The fixed seed makes a run repeatable, so a changed result comes from changed rows or code.
    /// </summary>
    readonly Random random = new(7);
    readonly BusinessDays days;
    readonly MissionBook missions;
    /// <summary>
    /// Taps are kept by cycle, purchases by offer id.
    /// </summary>
    readonly Dictionary<int, int> taps = [], bought = [];
    readonly HashSet<int> opened = [];
    readonly List<int> everyday;
    /// <summary>
    /// nextCycle is the first cycle that is not yet paid out. today starts at -1 so that day 0
    /// counts as new.
    /// </summary>
    int nextCycle, logins, passLevel, coinDraws, signs, today = -1;

    public SimulatedPlayer(MemoryDatabase db, Habits habits)
    {
        (this.db, this.habits, days, Bag) = (db, habits, new(db), new(db));
        missions = new(db, Bag);
        // The two keys enclose all decorations of group 1; Wants asks whether they are all owned.
        everyday = [.. db.GachaDecorationMasterTable.FindRangeByGachaGroupIdAndDecorationId((1, 0), (1, int.MaxValue)).Select(row => row.DecorationId)];
        foreach (var purse in db.InitCurrencyMasterTable.All) Bag.Give(db.CurrencyMasterTable.FindById(purse.CurrencyId)!.ItemId, (int)purse.Value);
        foreach (var gift in rules.WelcomePresent) Bag.Give(gift.ItemId, gift.Value);
    }

    public Bag Bag { get; }
    public int Store { get; private set; } = 1;
    public long Earned { get; private set; }

    /// <summary>What the current day has brought.</summary>
    public int LevelUps { get; private set; }
    public int Draws { get; private set; }
    public int Rewards { get; private set; }

    public void Play(int day)
    {
        (LevelUps, Draws, Rewards) = (0, 0, 0);
        foreach (var (hour, minutes) in habits.Visits)
        {
            // After day 0 visits begin up to 1199 seconds late, so they meet the cycles at varying
            // points.
            var start = day * Day + (int)((hour - habits.Visits[0].Hour) * 3600) + (day == 0 ? 0 : random.Next(Cycle));
            var end = start + minutes * 60;
            // This comes before StartDay so that income from the time away counts for the old
            // missions and not for those of the new day.
            ReceiveAwayDays(start);
            if (today != day) StartDay(day);
            // Signs are capped per day, not per visit; signs remembers those already tapped.
            var tapped = Math.Min(rules.EventSignsPerDay - signs, (int)(minutes * 60 / rules.EventSignSeconds * habits.Care));
            signs += tapped;
            missions.Count(EventGood, tapped);
            Bag.Give(FestivalKoban, tapped * rules.EventSignKoban);
            // Upgrades bought now already raise the income of the cycles below.
            Spend();
            for (var cycle = start / Cycle; cycle <= end / Cycle; cycle++)
            {
                int opens = cycle * Cycle, closes = opens + Half;
                // Skips a cycle whose open half the visit misses. A visit from 700 to 1300 misses
                // cycle 0, open until 600, but catches cycle 1, open from 1200.
                if (Math.Min(end, closes) <= Math.Max(start, opens)) continue;
                opened.Add(cycle);
                // The share is measured from the opening: a visit that ends 300 seconds after it
                // gets half the signs, times Care.
                taps[cycle] = taps.GetValueOrDefault(cycle) + (int)(rules.GoodSignsPerDay * (Math.Min(end, closes) - opens) / (double)Half * habits.Care);
                // Only a business day that closes during the visit pays in full here. One left
                // open keeps its taps and is paid by ReceiveAwayDays.
                if (start >= closes || closes > end) continue;
                Earn(cycle, 100);
                nextCycle = cycle + 1;
                Spend();
            }
        }
    }

    void ReceiveAwayDays(int now)
    {
        // The last cycle that has closed: at 3000 it is cycle 2, at 2999 still cycle 1.
        var last = (now - Half) / Cycle;
        // Past AwayMaxDays only the oldest cycles are paid; the others are lost, as nextCycle
        // moves beyond them all.
        foreach (var cycle in Enumerable.Range(nextCycle, Math.Max(0, last + 1 - nextCycle)).Take(rules.AwayMaxDays))
            Earn(cycle, (opened.Contains(cycle) ? rules.AwayOpenedPercent : rules.AwayClosedPercent) * rules.AwayFactor);
        nextCycle = last + 1;
    }

    void Earn(int cycle, int percent)
    {
        // Seeding with the cycle keeps its guests independent of how many random numbers were used
        // before.
        var (bowls, sales) = days.Draw(Store, missions.Event, new(cycle));
        var likes = bowls * rules.CustomerGoodPoint + taps.GetValueOrDefault(cycle) * (rules.GoodSignPoint + Store / rules.GoodSignPointLevels);
        // The cast to long comes before the product, which could overflow an int. With sales of
        // 1000, 50 likes and an effect of 20, 50 percent pays 1000.
        var coins = (sales + (long)likes * Bag.Effect) * percent / 100;
        Bag.Take(Coin, -coins);
        Earned += coins;
        missions.Count(Noodle, bowls * percent / 100);
        missions.Count(MissionAchieveType.Coin, coins);
    }

    void StartDay(int day)
    {
        (today, coinDraws, signs) = (day, 0, 0);
        missions.Start(MissionCategory.Daily);
        if (day % 7 == 0) missions.Start(MissionCategory.Weekly);
        if (day % 14 == 0)
        {
            // Four festivals take turns, 14 days each: days 0 to 13 give 1, days 14 to 27 give 2,
            // and day 56 is back at 1.
            var festival = day / 14 % 4 + 1;
            missions.Start(MissionCategory.Event, festival);
            passLevel = 0;
            // Points and purchase limits start afresh, also when a festival returns.
            Bag.Items[db.EventPointMasterTable.FindByEventId(festival)!.ItemId] = 0;
            foreach (var offer in db.ShopItemGroupMasterTable.All.Where(offer => offer.ShopId == 100 + festival)) bought.Remove(offer.Id);
        }
        missions.Count(Login);
        logins++;
        // A looping sheet repeats after seven logins, so the eighth pays day 1 again; others pay
        // each day once.
        foreach (var gift in db.LoginBonusSheetMasterTable.All)
            if (gift.Day == (db.LoginBonusMasterTable.FindById(gift.LoginBonusId)!.IsLoop ? (logins - 1) % 7 + 1 : logins)) Bag.Give(gift.ItemId, gift.Value);
        // Draw looks up the running event, so the event must have been started above.
        Draw(1, 1);
        var tickets = (int)Math.Min(Bag[BrushingTicket], 2);
        Bag.Take(BrushingTicket, tickets);
        for (var i = 0; i < rules.BrushingPerDay + tickets; i++) Brush();
        for (var game = 0; game < habits.Games; game++)
        {
            missions.Count(MiniGame, 1, game % 2 == 0);
            // The chances are divided by three: with a Care of .6, silver comes with .6 * .6 / 3 =
            // .12 in each of the first four games.
            foreach (var (medal, chance) in new[] { (MiniGameBronze, .8), (MiniGameSilver, habits.Care * .6), (MiniGameGold, habits.Care * .2) })
                if (game < 4 && random.NextDouble() < chance / 3) missions.Count(medal);
        }
    }

    void Brush()
    {
        var great = random.NextDouble() < habits.Care;
        missions.Count(Brushing);
        if (great) missions.Count(BrushingSuccess);
        // Picks the friend closest to the top, by level and then points. When all are at the top,
        // the default entry has key 0 and the brushing only counts for missions.
        if (Bag.Friends.Where(friend => friend.Value.Level < FriendshipTop).OrderByDescending(friend => friend.Value).FirstOrDefault() is not { Key: > 0 } friend)
            return;
        var (level, point) = friend.Value;
        point += (great ? 3 : 2) * db.BrushingPostureMasterTable.FindByPlayableCharacterId(friend.Key).Where(posture => posture.RequiredFriendshipLv <= level).Max(posture => posture.RewardCoefficient);
        // Points left over carry on: 18 plus 6 gives the next level and 4 points. The reward is
        // looked up by the level being left.
        if (point >= FriendshipPoints)
        {
            var reward = rules.FriendshipRewards.First(reward => reward.PlayableCharacterId == friend.Key && reward.Level == level);
            Bag.Give(reward.ItemId, reward.ItemCount);
            (level, point) = (level + 1, point - FriendshipPoints);
        }
        Bag.Friends[friend.Key] = (level, point);
    }

    void Spend()
    {
        // Spending completes missions, and their rewards can be spent again, hence several rounds.
        for (var i = 0; i < 3; i++)
        {
            Rewards += missions.Claim();
            ClaimPass();
            SpendCoins();
            SpendTheRest();
        }
    }

    void ClaimPass()
    {
        // Points are only read, not spent; passLevel keeps a level from being paid twice.
        var points = Bag[db.EventPointMasterTable.FindByEventId(missions.Event)!.ItemId];
        foreach (var level in db.EventMissionPassLevelMasterTable.All.Where(row => row.EventId == missions.Event && row.Level > passLevel
            && row.NextUpgradePoint <= points))
        {
            passLevel = level.Level;
            foreach (var reward in db.EventMissionPassRewardMasterTable.All.Where(row => row.RewardId == level.NormalRewardId || row.RewardId == level.PremiumRewardId))
                Bag.Give(reward.ItemId, reward.ItemCount);
        }
    }

    void SpendCoins()
    {
        // The price depends on the number of the draw within the day. A saver pays at most a
        // twentieth of the coins, so a price of 1000 needs 20000.
        while (db.GachaUseCoinMasterTable.FindByPullNumber(coinDraws + 1) is { } price && price.Coin <= Bag[Coin] * (habits.SpendsAll ? 1m : .05m))
        {
            Bag.Take(Coin, (long)price.Coin);
            coinDraws++;
            Draw(4, 1);
            missions.Count(CoinGacha);
        }
        // Buys the cheapest upgrade first; at equal prices the lower facility id wins.
        while (Bag.Facilities.Select(owned => (Price: Bag.Level(owned.Key, owned.Value).NextUpgradeCost, owned.Key)).Min() is var (price, facility)
            && price <= Bag[Coin])
        {
            Bag.Take(Coin, (long)price);
            Bag.Facilities[facility]++;
            LevelUps++;
            missions.Count(MissionAchieveType.Facility);
            // The sum of all facility levels is compared with the sum of the conditions, so one
            // upgrade can lift the store by more than one level.
            while (Store < db.StoreMasterTable.Count
                && Bag.Facilities.Values.Sum() >= db.StoreUpgradeConditionMasterTable.All.Where(row => row.Level == Store + 1).Sum(row => row.FacilityLevel))
            {
                Store++;
                foreach (var reward in db.StoreRewardMasterTable.All.Where(row => row.Level == Store)) Bag.Give(reward.ItemId, reward.ItemCount);
            }
        }
    }

    void SpendTheRest()
    {
        var group = db.GachaGroupMasterTable.All.First(row => row.StartAt == db.EventMasterTable.FindById(missions.Event)!.StartAt).Id;
        for (; Bag[GachaTicket] > 0; Bag.Take(GachaTicket, 1)) Draw(group, 1);
        // A saver waits for 3000 gems and draws ten times; a spender draws at every 300.
        var draws = habits.SpendsAll ? 1 : 10;
        for (; Bag[Gem] >= 300 * draws; Bag.Take(Gem, 300 * draws)) Draw(group, draws);
        for (; Bag[SparklingGem] >= 100; Bag.Take(SparklingGem, 100)) Draw(3, 1);
        foreach (var offer in db.ShopItemGroupMasterTable.All.Where(offer => offer.ConsumeType == (int)ShopConsumeType.Item
            && (offer.ShopId < 100 || offer.ShopId == 100 + missions.Event)))
            while (Bag[offer.ConsumeItemId] >= offer.ConsumeValue && Wants(offer))
            {
                Bag.Take(offer.ConsumeItemId, offer.ConsumeValue);
                bought[offer.Id] = bought.GetValueOrDefault(offer.Id) + 1;
                foreach (var goods in db.ShopItemMasterTable.FindByShopItemGroupId(offer.Id)) Bag.Give(goods.ItemId, goods.Value);
            }
    }

    /// <summary>Things that are still missing first; tickets only once there is nothing else to want.</summary>
    bool Wants(ShopItemGroupMaster offer)
    {
        // A limit of 0 means unlimited.
        if (offer.MaxBuyLimit > 0 && bought.GetValueOrDefault(offer.Id) >= offer.MaxBuyLimit) return false;
        // The first item of an offer decides for the whole bundle.
        var item = db.ShopItemMasterTable.FindByShopItemGroupId(offer.Id).First.ItemId;
        return (ItemType)db.ItemMasterTable.FindById(item)!.Type switch
        {
            ItemType.Costume => Bag.Friends.ContainsKey(db.CostumeMasterTable.FindByItemId(item)!.PlayableCharacterId),
            ItemType.Decoration => !Bag.Copies.ContainsKey(db.DecorationMasterTable.FindByItemId(item)!.Id),
            ItemType.Ticket => offer.ShopId > 100 || everyday.All(Bag.Copies.ContainsKey),
            _ => true,
        };
    }

    void Draw(int groupId, int times)
    {
        var group = db.GachaGroupMasterTable.FindById(groupId)!;
        var contents = db.GachaDecorationMasterTable.FindRangeByGachaGroupIdAndDecorationId((groupId, 0), (groupId, int.MaxValue));
        for (var i = 0; i < times; i++)
        {
            // Rarity is drawn first by the weights of the group, then a decoration among those of
            // that rarity.
            var stars = random.Pick([(1, group.RarityWeight_1), (2, group.RarityWeight_2), (3, group.RarityWeight_3)], choice => choice.Item2).Item1;
            var drawn = random.Pick(contents.Where(row => db.DecorationMasterTable.FindById(row.DecorationId)!.Rarity == stars), row => row.Weight);
            Bag.Give(db.DecorationMasterTable.FindById(drawn.DecorationId)!.ItemId, 1);
        }
        // Only draws from the group that starts with the running event count for event missions.
        missions.Count(Gacha, times, group.StartAt == db.EventMasterTable.FindById(missions.Event)!.StartAt);
        Draws += times;
    }
}
