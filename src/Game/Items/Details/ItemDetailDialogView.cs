using System.Globalization;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Items.Details;

public sealed class ItemDetailDialogView : DialogViewBase
{
    public required ItemIconView ItemIconView { get; init; }
    public required Label TextName { get; init; }
    public required Label TextQuantity { get; init; }
    public required Label TextExpiration { get; init; }
    public required Label TextDescription { get; init; }
    public required SceneObject QuantityRoot { get; init; }
    public required SceneObject ExpirationRoot { get; init; }
    public required TextButton CloseButton { get; init; }

    ItemDetailDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(ItemDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        var icon = new ItemIconPresenter(model.ItemIconModel, assetManager);
        icon.Prepare(model.IconPath);
        await assetManager.WaitAsync();
        ItemIconView.Initialize(icon);
        (TextName.Text, TextDescription.Text, TextExpiration.Text) = (model.Name, model.Description, model.ExpirationText);
        TextQuantity.Text = model.Qty.ToString(CultureInfo.InvariantCulture);
        QuantityRoot.Active = model.EnableQuantity;
        ExpirationRoot.Active = model.EnableExpiration && model.ExpirationText.Length > 0;
        CloseButton.OnClickAsObservable.Subscribe(_ => model.OnClickCloseButton()).AddTo(this);
    }

    protected override void OnAndroidBackKeyCore() => model.OnClickCloseButton();
}

sealed class ItemDetailDialogLayout : DialogLayout<ItemDetailDialog, ItemDetailDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        Label quantity = Number(), expiration = Number();
        var view = new ItemDetailDialogView
        {
            ItemIconView = new(Place.Center(0, 0), new() { IconSize = ItemIconSize.L, EnableButtonTap = false, EnableButtonLongTap = false }),
            TextName = new("", TextLook.Title(46) with { Horizontal = HorizontalAlignment.Left, Wraps = true, LineSpacing = 1.2f }),
            TextQuantity = quantity, TextExpiration = expiration, QuantityRoot = Row(SceneText.ItemDetailDialog.HaveCount, quantity), ExpirationRoot = Row(SceneText.ItemDetailDialog.Expiration, expiration),
            TextDescription = new("", TextLook.Text(35) with { SmallestSize = 26, Vertical = VerticalAlignment.Top }),
            CloseButton = new TextButton(SceneText.Common.CloseButton, ButtonLook.Paper, Place.Bottom(0, 116, 480, 108)) { Sound = AppButton.SeType.Cancel },
        };
        var frame = new DialogFrame(980, 760, SceneText.ItemDetailDialog.Title)
        {
            new SceneObject("Icon", Place.TopLeft(230, 270, 280, 280)) { view.ItemIconView },
            // Stands in the middle beside the picture, however much there is to tell.
            new SceneObject("Facts", Place.TopLeft(660, 270, 500, 300))
            {
                new Column { Gap = 12, Align = new(0, .5f), KeepSizes = true }, new SceneObject("Name", Place.Sized(500, 112)) { view.TextName }, view.QuantityRoot, view.ExpirationRoot,
            },
            new SceneObject("Description", Place.Top(0, 512, 800, 120)) { view.TextDescription }, view.CloseButton,
        };
        return (view, frame.Object);
    }

    static Label Number() => new("", TextLook.Title(38, TextLook.Teal) with { Horizontal = HorizontalAlignment.Right });

    static SceneObject Row(Caption caption, Label value) => new(caption.Name, Place.Sized(500, 76))
    {
        new Skin(Sprites.RowPlain), new SceneObject("Caption", Place.Fill(30, 0, 230)) { new Label(caption.Text, TextLook.Text(30) with { SmallestSize = 20, Wraps = false }) },
        new SceneObject("Value", Place.Right(130, 0, 200, 60)) { value },
    };
}
