using System.Globalization;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Game.Hud.Header;

namespace Hidamari.Game.Restaurant.Screen.Facilities;

/// <summary>The state of the small pop-up that raises a facility. While the button is held, levels rise here alone; one call then tells the server of all of them.</summary>
/// <param name="isIgnoreUserData">In the first steps the pop-up shows what it is told and calls nobody.</param>
public sealed class FacilityLevelPopupModel(int facilityId, IFacilityRepository repository, FacilityLevelUp levelUp, HeaderModel header, bool isIgnoreUserData) : IDisposable
{
    readonly ReactiveProperty<(string Current, string Next)> level = new();
    readonly ReactiveProperty<bool> isDisableButton = new();
    readonly ReactiveProperty<string> nextLevelCoinLabel = new("");
    readonly Subject<int> onLevelUpped = new();
    Facility facility = repository.CreateFacility(facilityId, 1);
    int sentLevel;

    public int FacilityId => facilityId;
    public string Message { get; } = repository.CreateFacility(facilityId, 1).FacilityName;
    public ReadOnlyReactiveProperty<(string Current, string Next)> Level => level;

    /// <summary>Nothing to raise, or not enough coins. Only opening the pop-up anew takes it back.</summary>
    public ReadOnlyReactiveProperty<bool> IsDisableButton => isDisableButton;
    public ReadOnlyReactiveProperty<string> NextLevelCoinLabel => nextLevelCoinLabel;
    public Observable<int> OnLevelUpped => onLevelUpped;
    public bool CanHoldLevelUpButton => !isIgnoreUserData;

    /// <summary>As the purse shows them.</summary>
    decimal Coin => header.Coin.CurrentValue;

    public void Prepare()
    {
        if (!isIgnoreUserData) Update(repository.GetUserFacility(facilityId), Coin);
    }

    void Update(Facility now, decimal coins)
    {
        facility = now;
        var max = SceneText.Common.Max.ToText();
        var isMax = now.Level >= now.LevelLimit;
        level.Value = (isMax ? max : Text(now.Level), now.Level + 1 >= now.LevelLimit ? max : Text(now.Level + 1));
        nextLevelCoinLabel.Value = isMax ? max : now.NextUpgradeCost.ToStringWithUnit();
        if (isMax || coins < now.NextUpgradeCost) isDisableButton.Value = true;
    }

    public void UpdateTutorial(int level, decimal nextUpgradeCost)
    {
        this.level.Value = (Text(level), Text(level + 1));
        nextLevelCoinLabel.Value = nextUpgradeCost.ToString(CultureInfo.InvariantCulture);
        isDisableButton.Value = false;
    }

    /// <summary>A tap.</summary>
    public Task OnClickLevelUpButtonAsync()
    {
        if (!isIgnoreUserData) return ExecuteLevelUpAsync(facility.Level + 1);
        onLevelUpped.OnNext(facility.Level);
        return Task.CompletedTask;
    }

    /// <summary>One more level while the button is held.</summary>
    public void OnHoldLevelUpButton()
    {
        if (isIgnoreUserData || facility.Level >= facility.LevelLimit || Coin < facility.NextUpgradeCost) return;
        header.SetCoinValue(Math.Max(Coin - facility.NextUpgradeCost, 0));
        Update(repository.CreateFacility(facilityId, facility.Level + 1), Coin);
        onLevelUpped.OnNext(facility.Level);
    }

    /// <summary>The button was let go, or the pop-up closes: what rose here alone goes to the server.</summary>
    public Task OnHoldExitLevelUpButtonAsync() =>
        isIgnoreUserData || facility.Level <= Math.Max(sentLevel, repository.GetUserFacility(facilityId).Level) ? Task.CompletedTask : ExecuteLevelUpAsync(facility.Level);

    async Task ExecuteLevelUpAsync(int level)
    {
        sentLevel = level;
        var isHeld = level == facility.Level;
        try
        {
            await levelUp.ExecuteAsync(facilityId, level, () =>
            {
                Update(repository.GetUserFacility(facilityId), Coin);
                if (!isHeld) onLevelUpped.OnNext(facility.Level);
            });
        }
        // A call that failed has cost nothing.
        finally { header.Refresh(); }
    }

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>A call that is still on its way may tell of its levels afterwards; nobody listens then.</summary>
    public void Dispose() => onLevelUpped.OnCompleted();
}
