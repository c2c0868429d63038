namespace Hidamari.Client.Screens.Loading;

/// <summary>What a caller wants to see while it waits.</summary>
public enum LoadParameterType
{
    None = 0, LoadingTypeSmall, LoadingTypeMedium,
    ConnectingTypeSmall = 101, ConnectingTypeMedium, ConnectingTypeLarge,
}

/// <summary>
/// Covers the screen while the game waits: nothing can be touched and the back key rests. It stays until the last handle is disposed:
/// <c>using (loader.ShowConnection()) await …</c>
/// </summary>
public interface ILoader
{
    ReadOnlyReactiveProperty<bool> IsVisible { get; }

    /// <summary>Only blocks touches, unless somebody else shows more.</summary>
    IDisposable Show();
    IDisposable Show(LoadParameterType loadParameterType);
    IDisposable Show(string nextSceneName);

    /// <summary>The usual cover of a call to the server.</summary>
    IDisposable ShowConnection();

    /// <summary>For the only one who waits: what he waited for is there, but touches still have to.</summary>
    void HideSign();

    void UpdateDownLoadProgress(int progress);
}
