using Hidamari.Client.Presentation;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Client.Screens.BackKey;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Client.Ui.Kit;

namespace Hidamari.Client.Screens.Base;

/// <summary>
/// The root of a screen, on one object with the screen's scope. Overrides await the base step first, then their view:
/// preparation loads everything while the old screen is still shown, the start follows once this one is current.
/// </summary>
public abstract class SceneBase : Component, IScene, IAndroidBackKeyEventListener
{
    AndroidBackKeyController backKey = null!;
    ITapEffectController? tapEffect;
    IHeaderController? header;
    IFooterController? footer;
    ITimeCycleObserver? timeCycle;
    ISceneController? ways;
    ISoundPlayer? soundPlayer;
    BackArrow? arrow;

    public SceneOption Option { get; init; } = new();

    /// <summary>The shared parts are none only while a tool shows a screen without them.</summary>
    void Constructor(
        AndroidBackKeyController androidBackKeyController, IHeaderController? headerController = null, IFooterController? footerController = null,
        ITapEffectController? tapEffectController = null, ITimeCycleObserver? timeCycleObserver = null,
        ISceneController? sceneController = null, ISoundPlayer? soundPlayer = null)
    {
        (backKey, header, footer) = (androidBackKeyController, headerController, footerController);
        (tapEffect, timeCycle) = (tapEffectController, timeCycleObserver);
        (ways, this.soundPlayer) = (sceneController, soundPlayer);
    }

    public virtual void ActivateBySceneTester() => Object.Active = true;
    public virtual void DeactivateBySceneTester() => Object.Active = false;
    public virtual void Activate() => Object.Active = true;
    public virtual void Deactivate() => Object.Active = false;

    public virtual void Initialize(object? data)
    {
        Object.Get<LifetimeScopeBase>()!.BuildWithData(data);
        arrow = Object.Scene!.Find<BackArrow>(includeInactive: true);
        arrow?.OnClickAsObservable.Subscribe(_ => OnClickAndroidBackKeyAsync().Forget()).AddTo(this);
    }

    public virtual Task PrepareFromPreviousAsync()
    {
        footer?.ClearCallBack();
        return Task.CompletedTask;
    }

    public virtual Task FadeOutAsync(string nextSceneName) => Task.CompletedTask;

    public virtual Task FromPreviousAsync()
    {
        SetSceneOption();
        backKey.AddListener(this);
        return Task.CompletedTask;
    }

    public virtual Task PrepareFromNextAsync() => Task.CompletedTask;

    public virtual Task FromNextAsync()
    {
        footer?.ClearCallBack();
        SetSceneOption();
        return Task.CompletedTask;
    }

    /// <summary>The key sounds like the arrow for which it stands, also where it leaves a screen that shows none.</summary>
    Task IAndroidBackKeyEventListener.OnClickAndroidBackKey()
    {
        if (arrow?.Object.Reach() != null)
        {
            arrow.PlaySe();
            return OnClickAndroidBackKeyAsync();
        }
        var (from, wasMoving) = (ways?.CurrentSceneName, ways?.IsMoving);
        var reaction = OnClickAndroidBackKeyAsync();
        if (wasMoving == false && (ways!.IsMoving || ways.CurrentSceneName != from)) soundPlayer?.Play(Se.Common.BuiltinCancelButton);
        return reaction;
    }

    /// <summary>What the back key does while nothing lies above the screen.</summary>
    protected virtual void OnBackKey() { }

    /// <summary>For a way back that takes its time: until it is done, the key does nothing else.</summary>
    protected virtual Task OnClickAndroidBackKeyAsync()
    {
        OnBackKey();
        return Task.CompletedTask;
    }

    protected override void OnDestroy() => backKey?.RemoveListener(this);

    void SetSceneOption()
    {
        header?.SetEnableAutoRefrectUserData(true);
        if (Option.IsShowHeader) header?.Show(Option.HeaderAlignment);
        else header?.Hide();
        if (Option.IsShowFooter) footer?.Show(Option.FooterButtonType);
        else footer?.Hide();
        tapEffect?.SetEnable(Option.EnableTapEffect);
        if (timeCycle != null) timeCycle.EnableObserve = Option.EnableTimeCycleObserve;
    }
}

/// <summary>The root of a screen that one view fills.</summary>
public abstract class SceneBase<TView> : SceneBase where TView : class, ISceneView
{
    protected TView View { get; private set; } = null!;

    void Constructor(TView view) => View = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await View.PrepareAsync();
    }
}
