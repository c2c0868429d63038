/*
 * Shows what HelpModel currently holds: the list of a chapter or of the top level, or one open
 * page. PrepareAsync fills the model and subscribes to its Chapter and Page; from then on each
 * change redraws through ShowList or ShowAsync. Clicks go the other way, from a HelpCellView
 * through the Open action of its HelpCell to Model.Select, which may change those properties
 * again. The view itself never decides where to go.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Helps;
using Hidamari.Client.Ui.Texts;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Helps;

public sealed class HelpView : Component, ISceneView
{
    /// <summary>Rows beside which a cat has room.</summary>
    const int MostBesideCat = 5;

    public required ListBox<HelpCell> List { get; init; }
    public required SceneObject IdleCat { get; init; }

    /// <summary>Over the list of a chapter.</summary>
    public required SceneObject ChapterRoot { get; init; }
    public required Label ChapterTitle { get; init; }

    /// <summary>Everything but the open page.</summary>
    public required SceneObject ListRoot { get; init; }
    public required SceneObject PageRoot { get; init; }
    public required Label PageTitle { get; init; }
    public required PageText PageBody { get; init; }

    IAssetManager assetManager = null!;

    public HelpModel Model { get; private set; } = null!;

    void Constructor(HelpModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        // Has to come before the subscriptions, since each of them delivers its current value at
        // once and ShowList then reads Model.Listed.
        Model.Prepare();
        await assetManager.WaitAsync();
        Model.Chapter.Subscribe(ShowList).AddTo(this);
        Model.Page.Subscribe(page => ShowAsync(page).Forget()).AddTo(this);
    }

    void ShowList(Help? chapter)
    {
        (ChapterRoot.Active, ChapterTitle.Text) = (chapter != null, chapter?.Text ?? "");
        // Listed depends on the model's current chapter, which is already the new one when this
        // runs.
        List.Items = [.. Model.Listed.Select(help => new HelpCell(help, () => Model.Select(help)))];
        List.JumpTo(0);
        // Five rows take 5 * 134 + 4 * 14 = 726 units; from the sixth on the cat gives way to the
        // list.
        IdleCat.Active = List.Items.Count <= MostBesideCat;
    }

    /// <summary>
    /// The roots are switched at the very end, so the list stays in view while the pictures of a
    /// page load. A null page skips the loading and brings the list back right away.
    /// </summary>
    async Task ShowAsync(Help? page)
    {
        if (page != null)
        {
            var pictures = new Dictionary<int, Sprite?>();
            // The callbacks fill the dictionary by block id, and it may be read only after the
            // wait below.
            foreach (var block in page.Contents.Where(block => block.ImagePath.Length > 0)) assetManager.LoadPicture(block.ImagePath, picture => pictures[block.Id] = picture);
            await assetManager.WaitAsync();
            // Closed again while its pictures came.
            if (Model.Page.CurrentValue != page) return;
            PageTitle.Text = page.Text;
            PageBody.Clear();
            foreach (var block in page.Contents)
            {
                // Text goes before a picture: a block with both shows its text alone. A block
                // without text whose picture is missing is passed over.
                if (block.Text.Length > 0) PageBody.Say(block.Text, Model.OnLink);
                else if (pictures.GetValueOrDefault(block.Id) is { } picture) PageBody.Show(picture);
            }
        }
        (PageRoot.Active, ListRoot.Active) = (page != null, page == null);
    }
}

public sealed record HelpCell(Help Help, Action Open);

public sealed class HelpCellView : Component, IListCell<HelpCell>
{
    /// <summary>
    /// Used for the row itself and by HelpPages for the cell size of the list, so that both agree.
    /// </summary>
    public const float Width = 984, Height = 134;

    readonly Image icon = new() { TakesTouches = false, KeepsShape = true }, mark = new() { TakesTouches = false, KeepsShape = true, HidesWithoutSprite = true };
    readonly Label title = new("", TextLook.Title(37) with { Horizontal = HorizontalAlignment.Left, SmallestSize = 26 });
    /// <summary>
    /// The click handler reads this when pressed, not when built, so a row given a new item opens
    /// the new one. Before the first item a press does nothing.
    /// </summary>
    HelpCell? cell;

    public HelpCellView()
    {
        var row = new SurfaceButton(Sprites.RowPlain, Place.Fill(), () => cell?.Open())
        {
            new SceneObject("Icon", Place.Left(66, 0, 80, 80)) { icon }, new SceneObject("Title", Place.Fill(140, 0, 110)) { title }, new SceneObject("Mark", Place.Right(52, 0, 44, 44)) { mark },
        };
        _ = new SceneObject("Help", Place.Sized(Width, Height)) { this, row.Object };
    }

    public void UpdateContent(HelpCell item, int index)
    {
        cell = item;
        title.Text = item.Help.Text;
        // The chevron marks entries that lead somewhere else. Copying the id and playing the film
        // happen over the list, so their empty name becomes a null sprite and the mark hides.
        var (picture, leadsOn) = item.Help.Type switch
        {
            HelpContentType.ContactUs => (Sprites.Mail, Sprites.ChevronRight),
            HelpContentType.CopyId => (Sprites.Copy, ""),
            HelpContentType.PlayTutorialMovie => (Sprites.Film, ""),
            _ => (Sprites.HelpIcon, Sprites.ChevronRight),
        };
        (icon.Sprite, mark.Sprite) = (World.Content.Sprite(picture), leadsOn.Length > 0 ? World.Content.Sprite(leadsOn) : null);
    }
}
