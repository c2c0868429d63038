using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TableLocks;
using Hidamari.Game.Restaurant.Service.Tables;

namespace Hidamari.Game.Restaurant.Screen.Facilities;

public readonly record struct FacilityLevelUpContext(int FacilityId, int Level);

/// <summary>Raises a facility on the server, and celebrates when the restaurant rises with it. It goes on when the pop-up that asked for it is gone.</summary>
public sealed class FacilityLevelUp(
    IFacilityRepository repository, IIndicatorController indicator, IndicatorAnimator indicatorAnimator, IMainAreaLockController locks, MainTableFactory tables)
{
    readonly Subject<Unit> onCharacterChanged = new();

    /// <summary>A new cat has joined.</summary>
    public Observable<Unit> OnCharacterChanged => onCharacterChanged;

    /// <param name="onAnswer">As soon as the player's records hold the new level.</param>
    public async Task ExecuteAsync(int facilityId, int level, Action onAnswer)
    {
        var (storeLevel, cats) = (repository.StoreLevel.CurrentValue, repository.UserCharacterCount);
        // The card keeps the old level until the celebration turns it over.
        indicator.SetEnableAutoRefrectUserData(false);
        try
        {
            var rewards = await repository.RequestFacilityLevelUpApiAsync(facilityId, level);
            onAnswer();
            var reached = repository.StoreLevel.CurrentValue;
            if (reached <= storeLevel) return;
            var opened = tables.GetAllMainMapTable().FindAll(table => table.OpenStoreLevel > storeLevel && table.OpenStoreLevel <= reached);
            var celebration = new TaskCompletionSource();
            indicatorAnimator.Play(new(reached, DisableBlur: false, rewards, opened, OnComplete: celebration.SetResult, OnReceiveReword: () =>
            {
                if (repository.UserCharacterCount != cats) onCharacterChanged.OnNext(Unit.Default);
            }));
            await celebration.Task;
            locks.UpdateTableLockState();
        }
        finally { indicator.SetEnableAutoRefrectUserData(true); }
    }
}
