/*
 * Turns two sources of events into what the waiting player sees. Initialize subscribes to the
 * model, whose values switch the roots, the tips, the touch cover and the connecting indicator.
 * The IDownloadProgressReceiver calls drive the download bar and need no model. OnUpdate polls for
 * what sends no event here: whether a dialog is open and whether the bar is seen. OnWake has to
 * run before Initialize, because it picks the indicator that progress and type changes then work
 * on.
 */
using Hidamari.Client.Assets.Sevrane.Downloads;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.Collections;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Client.Screens.BackKey;
using Hidamari.Client.Screens.DialogManagement;

namespace Hidamari.Client.Screens.Loading;

/// <summary>Shows the loader's state, and downloads on their own, since those may run before there is any state to show.</summary>
public sealed class LoaderView : Component, ISharedComponent, IDownloadProgressReceiver
{
    public required TouchArea RaycastBlocker { get; init; }
    public required SceneObject TipsRoot { get; init; }

    /// <summary>One below the root of the tips, one on the cover of a download.</summary>
    public required TipCard[] Tips { get; init; }
    public required SceneObject LoadingRoot { get; init; }
    public required SceneObject ConnectingRoot { get; init; }
    public required ConnectingIndicator[] Indicators { get; init; }
    public required LoaderBottomAnimator Bottom { get; init; }
    public required CanvasGroup SmallSign { get; init; }
    public required DownloadBar DownloadBar { get; init; }

    AndroidBackKeyController backKey = null!;
    BuiltinSettings texts = null!;
    GlobalSettings settings = null!;
    ISoundPlayer soundPlayer = null!;
    CueSoundData? purring;
    /// <summary>
    /// Null until Initialize has run, and after it if the scene holds no DialogManager; OnUpdate
    /// then skips the questions.
    /// </summary>
    DialogManager? questions;
    ConnectingIndicator current = null!;
    /// <summary>
    /// The type last put into effect. It changes only after the old sign has sunk, so during that
    /// wait it still names the old type.
    /// </summary>
    ConnectingType connectingType;
    /// <summary>
    /// Number of the latest request to change the type; an older request sees by it that it was
    /// overtaken.
    /// </summary>
    int changes;
    bool isQuestionOpen;

    void Constructor(AndroidBackKeyController androidBackKeyController, BuiltinSettings builtinSettings, GlobalSettings globalSettings, ISoundPlayer soundPlayer) =>
        (backKey, texts, settings, this.soundPlayer) = (androidBackKeyController, builtinSettings, globalSettings, soundPlayer);

    protected override void OnWake()
    {
        RaycastBlocker.TakesTouches = false;
        foreach (var indicator in Indicators) indicator.Reset();
        // Gives progress and the first Reset a target before any type is chosen, so Indicators
        // must not be empty.
        current = Indicators[0];
        LoadingRoot.Active = TipsRoot.Active = false;
        foreach (var tip in Tips) tip.Show(null);
    }

    public void Initialize(ILoaderModel model)
    {
        questions = Object.Scene!.Find<DialogManager>(includeInactive: true);
        model.LoadingTip.Subscribe(ShowTip).AddTo(this);
        model.IsVisible.Subscribe(Cover).AddTo(this);
        model.LoadType.Subscribe(type =>
        {
            LoadingRoot.Active = type == LoadType.Loading;
            ConnectingRoot.Active = type == LoadType.Connecting;
        }).AddTo(this);
        model.ConnectingType.Subscribe(type => ChangeConnectingTypeAsync(type).Forget()).AddTo(this);
        model.IsTipVisible.Subscribe(visible => TipsRoot.Active = visible).AddTo(this);
        model.DownloadProgress.Subscribe(progress => current.SetProgress(progress)).AddTo(this);
    }

    void ShowTip(LoadingTip? tip)
    {
        // Both places get the same tip. IsTipVisible switches only TipsRoot, so the card on the
        // download's cover does not depend on it.
        foreach (var card in Tips) card.Show(tip);
    }

    /// <summary>While a question is open, the game waits for the player and not for the server.</summary>
    protected override void OnUpdate()
    {
        if (questions is { } manager && manager.IsOpen != isQuestionOpen)
        {
            isQuestionOpen = manager.IsOpen;
            SmallSign.Alpha = isQuestionOpen ? 0 : 1;
            ListenToBackKey();
        }
        // Reads as (purring != null) != IsSeen, so Purr runs only when sound and bar disagree. Bar
        // seen and no voice starts one; on the next frame both are true and nothing happens; once
        // the bar is hidden the voice stops. It stands outside the check above because downloads
        // may run before Initialize.
        if (purring != null != DownloadBar.IsSeen) Purr();
    }

    /// <summary>One of the cats keeps the player company while a download lasts.</summary>
    void Purr()
    {
        if (purring != null) soundPlayer.Stop(purring);
        purring = purring == null ? Voice.Loading.GetBuiltinLoadingVoice(Voice.Title.BuiltinCharacterIds.PickOne()) : null;
        if (purring != null) soundPlayer.Play(purring);
    }

    void Cover(bool visible)
    {
        RaycastBlocker.TakesTouches = visible;
        ListenToBackKey();
    }

    /// <summary>Questions lie above the cover, so the key can mean them, as a touch can.</summary>
    void ListenToBackKey()
    {
        // The key is off only while the cover takes touches and no question is open. Both
        // conditions change separately, so Cover and OnUpdate each call this after their change.
        if (RaycastBlocker.TakesTouches && !isQuestionOpen) backKey.Disable();
        else backKey.Enable();
    }

    async Task ChangeConnectingTypeAsync(ConnectingType type)
    {
        // Taken before the wait, so the newest call wins. Example: Small is shown, None arrives as
        // request 2 and waits for PlayOut, then Small arrives as request 3. As connectingType is
        // still Small, request 3 does not wait and plays the sign in again; request 2 wakes, finds
        // 2 != 3 and leaves.
        var mine = ++changes;
        if (type != connectingType && current.Type == ConnectingType.Small) await Bottom.PlayOut();
        if (mine != changes) return;   // asked for something else while it sank
        current.Reset();
        connectingType = type;
        // With None, current stays on the indicator just reset, so progress still has a target.
        if (type == ConnectingType.None) return;
        current = Array.Find(Indicators, indicator => indicator.Type == type) ?? throw new ArgumentOutOfRangeException(nameof(type), type, null);
        current.SetActive(true);
        if (type == ConnectingType.Small) Bottom.PlayIn();
    }

    void IDownloadProgressReceiver.OnStart(DownloadMethod method, DownloadProgressData data)
    {
        DownloadBar.Caption.Text = texts.GetBuiltinText(settings.AssetSettings.Language).DownloadingCaption;
        // For other methods the bar first shows with OnProgress, which does not ask for the
        // method.
        if (method is DownloadMethod.Wait or DownloadMethod.DownloadCatalogItems) DownloadBar.Show(0, data);
    }

    void IDownloadProgressReceiver.OnProgress(DownloadProgressData data) => DownloadBar.Show(data.Progress, data);
    void IDownloadProgressReceiver.OnComplete(DownloadProgressData data) => DownloadBar.Complete(data);
    void IDownloadProgressReceiver.OnError() { }
    void IDownloadProgressReceiver.OnCancel() => DownloadBar.Hide();
}
