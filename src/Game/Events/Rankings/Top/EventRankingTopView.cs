/*
 * Fills the ranking screen of one event from its model and keeps it in step with the ranking's
 * state. PrepareAsync lets the model prepare, loads pictures and music, writes what stays as it
 * is, and starts the music last. What depends on the state goes through ShowState, first from
 * there and then from OnUpdate whenever the model's state differs from the one shown.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Rankings.Top;

public sealed class EventRankingTopView : Component, ISceneView
{
    public required Image[] RankingPointIcons { get; init; }
    public required RankingStateSign State { get; init; }
    public required Tag EndDateText { get; init; }
    public required Label RankText { get; init; }
    public required SceneObject RankingJoined { get; init; }

    /// <summary>How to get a rank, while that can still be done.</summary>
    public required Label RankingNotJoined { get; init; }
    public required Label RankingPointText { get; init; }
    public required TodayGoodSigns GoodSigns { get; init; }
    public required Label EventDecorationEffectText { get; init; }

    /// <summary>
    /// Null until the first ShowState, which keeps OnUpdate from touching the model's data before
    /// PrepareAsync has got that far.
    /// </summary>
    RankingState? shownState;
    IAssetManager assetManager = null!;
    ISoundPlayer soundPlayer = null!;

    public EventRankingTopModel Model { get; private set; } = null!;

    void Constructor(EventRankingTopModel model, IAssetManager assetManager, ISoundPlayer soundPlayer) => (Model, this.assetManager, this.soundPlayer) = (model, assetManager, soundPlayer);

    public async Task PrepareAsync()
    {
        // Has to come first: LoadAsync and the texts below read Model.EventRanking.
        await Model.PrepareAsync();
        var music = await LoadAsync();
        var (ranking, banner) = (Model.EventRanking, Model.EventRanking.RankingEventBanner);
        RankText.Text = SceneText.Common.RankingRank.ToText($"<size=140><color=#e0694f>{banner.Rank}</color></size>");
        // A rank of 0 means not ranked: this part is hidden, and ShowState fills RankingNotJoined
        // instead.
        RankingJoined.Active = banner.Rank > 0;
        (RankingPointText.Text, EventDecorationEffectText.Text) = ($"{ranking.TotalRankingPoint}", SceneText.EventDecorationList.EffectFormat.ToText(ranking.EventDecorationInfo.EffectTotalValue));
        GoodSigns.Show(ranking.EventGoodSign);
        ShowState();
        await soundPlayer.PlayBgmAsync(music!);
    }

    protected override void OnUpdate()
    {
        if (shownState != null && shownState != Model.RankingState) ShowState();
    }

    void ShowState()
    {
        var (state, banner) = (Model.RankingState, Model.EventRanking.RankingEventBanner);
        // Goes by the numeric order of RankingState: values up to InProgress show the end date as
        // a limit, later ones as the end of a period that is over.
        var goesOn = state <= RankingState.InProgress;
        shownState = state;
        State.Show(state, isRanked: banner.Rank > 0);
        EndDateText.Text = (goesOn ? SceneText.Common.LimitTimeUntil : SceneText.EventRankingTop.EventPeriodEnd)
            .ToText(banner.EndAt.FormatToLocal(DateTimeFormatType.MonthDayHourMinute));
        // With rank 0 the text tells how to get in while the ranking goes on, and afterwards that
        // the player did not take part. With rank 3, say, it is empty.
        RankingNotJoined.Text = banner.Rank > 0 ? "" : (goesOn ? SceneText.EventRanking.NoPointAnnotation : SceneText.EventRankingTop.RankingNotJoined).ToText();
        // Aggregating leaves the card uncovered, though the ranking no longer goes on by then.
        GoodSigns.Shadow.Active = state is RankingState.RewardsDistributed or RankingState.CompletelyEnd;
    }

    async Task<CueSoundData?> LoadAsync()
    {
        CueSoundData? music = null;
        var shown = Model.EventRanking.RankingEventBanner.Event;
        assetManager.LoadPicture(AssetPath.Event.GetGoodSignIconPath(Model.EventId), sprite => GoodSigns.Icon.Sprite = sprite);
        assetManager.LoadPicture(AssetPath.Event.GetRankingPointIconPath(Model.EventId), sprite => { foreach (var icon in RankingPointIcons) icon.Sprite = sprite; });
        assetManager.LoadBgm(shown.BgmCueSheetName, shown.BgmCueName, sound => music = sound);
        // The callbacks above set the sprites and the music, so the music can be returned only
        // after this wait.
        await assetManager.WaitAsync();
        return music;
    }
}
