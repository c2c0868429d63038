/*
 * Connects NoticeModel to the tabs, the list and the page of an open notice. PrepareAsync loads
 * the notices and their banners before it subscribes, and from then on the model's changes drive
 * everything seen here. A new tab refills the list from presenters made beforehand, while a change
 * of the open notice runs ShowAsync, which fetches pictures and then swaps board and page.
 * Pictures come through NoticePictures, so a banner already loaded for the list is reused on the
 * page.
 */
using Hidamari.Client.Domain.News;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Client.Ui.Texts;

namespace Hidamari.Game.Menus.News;

public sealed class NoticeView : Component, ISceneView
{
    /// <summary>
    /// The onlooker is seen with 0, 1 or 2 notices and goes at the third, when the cards, each 420
    /// high, need the room.
    /// </summary>
    const int MostBesideCat = 2;

    public required TabListView TabListView { get; init; }
    public required ListBox<NoticeCellPresenter> List { get; init; }
    public required SceneObject EmptyRoot { get; init; }

    /// <summary>Keeps the player company where little hangs.</summary>
    public required Onlooker Onlooker { get; init; }

    /// <summary>Everything but the open notice.</summary>
    public required SceneObject BodyGroup { get; init; }
    public required SceneObject DetailRoot { get; init; }
    public required NoticeHead DetailHead { get; init; }
    public required PageText DetailBody { get; init; }

    NoticePictures pictures = null!;
    IAssetManager assetManager = null!;

    public NoticeModel Model { get; private set; } = null!;

    void Constructor(NoticeModel model, NoticePictures pictures, IAssetManager assetManager) => (Model, this.pictures, this.assetManager) = (model, pictures, assetManager);

    public async Task PrepareAsync()
    {
        // Comes first, because CellModelsAll is empty until the model has loaded.
        await Model.PrepareAsync();
        var cells = new Dictionary<NoticeCellModel, NoticeCellPresenter>();
        // Every cell needs an entry, even when its banner is null, because the list below looks
        // presenters up by cell and would throw on a missing one.
        await Task.WhenAll(Model.CellModelsAll.Select(async cell => cells.Add(cell, new(cell, await pictures.LoadImageAsync(cell.Notice.Banner)))));
        await assetManager.WaitAsync();
        TabListView.Prepare(Model.TabListModel);
        for (var i = 0; i < TabListView.TabNum; i++)
        {
            var badge = TabListView.Tabs[i].Badge;
            Model.TabBadges[i].Subscribe(isUnread => badge.IsShown = isUnread).AddTo(this);
        }
        // Runs at once with the current tab's cells, which gives the list its first content, then
        // again for each tab.
        Model.CurrentTabCellModels.Subscribe(shown =>
        {
            List.Items = [.. shown.Select(cell => cells[cell])];
            // Otherwise a new tab would open at the place where the last one was scrolled to.
            List.JumpTo(0);
            EmptyRoot.Active = shown.Count == 0;
            Onlooker.Object.Active = shown.Count <= MostBesideCat;
        }).AddTo(this);
        Model.Shown.Subscribe(notice => ShowAsync(notice).Forget()).AddTo(this);
    }

    /// <summary>
    /// With null it awaits nothing and goes straight back to the board. With a notice the board
    /// stays visible until all pictures are there, so the page never appears half filled.
    /// </summary>
    async Task ShowAsync(Notices? notice)
    {
        if (notice != null)
        {
            var banner = await pictures.LoadImageAsync(notice.Banner);
            // By path. A picture that can't be had gets no entry, and Write passes over its block.
            var shown = new Dictionary<string, Sprite>();
            foreach (var path in notice.TextSetList.Where(block => block.TextType == NoticeTextType.ImagePath).Select(block => block.Text))
                if (await pictures.LoadImageAsync(path) is { } picture) shown[path] = picture;
            // Closed again while its pictures came.
            if (Model.Shown.CurrentValue != notice) return;
            DetailHead.Show(notice, banner);
            Write(notice, shown);
        }
        DetailRoot.Active = notice != null;
        BodyGroup.Active = notice == null;
    }

    /// <summary>
    /// Keeps the order of the blocks. For a sentence, a picture that failed and another sentence,
    /// the two sentences follow each other directly.
    /// </summary>
    void Write(Notices notice, Dictionary<string, Sprite> pictures)
    {
        // The page is used for one notice after another, so what the last one left must go first.
        DetailBody.Clear();
        foreach (var (kind, text) in notice.TextSetList)
        {
            if (kind == NoticeTextType.Sentence) DetailBody.Say(text, Model.OnLink);
            else if (pictures.TryGetValue(text, out var picture)) DetailBody.Show(picture);
        }
    }
}
