/*
 * Checks a reported run against its event, the game's opening times and the highest score allowed,
 * all before anything is written. Then it counts the run for missions, has HighScores note the
 * score, and counts the medals that this run newly reached.
 */
using Hidamari.LocalServer.Content;
using Hidamari.LocalServer.Events;
using Hidamari.LocalServer.Missions;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.MiniGames;

/// <summary>Takes the result of a finished run.</summary>
static class MiniGameRun
{
    public static ApiResponseBase Answer(Call call, int eventId)
    {
        var run = call.Read<MiniGameResultRequest>();
        var game = call.Masters.MiniGameMasterTable.FindById(run.MiniGameId);
        // An unknown game gives null here, which differs from any event id, so it is refused as
        // well and game is not null below.
        if (game?.EventId != eventId) throw new BadRequest("there is no such game here");
        // Who began before a festival's end may finish after it.
        var time = EventRun.Find(call.Masters, eventId) is { } festival && festival.StateAt(call.Now) == RankingState.Aggregating ? festival.EndAt - 1 : call.Now;
        if (!JapanTime.IsWithin(game.StartAt, game.EndAt, time)) throw new Refusal(StatusCode.MINI_GAME_NOT_OPEN);
        if (run.Score < 0 || run.Score > call.Masters.Setting(MostOf((MiniGameType)game.GameType))) throw new BadRequest("nobody can reach this score");
        var book = new MissionBook(call);
        book.Count(MissionAchieveType.MiniGame, 1, eventId);
        // Note returns the week's best from before this run, which the medals need. With medals at
        // 100, 200 and 300, an old best of 150 and a score of 300, the last two count and the
        // first doesn't count again.
        var best = new HighScores(call).Note(game.Id, run.Score);
        foreach (var medal in call.Masters.MiniGameMedalMasterTable.FindByMiniGameId(game.Id))
            if (best < medal.Score && medal.Score <= run.Score) book.Count(MissionOf((MedalType)medal.MedalType), 1, eventId);
        return new ApiResponseBase();
    }

    static MissionAchieveType MissionOf(MedalType medal) => medal switch
    {
        MedalType.Gold => MissionAchieveType.MiniGameGold,
        MedalType.Silver => MissionAchieveType.MiniGameSilver,
        _ => MissionAchieveType.MiniGameBronze,
    };

    static string MostOf(MiniGameType type) => type switch
    {
        MiniGameType.Puzzle => "mini_game_puzzle_max_score",
        MiniGameType.CatRun => "mini_game_catrun_max_score",
        MiniGameType.Tower => "mini_game_climb_tower_max_score",
        _ => "mini_game_cooking_max_score",
    };
}
