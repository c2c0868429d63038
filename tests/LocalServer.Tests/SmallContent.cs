/*
 * Writes a tiny but complete set of game content to disk, with numbers chosen so that tests can
 * work out results by hand. The short Publish builds the standard masters and rules and adds a raw
 * asset; the long one takes masters and rules from the caller, as the sixty-day test does, and
 * writes the files of a version. Masters assembles the tables row by row through SmallRows, with
 * small helpers at the end for rows that recur. The rows refer to each other by id, so a changed
 * id has to be followed through all tables.
 */
using Hidamari.LocalServer.Content;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.Tests;

/// <summary>A diner small enough to reckon with: every guest eats noodles for 300 and dumplings for 100, and brings one like.</summary>
static class SmallContent
{
    /// <summary>
    /// Item ids, not the ids of the things themselves: Stove is the item of facility 1, Bar of
    /// facility 2, Kitten of cat 2 and Lamp of decoration 11. Only for the two currencies are both
    /// the same.
    /// </summary>
    public const int Coin = 101000001, Gem = 101000002, Lamp = 102000011, Kitten = 106020001, Stove = 107000001, Bar = 107000002;

    /// <summary>What a cat is brushed for: a vest of its own, and then gems until it is a best friend at level 4.</summary>
    public const int Vest = 103010002, BrushingTicket = 105000001, PointsPerLevel = 20, BestFriends = 4;

    /// <summary>
    /// Always is a date long past and serves at both ends. As an end it makes something that is
    /// already over, such as event 2 and mini game 2; Never as a start makes terms 3 that have not
    /// begun.
    /// </summary>
    const string Always = "2020/01/01 00:00:00", Never = "2099/12/31 23:59:59";

    public static void Publish(string folder, string version)
    {
        Directory.CreateDirectory(Path.Combine(folder, version, "iOS", "Assets", "RawAssets"));
        // Holds the version in its text, so the asset has different bytes in each version and a
        // test can see which one it was given.
        File.WriteAllText(Path.Combine(folder, version, "iOS", "Assets", "RawAssets", "song.asset"), $"la la {version}");
        Publish(folder, version, Masters(version), Rules);
    }

    /// <summary>
    /// Leaves the folders of other versions in place and only moves the current mark. The notice
    /// board is the same for all callers.
    /// </summary>
    public static void Publish(string folder, string version, byte[] masters, GameRules rules)
    {
        Directory.CreateDirectory(Path.Combine(folder, version));
        File.WriteAllBytes(Path.Combine(folder, version, ContentFolder.MasterDataFile), masters);
        File.WriteAllBytes(Path.Combine(folder, version, ContentFolder.GameRulesFile), rules.ToBytes());
        File.WriteAllBytes(Path.Combine(folder, version, ContentFolder.NoticeBoardFile), SmallShops.Board.ToBytes());
        // Written last, so that the version it names already has all its files.
        File.WriteAllText(Path.Combine(folder, ContentFolder.CurrentFile), version);
    }

    /// <summary>
    /// Takes chance out where it can: every guest has a side dish, there are no rivals, and each
    /// list of names has a single entry. The away rates can be followed with the reckoning of
    /// SixtyDaysTests: 20 guests make 20 * 50 / 100 * 2 = 20 bowls for a diner left open, and 20 *
    /// 15 / 100 * 2 = 6 for a closed one.
    /// </summary>
    static GameRules Rules { get; } = new()
    {
        CustomerGoodPoint = 1, GoodSignsPerDay = 4, GoodSignPoint = 2, GoodSignPointLevels = 10, SideDishPercent = 100,
        AwayOpenedPercent = 50, AwayClosedPercent = 15, AwayMaxDays = 24, AwayFactor = 2, BrushingPerDay = 1, BrushingExtraPerDay = 3,
        GachaPointPerPull = 1, TenPullsMinRarity = 2, EventSignsPerDay = 3, EventSignSeconds = 20, EventSignPoint = 10, EventSignKoban = 1,
        Rivals = 0, RivalTopPoint = 0, RivalStepPercent = 0, CoinRivalTop = 0, CoinRivalGrowth = 0, CoinRivalStepPercent = 0,
        RivalNames = new Dictionary<string, IReadOnlyList<string>> { ["Ja"] = ["ことり食堂"] },
        WelcomePresent = [new Gift(Gem, 3000), new Gift(SmallShops.Voucher, SmallShops.MostVouchers)], PresentDays = new Dictionary<int, int> { [1] = 3 },
        FriendshipRewards = [new FriendshipReward(1, 1, Vest, 1), new FriendshipReward(1, 2, Gem, 100), new FriendshipReward(1, 3, Gem, 200)],
        PlayerNames = new Dictionary<string, PlayerNames> { ["Ja"] = new(["みかん"], ["店長"]), ["En"] = new(["Sunny"], ["Paws"]) },
    };

    /// <summary>
    /// The version matters only to the shops. Facility 1 needs level 3 for store level 2; its rows
    /// ask 100 and 200 on the way, 300 in all, which the initial 1000 coins cover. Each mission has
    /// two steps: 301 gives 10 gems at score 1 and leads to 302, which gives a lamp at score 2 and
    /// ends the chain. The steps are made for missions 1 to 10, so an eleventh mission needs that
    /// range widened too.
    /// </summary>
    static byte[] Masters(string version) => new SmallRows()
        .Append([Item(Coin, ItemType.Currency), Item(Gem, ItemType.Currency), Item(Lamp, ItemType.Decoration), Item(Kitten, ItemType.Character), Item(Stove, ItemType.Facility), Item(Bar, ItemType.Facility), Item(Vest, ItemType.Costume), Item(BrushingTicket, ItemType.Ticket), Item(105000005, ItemType.Ticket)])
        .Append([new CurrencyMaster { Id = Coin, ItemId = Coin, PossessionLimit = 999_990_000_000_000_000_000_000_000m }, new CurrencyMaster { Id = Gem, ItemId = Gem, PossessionLimit = 9999999 }])
        .Append([new InitCurrencyMaster { Id = 1, CurrencyId = Coin, Value = 1000 }])
        .Append([new InitStoreMaster { Id = 1, Level = 1 }])
        .Append([new InitFacilityMaster { Id = 1, FacilityId = 1, Level = 1 }])
        .Append([new InitPlayableCharacterMaster { Id = 1, PlayableCharacterId = 1, FriendshipLv = 1 }])
        .Append([new InitDecorationMaster { Id = 1, DecorationId = 11, Value = 2 }, new InitDecorationMaster { Id = 2, DecorationId = 12, Value = 1 }])
        .Append([new PlayableCharacterMaster { Id = 1, ItemId = 106010001, DefaultCostumeId = 1, Color = "#ffffff" }, new PlayableCharacterMaster { Id = 2, ItemId = Kitten, DefaultCostumeId = 2, Color = "#ffffff" }])
        .Append([Costume(1, cat: 1), Costume(2, cat: 2), Costume(Vest, cat: 1, effect: 5), Costume(4, cat: 2)])
        .Append([new BrushMaster { Id = 1, ItemId = 104000001 }, new BrushMaster { Id = 2, ItemId = 104000002 }])
        .Append([new InitBrushMaster { Id = 1, BrushId = 1 }])
        .Append([new BrushingPostureMaster { Id = 11, PlayableCharacterId = 1, PostureType = 1, RequiredFriendshipLv = 1, RewardCoefficient = 1 }, new BrushingPostureMaster { Id = 12, PlayableCharacterId = 1, PostureType = 2, RequiredFriendshipLv = 2, RewardCoefficient = 3 }])
        .Append([new TicketMaster { Id = 1, ItemId = BrushingTicket, Type = (int)TicketType.Brushing, PossessionLimit = 999 }, new TicketMaster { Id = 2, ItemId = 105000005, Type = (int)TicketType.Gacha, PossessionLimit = 999 }])
        .Append([new InitTicketMaster { Id = 1, TicketId = 1, Value = 100 }, new InitTicketMaster { Id = 2, TicketId = 2, Value = 1 }])
        .Append([new InitVoiceMaster { Id = 1, VoiceId = 1 }])
        // Two lamps for one place: only the stronger one counts.
        .Append([Decoration(11, Lamp, effect: 10), Decoration(12, 102000012, effect: 1)])
        .Append([new FacilityMaster { Id = 1, ItemId = Stove, LevelLimit = 5 }, new FacilityMaster { Id = 2, ItemId = Bar, LevelLimit = 5 }])
        .Append(Enumerable.Range(1, 5).SelectMany(level => new[] { 1, 2 }.Select(facility => new FacilityLevelMaster { Id = facility * 10 + level, FacilityId = facility, Level = level, NextUpgradeCost = 100 * level, GoodIncreaseCoefficient = 3 * level })))
        .Append([new StoreMaster { Id = 1, Level = 1, MaxVisitorCount = 6, LotteryFrequency = 20 }, new StoreMaster { Id = 2, Level = 2, MaxVisitorCount = 9, LotteryFrequency = 20 }])
        .Append([new StoreUpgradeConditionMaster { Id = 1, Level = 2, FacilityId = 1, FacilityLevel = 3 }])
        .Append([new StoreRewardMaster { Id = 1, Level = 2, ItemId = Gem, ItemCount = 50 }, new StoreRewardMaster { Id = 2, Level = 2, ItemId = Kitten, ItemCount = 1 }, new StoreRewardMaster { Id = 3, Level = 2, ItemId = Bar, ItemCount = 1 }])
        // A pair would find no table, since the only one with two seats belongs to the stall of the first steps.
        .Append([new MainMapTableMaster { Id = 1, FieldId = 2, SeatCount = 1, OpenStoreLevel = 1 }, new MainMapTableMaster { Id = 2, FieldId = 1, SeatCount = 2 }, new MainMapTableMaster { Id = 3, FieldId = 2, SeatCount = 2, OpenStoreLevel = 2 }])
        .Append([new CustomerGroupMaster { Id = 1, Name = "", SeatsNum = 1 }, new CustomerGroupMaster { Id = 2, Name = "", SeatsNum = 2 }, new CustomerGroupMaster { Id = 3, Name = "star", SeatsNum = 1 }])
        .Append([new CustomerSetMaster { Id = 1, CustomerGroupId = 1, CustomerId = 1 }, new CustomerSetMaster { Id = 2, CustomerGroupId = 2, CustomerId = 1 }, new CustomerSetMaster { Id = 3, CustomerGroupId = 2, CustomerId = 1 }, new CustomerSetMaster { Id = 4, CustomerGroupId = 3, CustomerId = 2 }])
        .Append([new CustomerMaster { Id = 1, CustomerType = 1, RigPath = "" }, new CustomerMaster { Id = 2, CustomerType = 2, RigPath = "" }])
        .Append(Enumerable.Range(1, 2).SelectMany(level => new[] { 1, 2, 3 }.Select(group => new StoreCustomerMaster { Id = level * 10 + group, Level = level, CustomerGroupId = group, Weight = 10 })))
        .Append([Dish(1, 300, side: false), Dish(2, 100, side: true), Dish(3, 9000, side: false, level: 2)])
        .Append([new EventMaster { Id = 1, StartAt = Always, EndAt = Never }, new EventMaster { Id = 2, StartAt = Always, EndAt = Always }, new EventMaster { Id = 3 }])
        .Append([
            Mission(1, MissionCategory.Daily, MissionAchieveType.Facility), Mission(2, MissionCategory.Daily, MissionAchieveType.Daily),
            Mission(3, MissionCategory.Weekly, MissionAchieveType.Login), Mission(4, MissionCategory.Cumulative, MissionAchieveType.Noodle),
            Mission(5, MissionCategory.Event, MissionAchieveType.EventGood, eventId: 1), Mission(6, MissionCategory.Event, MissionAchieveType.EventGood, eventId: 2),
            Mission(7, MissionCategory.Cumulative, MissionAchieveType.GetDecoType), Mission(8, MissionCategory.Event, MissionAchieveType.Login, eventId: 1),
            Mission(9, MissionCategory.Cumulative, MissionAchieveType.MiniGameBronze), Mission(10, MissionCategory.Cumulative, MissionAchieveType.MiniGameSilver),
        ])
        .Append(Enumerable.Range(1, 10).SelectMany(mission => new[]
        {
            new MissionContentsMaster { Id = mission * 100 + 1, MissionId = mission, NextContentsId = mission * 100 + 2, ClearScore = 1, RewardItemId = Gem, RewardValue = 10 },
            new MissionContentsMaster { Id = mission * 100 + 2, MissionId = mission, ClearScore = 2, RewardItemId = Lamp, RewardValue = 1 },
        }))
        .Append([new MiniGameMaster { Id = 1, GameType = (int)MiniGameType.Tower }, new MiniGameMaster { Id = 2, GameType = (int)MiniGameType.Tower, EndAt = Always }, new MiniGameMaster { Id = 3, GameType = (int)MiniGameType.Tower, EventId = 1 }])
        .Append([new MiniGameMedalMaster { Id = 11, MiniGameId = 1, MedalType = (int)MedalType.Bronze, Score = 8 }, new MiniGameMedalMaster { Id = 12, MiniGameId = 1, MedalType = (int)MedalType.Silver, Score = 15 }])
        .Append([new OvalCoinMaster { Id = 2, ItemId = 115000002, PossessionLimit = 100 }])
        .Append([new TermsMaster { Id = 1, StartAt = Always }, new TermsMaster { Id = 2, StartAt = "2021/01/01 00:00:00" }, new TermsMaster { Id = 3, StartAt = Never }])
        .Append([new TutorialMovieMaster { Id = 7, MovieType = (int)TutorialMovieType.BeginnerMovie, StartAt = Always, EndAt = Never }])
        .AppendShops(version)
        .AppendGachas(eventEnd: "2026/04/02 00:00:00", pointsEnd: "2026/04/03 12:00:00")
        .Append([new GameSettingMaster { Id = 1, SettingKey = "player_name_max_byte", Value = "16" }, new GameSettingMaster { Id = 2, SettingKey = "friendship_level_max", Value = $"{BestFriends}" }, new GameSettingMaster { Id = 3, SettingKey = "friendship_level_required_point", Value = $"{PointsPerLevel}" }, new GameSettingMaster { Id = 4, SettingKey = "mini_game_climb_tower_max_score", Value = "99" }])
        .Append([new NgWordMaster { Id = 1, LanguageCode = "En", Word = "ass" }])
        .Append([new NgWhiteWordMaster { Id = 1, LanguageCode = "En", Word = "glass" }])
        .Build();

    /// <summary>
    /// Name and description stay blank because only id and type matter here; the tables store the
    /// kind as a number, hence the cast.
    /// </summary>
    static ItemMaster Item(int id, ItemType type) => new() { Id = id, Name = "", Description = "", Type = (int)type };

    /// <summary>
    /// FirstContentsId must meet the ids that Masters gives to the steps: mission 5 starts at 501.
    /// A mission without an event has blank dates. One with an event runs from Always to Never,
    /// even mission 6, whose event 2 is over, so there only the event's own dates can close it.
    /// </summary>
    static MissionMaster Mission(int id, MissionCategory list, MissionAchieveType counts, int eventId = 0) => new()
    {
        Id = id, MissionType = (int)list, AchieveType = (int)counts, EventId = eventId, Description = "", FirstContentsId = id * 100 + 1,
        StartAt = eventId == 0 ? "" : Always, EndAt = eventId == 0 ? "" : Never,
    };

    /// <summary>
    /// All decorations share place 1 and so compete for it. Decoration 11 ranges from 10 to 17 and
    /// decoration 12 from 1 to 8, so the first stays the stronger one at any strength.
    /// </summary>
    static DecorationMaster Decoration(int id, int itemId, int effect) =>
        new() { Id = id, ItemId = itemId, Rarity = 1, PlaceId = 1, EffectMin = effect, EffectMax = effect + 7, BreakLimit = 8 };

    /// <summary>
    /// The id serves as item id too, which is why Vest can name both the costume and the item that
    /// is given. Only the vest has an effect.
    /// </summary>
    static CostumeMaster Costume(int id, int cat, int effect = 0) => new() { Id = id, ItemId = id, PlayableCharacterId = cat, EffectValue = effect };

    /// <summary>
    /// Weight is the same for all, so no dish is favoured. At store level 1 there is one main dish
    /// and one side dish, which makes 300 + 100 = 400 for each guest; the dish for 9000 joins at
    /// level 2 and ends that simple sum.
    /// </summary>
    static MenuMaster Dish(int id, int price, bool side, int level = 1) =>
        new() { Id = id, Name = "", Price = price, IsSide = side, ReleaseStoreLevel = level, Weight = 1, StartAt = Always, EndAt = Never };
}
