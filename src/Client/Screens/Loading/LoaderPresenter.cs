/*
 * Passes the reactive properties of the loader model through unchanged, so a view can follow the
 * live state without holding the model; nothing is cached, and each getter asks the model anew.
 */
namespace Hidamari.Client.Screens.Loading;

/// <summary>Hands the state of the loader to its view.</summary>
public sealed class LoaderPresenter(ILoaderModel model)
{
    public ReadOnlyReactiveProperty<bool> IsVisible => model.IsVisible;
    public ReadOnlyReactiveProperty<bool> IsTipVisible => model.IsTipVisible;
    public ReadOnlyReactiveProperty<LoadingTip?> LoadingTip => model.LoadingTip;
    public ReadOnlyReactiveProperty<LoadType> LoadType => model.LoadType;
    public ReadOnlyReactiveProperty<ConnectingType> ConnectingType => model.ConnectingType;
    public ReadOnlyReactiveProperty<int> DownLoadProgress => model.DownloadProgress;
}
