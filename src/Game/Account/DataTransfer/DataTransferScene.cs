/*
 * Ties the data transfer screen to the navigation: it takes the input, starts the view once the
 * way from the previous scene is done, and passes the back key on to the view.
 */
namespace Hidamari.Game.Account.DataTransfer;

/// <summary>Moves the player's account to another device.</summary>
public sealed class DataTransferScene : SceneBase<DataTransferView>
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.DataTransfer;

        /// <summary>Else the footer leads on.</summary>
        public bool IsBackButtonVisible { get; set; }
        public bool EnableTimeCycleObserve { get; set; }
    }

    /// <summary>
    /// Data of another type, or none, throws here, before the model could ask for it.
    /// </summary>
    public override void Initialize(object? data) => base.Initialize(data as Input ?? throw new ArgumentOutOfRangeException(nameof(data), "パラメータが正しくありません"));

    public override async Task FromPreviousAsync()
    {
        // The base finishes its part of the transition first; then the view sets footer and time
        // cycle.
        await base.FromPreviousAsync();
        View.Run();
    }

    protected override void OnBackKey() => View.GoBack();
}

public sealed class DataTransferLifetimeScope : LifetimeScopeBase<DataTransferModel>;
