/*
 * Keeps the state of one round: the stage, the shuffled pieces and the seconds played, from which
 * count and score are worked out at each reading. Prepare has to come before play, because an
 * empty list of pieces counts as all collected.
 */
using System.Numerics;
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.MiniGames.Puzzle;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Puzzle;

public sealed class PuzzleModel(MiniGameScene.Input input, GameSettingFactory settings)
{
    readonly int maxSeconds = settings.GetInt("mini_game_puzzle_max_seconds", 0), maxScore = settings.GetInt("mini_game_puzzle_max_score", 0);

    public Stage Stage { get; } = ((PuzzleScene.Input)input).Stage;
    public IReadOnlyList<PieceModel> Pieces { get; private set; } = [];
    public double PlaySeconds { get; private set; }
    public int CollectedCount => Pieces.Count(piece => piece.IsCorrected);
    public bool IsCollectAll => CollectedCount == Pieces.Count;
    public int Score => ScoreOf(Stage.TotalPieceCount, Stage.NormaTime, PlaySeconds, maxScore);

    /// <summary>In the order in which they lie ready.</summary>
    public void Prepare(Vector2 board)
    {
        var pieces = PieceModel.Cut(Stage.RowCount, Stage.ColumnCount, board);
        Random.Shared.Shuffle(pieces);
        Pieces = pieces;
    }

    public void Advance(float seconds) => PlaySeconds = Math.Min(PlaySeconds + seconds, maxSeconds);

    /// <summary>Seventy points a piece, more for whoever is quick and less for whoever is slow, but never below forty a piece.</summary>
    public static int ScoreOf(int pieces, int normaTime, double seconds, int maxScore)
    {
        var left = normaTime - seconds;
        // With 20 pieces and a norm of 120 seconds, 100 seconds give 1400 + 20 * 20 / 10 = 1440.
        // At 150 seconds it is 1400 - 30 * 600 / 20 = 500, which the floor lifts to 800. The cap
        // comes last and so wins over the floor.
        var score = 70 * pieces + (left < 0 ? left * 600 / pieces : left * pieces / 10);
        return Math.Min(Math.Max((int)score, 40 * pieces), maxScore);
    }
}
