/*
 * Keeps one icon presenter for each icon model, in the same order, and replaces them all when the
 * model sorts its list. PrepareAsync must run before the presenters are read.
 */
using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Decorating.Editing;

public sealed class DecoEditPresenter(DecoEditModel model, IAssetManager assetManager, ISoundPlayer soundPlayer) : IDisposable
{
    readonly Subject<Unit> onReload = new();
    IDisposable? reloading;

    public DecoEditModel Model => model;

    /// <summary>Parallel to the icons of the model.</summary>
    public DecoEditItemIconPresenter[] DecoEditItemIconPresenters { get; private set; } = [];

    /// <summary>The icons have a new order and new presenters.</summary>
    public Observable<Unit> OnReloadContents => onReload;

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        CreateIcons();
        // The first sorting happens inside the model's PrepareAsync, before this subscription,
        // hence the separate CreateIcons above.
        reloading = model.OnReloadContents.Subscribe(_ =>
        {
            CreateIcons();
            assetManager.WaitAsync().Forget();
            onReload.OnNext(Unit.Default);
        });
        await assetManager.WaitAsync();
    }

    void CreateIcons()
    {
        // The models outlive a sorting, so former presenters left subscribed would play each sound
        // once more.
        Leave();
        DecoEditItemIconPresenters = [.. model.DecoEditItemIconModels.Select(icon => new DecoEditItemIconPresenter(icon, assetManager, soundPlayer))];
        foreach (var icon in DecoEditItemIconPresenters) icon.Prepare();
    }

    void Leave()
    {
        foreach (var icon in DecoEditItemIconPresenters) icon.Dispose();
    }

    public void Dispose()
    {
        Leave();
        reloading?.Dispose();
    }
}
