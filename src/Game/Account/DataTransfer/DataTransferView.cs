/*
 * Binds the two rows of the data transfer screen to the model. PrepareAsync waits for the model's
 * data and the assets, then decides by the phone's platform which objects are seen and where the
 * password row lies. Run and GoBack merely hand the scene's calls on to the model.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Account.DataTransfer;

public sealed class DataTransferView : Component, ISceneView
{
    public required BackArrow BackButton { get; init; }
    public required TransferRow Account { get; init; }
    public required TransferRow Password { get; init; }

    /// <summary>Has room below a single row.</summary>
    public required SceneObject Waiting { get; init; }

    DataTransferModel model = null!;
    IAssetManager assetManager = null!;

    /// <summary>
    /// An ordinary method despite its name. It has to be called before PrepareAsync, since both
    /// fields are null until then.
    /// </summary>
    void Constructor(DataTransferModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        await assetManager.WaitAsync();
        Bind(Password, DataTransferType.Password, model.ShowPasswordDialogAsync);
        (Account.Object.Active, Waiting.Active) = (model.Platform != null, model.Platform == null);
        if (model.Platform is { } platform)
        {
            Bind(Account, platform.Type, () => model.ShowAccountDialogAsync(platform));
            // Shifts from the present place to make room for the account row, so a second call
            // would shift it again.
            Password.Transform.LocalPosition -= new Vector3(0, TransferRow.Pitch, 0);
        }
        BackButton.Object.Active = model.IsBackButtonVisible;
    }

    void Bind(TransferRow row, DataTransferType type, Func<Task> open)
    {
        // The subscriber gets the present list at once, so the row is right from the start, and
        // again after each link, cancelled link or new password.
        model.HasLinkedTypes.Subscribe(types => row.IsReady = types.Contains(type)).AddTo(this);
        row.Button.OnClickAsObservable.Subscribe(_ => open().Forget()).AddTo(this);
    }

    public void Run() => model.Run();
    public void GoBack() => model.GoBack();
}
