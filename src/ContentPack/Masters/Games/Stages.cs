using Hidamari.ContentPack.Masters.Economy;
using Hidamari.ContentPack.Masters.Floor;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Games;

/// <summary>How each mini-game plays. Events open the same games again, a little faster.</summary>
static class Stages
{
    public static void Add(MasterRows rows)
    {
        foreach (var game in rows.Of<MiniGameMaster>().ToArray())
            switch ((MiniGameType)game.GameType)
            {
                case MiniGameType.Puzzle: AddPuzzles(rows, game.Id); break;
                case MiniGameType.CatRun: AddRun(rows, game); break;
                case MiniGameType.Tower: AddTower(rows, game); break;
                case MiniGameType.Cooking: AddCooking(rows, game); break;
            }
        AddRoads(rows);
        AddSteamers(rows);
        AddPhases(rows);
    }

    static void AddPuzzles(MasterRows rows, int game)
    {
        // From the easiest to the hardest. The pieces are square, so the height must be a whole number of them.
        (Words Name, int Columns, int Width, int Seconds, string Color)[] stages =
        [
            (("みんなで パシャリ", "Say Cheese"), 3, 900, 90, "#8cc4ba"), (("まんぷくの ひる", "A Full House"), 4, 960, 180, "#f2cf7e"),
            (("よるの ねこたち", "Cats at Night"), 5, 1000, 300, "#b5afdc"),
        ];
        for (var number = 1; number <= stages.Length; number++)
        {
            var (name, columns, width, seconds, color) = stages[number - 1];
            rows.Add(new MiniGamePuzzleStageMaster
            {
                Id = number, MiniGameId = game, Name = rows.Text(name), HorizontalPieceCount = columns, ImagePath = "Images/MiniGame/Puzzle/puzzle_{0}",
                BackgroundImagePath = "Images/MiniGame/Puzzle/table", ImageWidth = width, ImageHeight = 1200, NormaTime = seconds, StartAt = "", EndAt = "",
                Priority = (byte)(stages.Length - number), ColorCode = color,
            });
        }
    }

    /// <summary>One cell of the road is one stride, so the speed is also that of the cat's legs.</summary>
    static void AddRun(MasterRows rows, MiniGameMaster game) => rows.Add(new MiniGameCatrunStageMaster
    {
        Id = game.Id, MiniGameId = game.Id, MinSpeed = game.EventId == 0 ? 1.3f : 1.7f, MaxSpeed = 2.6f, AccelFactor = game.EventId == 0 ? 0.018f : 0.015f, JumpHeight = 3.9f, GravityScale = 26,
        ScoreFactor = 10,
        SpawnSegmentSetId = 1, MinSpawnPlainSegment = 0, MaxSpawnPlainSegment = 2, RunnerRigTemplateId = ItemIds.Costume(1, 1), TilesetId = game.EventId == 0 ? 1 : 2,
    });

    static void AddRoads(MasterRows rows)
    {
        (string Name, bool IsObstacle, float Weight)[] segments =
        [
            ("street_plain", false, 3), ("street_flowers", false, 2), ("street_crates", true, 3), ("street_puddle", true, 3), ("street_barrels", true, 2),
            ("street_cart", true, 1),
        ];
        for (var id = 1; id <= segments.Length; id++)
        {
            var (name, isObstacle, weight) = segments[id - 1];
            rows.Add(new MiniGameCatrunSegmentMaster { Id = id, SegmentName = name, IsObstacle = isObstacle });
            rows.Add(new MiniGameCatrunSpawnSegmentSetMaster { Id = id, SpawnSegmentSetId = 1, SpawnSegmentId = id, SpawnWeight = weight });
        }
    }

    /// <summary>Slow at first, or the first steamer would be there before a newcomer has seen it. By the thirtieth both games are equally fast.</summary>
    static void AddTower(MasterRows rows, MiniGameMaster game) => rows.Add(new MiniGameTowerStageMaster
    {
        Id = game.Id, MiniGameId = game.Id, MaxTimeScale = game.EventId == 0 ? 3 : 2.4f, TimeScaleAccel = game.EventId == 0 ? 0.028f : 0.02f, JumpHeight = 3.2f, GravityScale = 40,
        RigTemplateId = ItemIds.Cat(game.EventId == 0 ? 1 : 6),
        ObstacleMinSpeed = game.EventId == 0 ? 2.3f : 3, ObstacleMaxSpeed = game.EventId == 0 ? 3.6f : 5.4f, SpawnObstacleSetId = 1,
        BackgroundSpritePath = "Images/MiniGame/Tower/background", FloorSpritePath = "Images/MiniGame/Tower/floor", HandSpritePath = "Images/MiniGame/Tower/hand",
    });

    /// <summary>The first one is also the foot of the tower.</summary>
    static void AddSteamers(MasterRows rows)
    {
        foreach (var (id, weight) in new[] { (1, 5), (2, 3), (3, 2) })
            rows.Add(new MiniGameTowerSpawnObstacleSetMaster { Id = id, SpawnObstacleSetId = 1, SpawnWeight = weight, Score = 1,
                SpritePath = $"Images/MiniGame/Tower/steamer_{id}" });
    }

    static void AddCooking(MasterRows rows, MiniGameMaster game) => rows.Add(new MiniGameCookingStageMaster
    {
        Id = game.Id, MiniGameId = game.Id, PhaseSetId = game.EventId == 0 ? 1 : 2, CostumeGroupId = CookingKitchen.Cooks, DecorationGroupId = CookingKitchen.Dressing,
    });

    /// <summary>Played in the order of their ids. Speeds are turns or gauge lengths a second; a tap within the tolerance earns everything.</summary>
    static void AddPhases(MasterRows rows)
    {
        foreach (var (set, haste) in new[] { (1, 1f), (2, 1.3f) })
        {
            Add(PhaseType.Draining, 0.7f, 1.1f, 0.06f);
            Add(PhaseType.Shredding, 0.6f, 0.9f, 0.1f);
            Add(PhaseType.Topping, 0.6f, 0.9f, 0.1f);

            void Add(PhaseType kind, float min, float max, float tolerance) => rows.Add(new MiniGameCookingPhaseSetMaster
            {
                Id = rows.Of<MiniGameCookingPhaseSetMaster>().Count() + 1, PhaseSetId = set, PhaseType = (int)kind, MinSpeed = min * haste, MaxSpeed = max * haste,
                TimingTolerance = tolerance,
                MinScore = 10, MaxScore = 100,
            });
        }
    }
}
