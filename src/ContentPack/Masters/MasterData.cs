/*
 * Builds the whole master database for one day and one language. A single MasterRows passes
 * through the sections below, each adding its tables, then DatabaseBuilder turns them into bytes,
 * which Build opens as a MemoryDatabase. The order of the calls matters, as some sections read
 * rows that are already there.
 */
using Hidamari.Client.Assets;
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.ContentPack.Masters.Floor;
using Hidamari.ContentPack.Masters.Games;
using Hidamari.ContentPack.Masters.Restaurant;
using Hidamari.ContentPack.Masters.Screens;
using Hidamari.ContentPack.Masters.Texts;
using Hidamari.Masters;
using Hidamari.Masters.Rules;

namespace Hidamari.ContentPack.Masters;

/// <summary>The master data as the game and its server read it. Event dates lie around the given day; the same day gives the same bytes.</summary>
public static class MasterData
{
    /// <summary>What the game server needs beside the rows.</summary>
    public static GameRules Rules => Balance.Rules;

    public static MemoryDatabase Build(DateOnly today, AssetLanguage language = AssetLanguage.Ja) => new(BuildFile(today, language));

    public static byte[] BuildFile(DateOnly today, AssetLanguage language = AssetLanguage.Ja)
    {
        var rows = new MasterRows(language, new EventCalendar(today));
        Possessions.Add(rows);
        Possessions.AddFirstPurse(rows);
        Possessions.AddClubs(rows);
        Cats.Add(rows);
        Comics.Add(rows);
        Dishes.Add(rows);
        Facilities.Add(rows);
        StoreLevels.Add(rows);
        Guests.Add(rows);
        Decorations.Add(rows);
        GachaGroups.Add(rows);
        Missions.Add(rows);
        Presents.Add(rows);
        ExchangeShops.Add(rows);
        MiniGames.Add(rows);
        Festivals.Add(rows);
        FloorRows.Add(rows);
        Characters.Add(rows);
        // Reads the brushing postures and the brushes back from the rows, so both must have been
        // added by now. A table without rows reads as empty, so a wrong order would drop
        // backgrounds and hardness types without an error.
        BrushingRows.Add(rows);
        NightLife.Add(rows);
        OpeningVoices.Add(rows);
        GameSettings.Add(rows);
        // Picks a stage for each MiniGameMaster row present at this moment; a game added later
        // would have none.
        Stages.Add(rows);
        Tutorial.Add(rows);
        Help.Add(rows);
        Notices.Add(rows);
        SecretWords.Add(rows);
        FixedTexts.Add(rows);
        return new DatabaseBuilder().AppendAll(rows).Build();
    }
}
