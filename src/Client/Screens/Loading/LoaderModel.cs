/*
 * Keeps the state of the waiting cover and publishes it to the view. Callers use ILoader and
 * receive a handle for each Show; the model counts open handles, and disposing the last one clears
 * the signs and lifts the cover. Which sign is shown is separate from that count: a plain Show
 * leaves it alone, and a Show with a type replaces it. Prepare supplies the tips, which then
 * advance by one whenever the cover goes.
 */
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Screens.Loading;

/// <summary>Which indicator is shown.</summary>
public enum LoadType { None, Loading, Connecting }

public enum ConnectingType { None, Small, Medium, Large }

/// <param name="Tag">The kind of tip, above the headline.</param>
/// <param name="Picture">Comes with the program, since tips are read while the content is still on its way.</param>
public sealed record LoadingTip(string Tag, string Header, string Body, Sprite? Picture);

/// <summary>What the view follows.</summary>
public interface ILoaderModel
{
    ReadOnlyReactiveProperty<bool> IsVisible { get; }
    ReadOnlyReactiveProperty<bool> IsTipVisible { get; }
    ReadOnlyReactiveProperty<LoadType> LoadType { get; }
    ReadOnlyReactiveProperty<ConnectingType> ConnectingType { get; }
    ReadOnlyReactiveProperty<LoadingTip?> LoadingTip { get; }
    ReadOnlyReactiveProperty<int> DownloadProgress { get; }
}

/// <summary>Counts who waits. What is shown follows the latest request that named something.</summary>
public sealed class LoaderModel : ILoader, ILoaderModel
{
    readonly ReactiveProperty<bool> isVisible = new(), isTipVisible = new();
    readonly ReactiveProperty<LoadType> loadType = new();
    readonly ReactiveProperty<ConnectingType> connectingType = new();
    readonly ReactiveProperty<LoadingTip?> loadingTip = new();
    readonly ReactiveProperty<int> downloadProgress = new();
    IReadOnlyList<LoadingTip> loadingTips = [];
    /// <summary>
    /// The index only grows and is wrapped when read; count is the number of handles not yet
    /// disposed.
    /// </summary>
    int loadingTipIndex, count;

    public ReadOnlyReactiveProperty<bool> IsVisible => isVisible;
    public ReadOnlyReactiveProperty<bool> IsTipVisible => isTipVisible;
    public ReadOnlyReactiveProperty<LoadType> LoadType => loadType;
    public ReadOnlyReactiveProperty<ConnectingType> ConnectingType => connectingType;
    public ReadOnlyReactiveProperty<LoadingTip?> LoadingTip => loadingTip;
    public ReadOnlyReactiveProperty<int> DownloadProgress => downloadProgress;

    /// <summary>Each wait shows the next tip, and each start begins with another.</summary>
    public void Prepare(IReadOnlyList<LoadingTip> loadingTips)
    {
        this.loadingTips = loadingTips;
        // An empty list is allowed: Next(0) gives 0, and ShowNextTip then leaves the tip as it is.
        loadingTipIndex = Random.Shared.Next(loadingTips.Count);
        ShowNextTip();
    }

    void ShowNextTip()
    {
        // With three tips and a start at 2, the order is 2, 0, 1, 2.
        if (loadingTips.Count > 0) loadingTip.Value = loadingTips[loadingTipIndex++ % loadingTips.Count];
    }

    public IDisposable Show()
    {
        // Only the step from 0 to 1 raises the cover; further callers just add to the count.
        if (count++ < 1) isVisible.Value = true;
        return Disposable.Create(Hide);
    }

    public IDisposable Show(LoadParameterType loadParameterType)
    {
        isVisible.Value = loadParameterType != LoadParameterType.None;
        switch (loadParameterType)
        {
            case LoadParameterType.None: Clear(); break;
            case LoadParameterType.LoadingTypeSmall: loadType.Value = Loading.LoadType.Loading; break;
            case LoadParameterType.LoadingTypeMedium: (loadType.Value, isTipVisible.Value) = (Loading.LoadType.Loading, true); break;
            case LoadParameterType.ConnectingTypeSmall: Connect(Loading.ConnectingType.Small); break;
            case LoadParameterType.ConnectingTypeMedium:
                Connect(Loading.ConnectingType.Medium);
                isTipVisible.Value = true;
                break;
            case LoadParameterType.ConnectingTypeLarge: Connect(Loading.ConnectingType.Large); break;
            default: throw new ArgumentOutOfRangeException(nameof(loadParameterType), loadParameterType, null);
        }
        // The count is taken here, after the sign is chosen, so each typed request also yields
        // exactly one handle.
        return Show();
    }

    /// <summary>
    /// The name is only checked, before anything is counted; it has no influence on what is shown.
    /// </summary>
    public IDisposable Show(string nextSceneName) =>
        string.IsNullOrEmpty(nextSceneName) ? throw new InvalidDataException("The next scene has no name.") : Show();

    public IDisposable ShowConnection() => Show(LoadParameterType.ConnectingTypeSmall);

    public void HideSign()
    {
        // With a second caller waiting the sign stays, as it may be his. The count and the
        // visibility are untouched, so the cover still blocks until the handle is disposed.
        if (count == 1) Clear();
    }

    public void UpdateDownLoadProgress(int progress) => downloadProgress.Value = progress;

    /// <summary>
    /// The load type is published first, so whoever reacts to it may still read the previous size.
    /// </summary>
    void Connect(ConnectingType size) => (loadType.Value, connectingType.Value) = (Loading.LoadType.Connecting, size);

    void Clear()
    {
        connectingType.Value = Loading.ConnectingType.None;
        loadType.Value = Loading.LoadType.None;
        isTipVisible.Value = false;
    }

    void Hide()
    {
        // With two waiting, the first disposal takes 2 to 1 and stops here; the second goes on to
        // clear.
        if (count-- > 1) return;
        Clear();
        isVisible.Value = false;
        // The next tip is chosen after the cover has been reported gone, so the text does not
        // change during a wait.
        ShowNextTip();
    }
}
