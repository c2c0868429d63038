using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Gachas.Performance;
using Hidamari.Game.Shops.Adverts;

namespace Hidamari.Game.Gachas.Drawing;

/// <summary>From the press of a draw button to the film: finds what pays, asks the player, draws. Both screens that offer draws use it.</summary>
public sealed class GachaDrawing(
    GachaRepository repository, UserData userData, IDialogManager dialogs, ISceneController scenes, ILoader loader, IAdvertisingRepository adverts)
{
    /// <summary>Ends when the player has decided against it, or with the move to the film.</summary>
    public async Task DrawAsync(Gacha gacha, int pullCount)
    {
        if (DrawPrice.WayOf(pullCount == 1 ? gacha.PullOnceInfos : gacha.PullTenTimesInfos) is not { } way) return;
        if (way is { ConsumeType: GachaConsumeType.PaidGem, HasRemainingPulls: false })
        {
            await dialogs.TellAsync(SceneText.GachaDialog.ConsumeConfirmDialogTitle, SceneText.GachaDialog.PaidGemPullLimitMessage);
            return;
        }
        var answer = await dialogs.ShowAsync(Ask(gacha, way));
        switch (answer.Choice)
        {
            case GachaSelectResult.PullNormally: await ExecuteAsync(gacha, way, pullCount); break;
            case GachaSelectResult.PullSubscription: await ExecuteAsync(gacha, First(gacha.PullOnceInfos, GachaConsumeType.Subscription)!, pullCount); break;
            case GachaSelectResult.PullAdvertisementSkip: await ExecuteForAdvertAsync(gacha, First(gacha.PullOnceInfos, GachaConsumeType.Ad)!, pullCount); break;
        }
    }

    static PullInfo? First(PullInfo[] ways, GachaConsumeType type) => Array.Find(ways, way => way.ConsumeType == type);

    GachaDrawDialog.Input Ask(Gacha gacha, PullInfo way) => gacha.GachaType == GachaType.Coin ? DrawQuestions.ForCoins(way)
        : way.ConsumeType == GachaConsumeType.Ticket ? DrawQuestions.ForTickets(gacha, way)
        : DrawQuestions.ForGems(gacha, way, (int)userData.FreeGem.CurrentValue, (int)userData.PaidGem.CurrentValue);

    async Task ExecuteForAdvertAsync(Gacha gacha, PullInfo way, int pullCount)
    {
        using (loader.ShowConnection()) await adverts.AdvertisingView(AdvertisingConstant.ADVERTISING_TYPE_GACHA, way.GachaId);
        await ExecuteAsync(gacha, way, pullCount);
    }

    async Task ExecuteAsync(Gacha gacha, PullInfo way, int pullCount)
    {
        GachaResultInfo result;
        using (loader.ShowConnection()) result = await repository.ExecuteGachaAsync(gacha, way.GachaId, pullCount);
        await scenes.GoNextAsync(SceneHistoryBehaviour.Clear, new GachaPerformanceScene.Input { GachaResultInfo = result });
    }
}
