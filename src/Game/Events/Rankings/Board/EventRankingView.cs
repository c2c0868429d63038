/*
 * Fills the ranking screen once its data is there: the model's ranking is awaited first, then the
 * picture of the event's points, and only then are the titles switched and the board shown.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Game.Events.Rankings.Rows;

namespace Hidamari.Game.Events.Rankings.Board;

public sealed class EventRankingView : Component, ISceneView
{
    public required RankingBoard Board { get; init; }

    /// <summary>Name of the screen while the event goes on, and afterwards.</summary>
    public required Tag TitleDefault { get; init; }
    public required Tag TitleHistory { get; init; }

    /// <summary>That ranks still change.</summary>
    public required SceneObject UpdateNotice { get; init; }

    IAssetManager assetManager = null!;

    public EventRankingModel Model { get; private set; } = null!;

    void Constructor(EventRankingModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await Model.PrepareAsync();
        Sprite? points = null;
        assetManager.LoadPicture(AssetPath.Event.GetRankingPointIconPath(Model.EventId), sprite => points = sprite);
        // Board.Show copies points into every row, so a sprite that arrived after that call would
        // not be seen. The wait therefore has to stand between the load and the board.
        await assetManager.WaitAsync();
        (TitleDefault.Object.Active, UpdateNotice.Active, TitleHistory.Object.Active) = (!Model.IsHistory, !Model.IsHistory, Model.IsHistory);
        Board.Show(Model.Ranking, points, Model.IsHistory ? SceneText.EventRanking.NotJoined : SceneText.EventRanking.NoPoint);
    }
}
