using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Items.Details;

public sealed class DecorationDetailDialogView : DialogViewBase
{
    public required DecorationItemIconView DecorationItemIconView { get; init; }
    public required Label TextName { get; init; }
    public required Label TextDescription { get; init; }
    public required Label TextEffectValue { get; init; }
    public required Label TextRoom { get; init; }
    public required TextButton CloseButton { get; init; }

    DecorationDetailDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(DecorationDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        var icon = new DecorationItemIconPresenter(model.DecorationItemIconModel, assetManager);
        icon.Prepare();
        await assetManager.WaitAsync();
        DecorationItemIconView.Initialize(icon);
        (TextName.Text, TextDescription.Text, TextRoom.Text) = (model.Name, model.Description, model.RoomName);
        TextEffectValue.Text = SceneText.Decoration.EffectValueFormat.ToText(model.EffectValue);
        CloseButton.OnClickAsObservable.Subscribe(_ => model.OnClickCloseButton()).AddTo(this);
    }

    protected override void OnAndroidBackKeyCore() => model.OnClickCloseButton();
}

sealed class DecorationDetailDialogLayout : DialogLayout<DecorationDetailDialog, DecorationDetailDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new DecorationDetailDialogView
        {
            DecorationItemIconView = new(Place.TopLeft(230, 270, 280, 280), new(ItemIconOption.Plain)),
            TextName = new("", TextLook.Title(46) with { Horizontal = HorizontalAlignment.Left }), TextRoom = new("", TextLook.Text(32, TextLook.SoftInk) with { SmallestSize = 22, Wraps = false }),
            TextEffectValue = new("", TextLook.Title(50, TextLook.Teal) with { Horizontal = HorizontalAlignment.Right }),
            TextDescription = new("", TextLook.Text(35) with { SmallestSize = 26, Vertical = VerticalAlignment.Top }),
            CloseButton = new TextButton(SceneText.Common.CloseButton, ButtonLook.Paper, Place.Bottom(0, 116, 480, 108)) { Sound = AppButton.SeType.Cancel },
        };
        var window = new DialogFrame(980, 760, SceneText.DecorationDetailDialog.Title).Object;
        window.Add(view.DecorationItemIconView.Object);
        window.Add(new SceneObject("Name", Place.TopLeft(660, 170, 500, 76)) { view.TextName });
        window.Add(new SceneObject("Room", Place.TopLeft(684, 242, 452, 52))
        {
            new SceneObject("Mark", Place.Left(-22, 0, 44, 44)) { Pictures.Of(Sprites.Home) }, new SceneObject("Text", Place.Fill(16, 0, 0, 0)) { view.TextRoom },
        });
        window.Add(new SceneObject("Effect", Place.TopLeft(660, 350, 500, 108))
        {
            new Skin(Sprites.RowPlain), new SceneObject("Mark", Place.Left(62, 0, 60, 60)) { Pictures.Of(Sprites.Thumb) },
            new SceneObject("Caption", Place.Left(212, 0, 220, 60)) { new Label(SceneText.Decoration.EffectValue.ToText(), TextLook.Text(30) with { SmallestSize = 20, Wraps = false }) },
            new SceneObject("Value", Place.Right(100, 0, 150, 80)) { view.TextEffectValue },
        });
        window.Add(new SceneObject("Description", Place.Top(0, 512, 800, 110)) { view.TextDescription });
        window.Add(view.CloseButton);
        return (view, window);
    }
}
