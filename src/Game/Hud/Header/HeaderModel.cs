/*
 * Holds what the header shows, apart from what the player owns. PrepareAsync subscribes to the
 * user data, and each change there passes through ReflectCoin or ReflectGem, which copy it only
 * while the automatic update is on. A screen can switch that off, let coins fly, and switch it on
 * again to catch up. Visibility and alignment are set through Show and Hide and don't depend on
 * the hold.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Users;
using Hidamari.Game.Helps;

namespace Hidamari.Game.Hud.Header;

public interface IHeaderRepository
{
    int GetCoinHelpId();
}

public sealed class HeaderRepository(GameSettingFactory gameSettingFactory) : IHeaderRepository
{
    public int GetCoinHelpId() => gameSettingFactory.GetInt("header_coin_help_id", 0);
}

/// <summary>The purse: follows the player's records, unless a screen holds it still.</summary>
public sealed class HeaderModel(ISceneController sceneController, UserData userData, IHeaderRepository headerRepository) : IHeaderController, IDisposable
{
    readonly ReactiveProperty<decimal> coin = new();
    readonly ReactiveProperty<uint> gem = new();
    readonly ReactiveProperty<HeaderAlignment> alignment = new();
    readonly ReactiveProperty<bool> isVisible = new();
    readonly CompositeDisposable disposable = [];
    /// <summary>
    /// While false, changes in the user data don't reach coin and gem; SetCoinValue still writes.
    /// </summary>
    bool isEnableAutoRefrectUserData = true;

    public ReadOnlyReactiveProperty<decimal> Coin => coin;

    /// <summary>Free and paid ones together.</summary>
    public ReadOnlyReactiveProperty<uint> Gem => gem;
    public ReadOnlyReactiveProperty<HeaderAlignment> Alignment => alignment;
    public ReadOnlyReactiveProperty<bool> IsVisible => isVisible;

    public Task PrepareAsync()
    {
        // Each subscription delivers the current value at once, so the numbers are right from here
        // on. A second call would add a second set of subscriptions.
        userData.Coin.Subscribe(_ => ReflectCoin()).AddTo(disposable);
        userData.FreeGem.Subscribe(_ => ReflectGem()).AddTo(disposable);
        userData.PaidGem.Subscribe(_ => ReflectGem()).AddTo(disposable);
        return Task.CompletedTask;
    }

    void ReflectCoin()
    {
        if (isEnableAutoRefrectUserData) coin.Value = userData.Coin.CurrentValue;
    }

    void ReflectGem()
    {
        // Adds both kinds anew whichever changed: 120 free and 30 paid show as 150.
        if (isEnableAutoRefrectUserData) gem.Value = userData.FreeGem.CurrentValue + userData.PaidGem.CurrentValue;
    }

    public void Show(HeaderAlignment alignment)
    {
        isVisible.Value = true;
        this.alignment.Value = alignment;
    }

    public void Hide() => isVisible.Value = false;

    public void SetEnableAutoRefrectUserData(bool isEnable)
    {
        isEnableAutoRefrectUserData = isEnable;
        // Catches up on what was missed: held at 500 while the record rose to 800, the purse jumps
        // to 800 when enabled. When disabled, this call changes nothing.
        Refresh();
    }

    /// <summary>Back to what the player really has, unless a screen holds the numbers.</summary>
    public void Refresh()
    {
        ReflectCoin();
        ReflectGem();
    }

    /// <summary>Stands until the player's coins change, or longer while the numbers are held.</summary>
    public void SetCoinValue(decimal value) => coin.Value = value;

    /// <summary>
    /// From the main field the help opens with the scene history cleared, from other scenes with it
    /// kept.
    /// </summary>
    public void OnCoinHelpButton() => sceneController.GoNext(
        sceneController.CurrentSceneName == SceneName.MainFieldScene ? SceneHistoryBehaviour.Clear : SceneHistoryBehaviour.Keep,
        new HelpScene.Input(headerRepository.GetCoinHelpId()));

    public void Dispose() => disposable.Dispose();
}
