using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Ui.Buttons;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Screens.DialogManagement;

/// <summary>
/// Stacks dialogs above a screen. A blocker as large as the screen lies directly below the top one, so that nothing else can be touched.
/// Whatever becomes of a dialog, it leaves the stack by itself, and the screen is free again when none is left.
/// </summary>
public sealed class DialogManager(CanvasGroup touchBlockerGroup, ExpandButton touchBlockerButton, IReadOnlyList<IDialogLayout> layouts) : Component, IDialogManager
{
    static readonly Lazy<IDialogLayout[]> all = new(() => [.. GameParts.Find<IDialogLayout>()]);

    readonly List<DialogBase> instances = [];
    int prepareCount;

    public bool IsOpen => instances.Count > 0;

    /// <summary>None while another one is on its way.</summary>
    public DialogBase? Top => prepareCount == 0 && instances.Count > 0 ? instances[^1] : null;

    /// <param name="layouts">All of the game unless told otherwise.</param>
    public static SceneObject Build(int order, IReadOnlyList<IDialogLayout>? layouts = null)
    {
        CanvasGroup group = new();
        ExpandButton button = new();
        var manager = new DialogManager(group, button, layouts ?? all.Value);
        return new SceneObject("Dialogs", new RectTransform())
        {
            new Canvas { Order = order }, manager, new EnterKey(manager),
            new SceneObject("TouchBlocker", Place.Fill()) { group, new TouchArea(), button },
        };
    }

    protected override void OnWake()
    {
        touchBlockerGroup.SetStatus(isShown: false);
        touchBlockerButton.OnClickAsObservable.Subscribe(_ => OnBackgroundButton()).AddTo(this);
    }

    public async Task<TOutput> ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton = true)
    {
        var kind = input.GetType().DeclaringType ?? throw new InvalidOperationException($"{input.GetType().Name} lies in no dialog.");
        var layout = layouts.FirstOrDefault(layout => layout.Dialog == kind)
            ?? throw new InvalidOperationException("呼び出そうとしたダイアログが見つかりませんでした。TDialog");
        // Below a screen that a restart has taken away it would never open, never close and keep the blur.
        if (!this.Exists()) throw new OperationCanceledException("The screen went before its dialog came.");
        touchBlockerButton.Enabled = enabledTouchBlockerButton;
        var dialog = await CreateInstanceAsync(layout, input);
        object? result;
        try { result = await dialog.RunAsync(); }
        finally { DestroyInstance(dialog); }
        return result is TOutput output ? output : throw new InvalidCastException(
            $"{kind.Name}が返却する型が実際の型と一致していません。受け取り側の型を修正して下さい。 間違った型:{typeof(TOutput).FullName} 受け取るべき型:{result?.GetType().FullName ?? "null"}");
    }

    async Task<DialogBase> CreateInstanceAsync(IDialogLayout layout, object? input)
    {
        prepareCount++;
        DialogBase? dialog = null;
        try
        {
            var root = layout.Build();
            root.Active = false;
            dialog = root.Get<DialogBase>() ?? throw new InvalidOperationException($"{layout.GetType().Name} builds no dialog.");
            root.Place(Object);
            instances.Add(dialog);
            AdjustTouchBlocker();

            dialog.Initialize(input);
            root.Active = true;   // wakes everything now that the services are there
            dialog.Deactivate();
            await dialog.PrepareAsync();
            if (!dialog.Exists()) throw new OperationCanceledException("The screen went while its dialog was being prepared.");
            dialog.Activate();
            return dialog;
        }
        catch (Exception e)
        {
            if (e is not OperationCanceledException) Log.Warning("ダイアログの初期化に失敗しました。 Message:" + e.Message);
            if (dialog != null) DestroyInstance(dialog);
            throw;
        }
        finally { prepareCount--; }
    }

    void DestroyInstance(DialogBase dialog)
    {
        instances.Remove(dialog);
        dialog.Object.Destroy();
        if (this.Exists()) AdjustTouchBlocker();
    }

    void AdjustTouchBlocker()
    {
        if (instances.Count > 0)
        {
            var blocker = touchBlockerGroup.Object;
            blocker.SiblingIndex = 0;
            blocker.SiblingIndex = instances[^1].Object.SiblingIndex - 1;
        }
        touchBlockerGroup.SetStatus(instances.Count > 0);
    }

    public void OnBackgroundButton()
    {
        if (prepareCount <= 0 && instances.Count > 0) instances[^1].OnBackgroundButton();
    }

    /// <summary>True when a dialog heard it. The game's dialogs listen to the key themselves.</summary>
    public bool OnAndroidBackKey()
    {
        if (prepareCount > 0 || instances.Count == 0) return false;
        instances[^1].OnAndroidBackKey();
        return true;
    }
}
