/*
 * Answers the view's questions about a finished draw and carries out what follows it, reading all
 * facts from the scene's input and keeping no state of its own.
 */
using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Domain.Shops;
using Hidamari.Game.Gachas.Drawing;
using Hidamari.Game.Gachas.Select;
using Hidamari.Game.Shops.Review;

namespace Hidamari.Game.Gachas.Result;

public sealed class GachaResultModel(GachaResultScene.Input input, GachaDrawing drawing, ISceneController scenes, FirstDrawGuide guide, AppStoreReview review)
{
    public GachaResultInfo Result => input.GachaResultInfo;

    /// <summary>Whether the player can also pay is asked by the dialog.</summary>
    public bool CanPullAgain => Ways.Any(way => way.HasRemainingPulls);

    /// <summary>
    /// Only a count of exactly 1 takes the single ways; any other count takes those for ten. With
    /// no ways at all, CanPullAgain is false.
    /// </summary>
    public PullInfo[] Ways => Result.ExecutePullCount == 1 ? Result.ExecuteGachaInfo.PullOnceInfos : Result.ExecuteGachaInfo.PullTenTimesInfos;

    /// <summary>When everything lies on the table.</summary>
    public async Task OnFinishResultAsync(bool hasThreeStars, CancellationToken token)
    {
        // Awaited first, so that the request for a review does not come up over the guide's
        // dialogs.
        await guide.ShowIfNeededAsync(token);
        if (hasThreeStars && Result.ExecuteGachaInfo.GachaType != GachaType.Coin) await review.RequestReviewAsync(DisplayTiming.GetRareWithGachaResult);
    }

    public Task PullAgainAsync() => drawing.DrawAsync(Result.ExecuteGachaInfo, Result.ExecutePullCount);

    /// <summary>
    /// Clearing the history keeps this result from being returned to.
    /// </summary>
    public Task GoToListAsync() => scenes.GoNextAsync(SceneHistoryBehaviour.Clear, new GachaSelectScene.Input());
}
