using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Shops;
using Hidamari.Engine.Logging;

namespace Hidamari.Game.Shops.Review;

/// <summary>The store's own question whether the player likes the game.</summary>
public interface IStoreReview
{
    /// <summary>Ends when the player is done with it.</summary>
    Task RequestReview();
}

/// <summary>Programs that come without a store have nobody to ask for a review.</summary>
public sealed class NonSupportPlatformStoreReview : IStoreReview
{
    public Task RequestReview()
    {
        Log.Info("No store, no review.");
        return Task.CompletedTask;
    }
}

/// <summary>Stands in for a store on a desktop that acts as a phone. It can fail, as stores do.</summary>
public sealed class DesktopStoreReview(IDialogManager dialogs) : IStoreReview
{
    public async Task RequestReview()
    {
        var answer = await dialogs.ShowAsync(new CommonButtonDialog.Input(
            SceneText.DesktopReview.Title.ToText(), SceneText.DesktopReview.Body.ToText(), DialogButtonType.Close | DialogButtonType.Positive,
            PositiveButtonName: SceneText.DesktopReview.Done.ToText(), CloseButtonName: SceneText.DesktopReview.Error.ToText()));
        if (answer.Result != DialogButtonType.Positive) throw new InvalidOperationException("The player wants to see what comes of a failure.");
    }
}

/// <summary>Lets the store ask, at each good moment once in the life of the installation.</summary>
public sealed class AppStoreReview(IStoreReview storeReview, StoreReviewLocalSaveData saveData)
{
    /// <summary>A store that fails must not spoil the moment; the next one of its kind asks again.</summary>
    public async Task RequestReviewAsync(DisplayTiming displayTiming)
    {
        if (saveData.GetDisplayHistories().Contains(displayTiming)) return;
        try { await storeReview.RequestReview(); }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Log.Error($"The store could not ask for a review: {e.Message}");
            return;
        }
        saveData.SaveDisplayTiming(displayTiming);
    }
}

sealed class ReviewServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType(PlatformUtility.ActsAsPhone ? typeof(DesktopStoreReview) : typeof(NonSupportPlatformStoreReview)).As<IStoreReview>().SingleInstance();
        builder.RegisterType<AppStoreReview>().SingleInstance();
    }
}
