using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Account.DataTransfer;

public sealed class DataTransferView : Component, ISceneView
{
    public required RoundButton BackButton { get; init; }
    public required TextButton PasswordButton { get; init; }
    public required Tag ReadyMark { get; init; }

    DataTransferModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(DataTransferModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        await assetManager.WaitAsync();
        model.HasSecret.Subscribe(hasSecret => ReadyMark.Object.Active = hasSecret).AddTo(this);
        PasswordButton.OnClickAsObservable.Subscribe(_ => model.ShowPasswordDialogAsync().Forget()).AddTo(this);
        BackButton.OnClickAsObservable.Subscribe(_ => GoBack()).AddTo(this);
        BackButton.Object.Active = model.IsBackButtonVisible;
    }

    public void Run() => model.Run();
    public void GoBack() => model.GoBack();
}
