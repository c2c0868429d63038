/*
 * Shows the catalogue: it connects the tabs to their models, writes the deck's total and refills
 * the list whenever the presenter sends another selection.
 */
using Hidamari.Client.Ui.Tabs;

namespace Hidamari.Game.Decorating.Listing;

public sealed class DecorationListView : Component, ISceneView
{
    public required TabListView CategoryTabListView { get; init; }
    public required TabListView RarityTabListView { get; init; }
    public required ListBox<DecorationListCellPresenter> List { get; init; }
    public required SceneObject DecorationEmptyRoot { get; init; }

    /// <summary>Looks in from below where a short list leaves room.</summary>
    public required SceneObject IdleCat { get; init; }
    public required Label DeckEffectValueText { get; init; }

    /// <summary>
    /// Three full rows of the layout's four columns; with a thirteenth decoration the cat is
    /// hidden.
    /// </summary>
    const int MostBesideCat = 12;

    DecorationListPresenter presenter = null!;

    public DecorationListModel Model => presenter.Model;

    void Constructor(DecorationListPresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        // Has to be finished first, since the deck's total and the cells exist only afterwards.
        await presenter.PrepareAsync();
        CategoryTabListView.Prepare(Model.CategoryTabListModel);
        RarityTabListView.Prepare(Model.RarityTabListModel);
        DeckEffectValueText.Text = AmountText.Of($"{Model.DeckEffectValue}");
        // Subscribed last, when tabs and total are ready for the first selection.
        presenter.CurrentDisplayDecorations.Subscribe(Show).AddTo(this);
    }

    public void OnAndroidBackKey() => Model.OnAndroidBackKey();

    void Show(DecorationListCellPresenter[] decorations)
    {
        List.Items = decorations;
        // Otherwise a new tab could open at the place to which the last one was scrolled.
        List.JumpTo(0);
        // The cat stays visible along with the notice, as an empty list is also a short one.
        DecorationEmptyRoot.Active = decorations.Length == 0;
        IdleCat.Active = decorations.Length <= MostBesideCat;
    }
}
