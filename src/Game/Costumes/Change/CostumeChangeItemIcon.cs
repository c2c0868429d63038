/*
 * Binds a cell of the costume list to the model of one costume, so that its worn and chosen marks
 * follow the two observables.
 */
using Hidamari.Client.Domain.Costumes;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Costumes.Change;

/// <summary>One costume of the cat: worn, chosen, or neither.</summary>
public sealed record CostumeChangeItemIconModel(CostumeItemIconPresenter Icon, Observable<bool> IsWore, Observable<bool> IsSelected)
{
    public Costume Costume => Icon.Costume;
}

public sealed class CostumeChangeItemIconView : Component, IListCell<CostumeChangeItemIconModel>
{
    public required CostumeItemIconView CostumeItemIconView { get; init; }

    readonly SerialDisposable subscriptions = new();

    protected override void OnDestroy() => subscriptions.Dispose();

    public void UpdateContent(CostumeChangeItemIconModel item, int index)
    {
        CostumeItemIconView.Initialize(item.Icon);
        // A cell may be given another costume later. Assigning here disposes the former pair of
        // subscriptions, which would otherwise go on switching the marks for the old one.
        subscriptions.Disposable = Disposable.Combine(item.IsWore.Subscribe(CostumeItemIconView.EnableWoreIcon), item.IsSelected.Subscribe(CostumeItemIconView.EnableSelect));
    }
}
