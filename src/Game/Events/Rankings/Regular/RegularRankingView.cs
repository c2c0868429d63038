/*
 * Shows the overall ranking and the day it was fetched: the model is loaded first, then pending
 * assets are awaited, and last the label and the board are filled.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Events.Rankings.Rows;

namespace Hidamari.Game.Events.Rankings.Regular;

public sealed class RegularRankingView : Component, ISceneView
{
    public required RankingBoard Board { get; init; }
    public required Label RankDateText { get; init; }

    IAssetManager assetManager = null!;

    public RegularRankingModel Model { get; private set; } = null!;

    void Constructor(RegularRankingModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await Model.PrepareAsync();
        await assetManager.WaitAsync();
        RankDateText.Text = $"{Model.CurrentTime.FormatToLocal(DateTimeFormatType.YearMonthDay)} {SceneText.RegularRanking.RankDateUnit.ToText()}";
        // The coin is looked up directly, with no load callback, as it is the same for every row.
        Board.Show(Model.Ranking, World.Content.Sprite(Sprites.Coin), SceneText.RegularRanking.YourRankEmpty);
    }
}
