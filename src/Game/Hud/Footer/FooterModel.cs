/*
 * Holds what the bar shows and decides what a press does. A press goes through two steps:
 * PrepareOnValueChange asks the current screen and rules out a way to the screen one is on, then
 * OnValueChange either changes the screen or sets the characters' panel. Badges follow the
 * repository from PrepareAsync on until Dispose. The view reads the state through read-only
 * properties, and screens have their say through the two callbacks.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Hud.Panel;

namespace Hidamari.Game.Hud.Footer;

/// <summary>The bar's state and everything that its buttons do.</summary>
public sealed partial class FooterModel(ISceneController sceneController, IDialogManager dialogManager, IFooterRepository repository, ILoader loader) : IFooterController, IDisposable
{
    readonly Subject<int> onSelectFollowCharacter = new();
    readonly Subject<FooterButtonType> onShow = new();
    readonly ReactiveProperty<bool> isVisible = new(), isVisibleCharacterPanel = new(), isGachaBadge = new(), isMissionBadge = new(), isMenuBadge = new();
    readonly CompositeDisposable disposable = [];
    /// <summary>
    /// The current screen's veto: false stops the press. Without a callback each press is allowed.
    /// </summary>
    Func<FooterButtonType, Task<bool>>? preTransitionCallBack;
    /// <summary>
    /// Gets the name of the target scene and returns the data to take there.
    /// </summary>
    Func<string, object?>? transitionCallBack;

    public Observable<int> OnSelectFollowCharacter => onSelectFollowCharacter;
    public ReadOnlyReactiveProperty<bool> IsVisible => isVisible;
    public ReadOnlyReactiveProperty<bool> IsVisibleCharacterPanel => isVisibleCharacterPanel;
    public ReadOnlyReactiveProperty<bool> IsGachaBadge => isGachaBadge;
    public ReadOnlyReactiveProperty<bool> IsMissionBadge => isMissionBadge;
    public ReadOnlyReactiveProperty<bool> IsMenuBadge => isMenuBadge;

    /// <summary>The active button, each time that the bar is shown.</summary>
    public Observable<FooterButtonType> OnShow => onShow;

    public CharacterInfoPanelModel CharacterInfoPanelModel { get; } = new();

    /// <summary>
    /// Connects badges and panel; until then both stay silent. Calling it twice would double every
    /// subscription, and one press on a panel button would then start two changes of screen.
    /// </summary>
    public Task PrepareAsync()
    {
        repository.GachaBadgeCount.Subscribe(count => isGachaBadge.Value = count > 0).AddTo(disposable);
        repository.MissionBadgeCount.Subscribe(count => isMissionBadge.Value = count > 0).AddTo(disposable);
        // The menu's badge has three causes, so the values are ignored here and UpdateMenuBadge
        // reads the whole state again.
        repository.NoticeIds.Subscribe(_ => UpdateMenuBadge()).AddTo(disposable);
        repository.IsReceivePresent.Subscribe(_ => UpdateMenuBadge()).AddTo(disposable);
        repository.OnRead.Subscribe(_ => UpdateMenuBadge()).AddTo(disposable);

        // The panel's model ends together with the bar's subscriptions.
        CharacterInfoPanelModel.AddTo(disposable);
        CharacterInfoPanelModel.CharacterFollowButtonAsObservable.Subscribe(OnClickCharacterFollow).AddTo(disposable);
        CharacterInfoPanelModel.CharacterInfoButtonAsObservable.Subscribe(item => GoCharacterInfoScene(item).Forget()).AddTo(disposable);
        CharacterInfoPanelModel.VoiceListButtonAsObservable.Subscribe(item => GoVoiceListScene(item).Forget()).AddTo(disposable);
        CharacterInfoPanelModel.CostumeButtonAsObservable.Subscribe(cat => GoCostumeTopScene(cat).Forget()).AddTo(disposable);
        CharacterInfoPanelModel.BrushButtonAsObservable.Subscribe(item => OnClickCharacterBrushButton(item).Forget()).AddTo(disposable);
        return Task.CompletedTask;
    }

    /// <summary>
    /// One waiting present is enough, and so is one notice badge. Reading the notices therefore
    /// does not clear the badge while a present is there.
    /// </summary>
    void UpdateMenuBadge() => isMenuBadge.Value = repository.IsReceivePresent.CurrentValue || repository.IsShowNoticeBadge();

    /// <summary>
    /// Closes the panel even if it was open, so a screen that wants it open calls
    /// ShowCharacterInfoPanelAsync afterwards. The active button is not stored: who subscribes to
    /// OnShow later hears of the next call.
    /// </summary>
    public void Show(FooterButtonType activeButton)
    {
        isVisible.Value = true;
        onShow.OnNext(activeButton);
        isVisibleCharacterPanel.Value = false;
    }

    public void Hide() => isVisible.Value = false;

    /// <summary>
    /// There is room for one callback, so a later screen replaces an earlier one's. It stays until
    /// ClearCallBack, also across a change of screen.
    /// </summary>
    public void SetButtonCallBack(Func<FooterButtonType, Task<bool>> callBack) => preTransitionCallBack = callBack;
    public void SetTransitionCallBack(Func<string, object?> callBack) => transitionCallBack = callBack;
    public void ClearCallBack() => (preTransitionCallBack, transitionCallBack) = (null, null);

    /// <summary>Whether a press of the button may do its work. The screen is asked first, also for its own button.</summary>
    public async Task<bool> PrepareOnValueChange(FooterButtonType button) =>
        (preTransitionCallBack == null || await preTransitionCallBack(button))
        && (button == FooterButtonType.Close || TargetOf(button) is not { } target || sceneController.CurrentSceneName != target);

    /// <summary>What a press does once it is allowed.</summary>
    /// <param name="isOn">Only for the character button: whether its panel is to be open.</param>
    public Task OnValueChange(FooterButtonType button, bool isOn = false)
    {
        // Every button with a target ends here and ignores isOn. Mission, for example, goes to
        // SceneName.Mission with whatever the transition callback returns for that name, or null
        // without a callback.
        if (TargetOf(button) is { } target) return NextScene(target, transitionCallBack?.Invoke(target));
        isVisibleCharacterPanel.Value = isOn;
        return Task.CompletedTask;
    }

    /// <summary>
    /// Null means that the button has no screen of its own, which holds for Character. A new button
    /// type without a case here would open and close the characters' panel.
    /// </summary>
    static string? TargetOf(FooterButtonType button) => button switch
    {
        FooterButtonType.Deco => SceneName.DecoEdit,
        FooterButtonType.Gacha => SceneName.GachaSelect,
        FooterButtonType.Mission => SceneName.Mission,
        FooterButtonType.Menu => SceneName.Menu,
        FooterButtonType.Close => SceneName.MainFieldScene,
        _ => null,
    };

    /// <summary>
    /// Takes the scene from the input and passes the input itself as data, so the transition
    /// callback is not asked.
    /// </summary>
    Task NextScene(ISceneInput input) => NextScene(input.Scene, input);

    /// <summary>The one way by which the footer changes the screen.</summary>
    Task NextScene(string sceneName, object? data)
    {
        // Closed before the change begins, so the panel is not open when the bar is next seen.
        // Each way from the footer also passes Clear for the screen history.
        isVisibleCharacterPanel.Value = false;
        return sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, sceneName, data);
    }

    public List<CharacterInfoPanelItemData> GetCharacterInfoPanelItemList() => repository.GetCharacterInfoPanelItemList();

    /// <summary>Opens the characters' panel for a screen that asks for it.</summary>
    public async Task ShowCharacterInfoPanelAsync()
    {
        // Asks the current screen just as a press would, and does nothing if it refuses.
        if (!await PrepareOnValueChange(FooterButtonType.Character)) return;
        await OnValueChange(FooterButtonType.Character, isOn: true);
        // Tells the view which button is active now that the panel is open. Show would not do
        // here, as its last step closes the panel again.
        onShow.OnNext(FooterButtonType.Character);
    }

    public void Dispose() => disposable.Dispose();
}
