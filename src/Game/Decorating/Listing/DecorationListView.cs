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
    public required RoundButton HelpButton { get; init; }

    const int MostBesideCat = 12;

    DecorationListPresenter presenter = null!;

    void Constructor(DecorationListPresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        CategoryTabListView.Prepare(presenter.Model.CategoryTabListModel);
        RarityTabListView.Prepare(presenter.Model.RarityTabListModel);
        DeckEffectValueText.Text = AmountText.Of($"{presenter.Model.DeckEffectValue}");
        presenter.CurrentDisplayDecorations.Subscribe(Show).AddTo(this);
        HelpButton.OnClickAsObservable.Subscribe(_ => presenter.Model.OnHelpButton()).AddTo(this);
    }

    public void OnAndroidBackKey() => presenter.Model.OnAndroidBackKey();

    void Show(DecorationListCellPresenter[] decorations)
    {
        List.Items = decorations;
        List.JumpTo(0);
        DecorationEmptyRoot.Active = decorations.Length == 0;
        IdleCat.Active = decorations.Length <= MostBesideCat;
    }
}
