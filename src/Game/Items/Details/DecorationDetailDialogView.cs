/*
 * Fills the dialog that explains a decoration with its icon, room and effect. The layout creates
 * the controls, places them in a DetailSheet and passes the same objects to the view. PrepareAsync
 * needs the model and asset manager from Constructor; it requests the icon's pictures, waits for
 * them and only then fills the controls. The back key ends the dialog through the model.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Items.Details;

public sealed class DecorationDetailDialogView : DetailDialogView
{
    public required DecorationItemIconView DecorationItemIconView { get; init; }
    public required Label TextRoom { get; init; }
    public required DetailFact Effect { get; init; }

    DecorationDetailDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(DecorationDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        var icon = new DecorationItemIconPresenter(model.DecorationItemIconModel, assetManager);
        // Has to come before the wait, which otherwise wouldn't cover the icon's pictures; the
        // icon view is initialized only after it.
        icon.Prepare();
        await assetManager.WaitAsync();
        DecorationItemIconView.Initialize(icon);
        TextRoom.Text = model.RoomName;
        // The model has already chosen between the copy's own value and the minimum, so this row
        // gets a number in either case and stays visible.
        Effect.Text = SceneText.Decoration.EffectValueFormat.ToText(model.EffectValue);
        Sheet.Show(model.Name, model.Description);
    }

    protected override void OnAndroidBackKeyCore() => model.OnClickCloseButton();
}

sealed class DecorationDetailDialogLayout : DialogLayout<DecorationDetailDialog, DecorationDetailDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var icon = new DecorationItemIconView(Place.Center(280, 280), new(ItemIconOption.Plain));
        // The room name stays on one line and may shrink from 32 to 22 instead of wrapping, as its
        // row has a fixed height of 52.
        var room = new Label("", TextLook.Text(32, TextLook.SoftInk) with { SmallestSize = 22, Wraps = false });
        var effect = new DetailFact(SceneText.Decoration.EffectValue, Sprites.Thumb);
        var sheet = new DetailSheet(SceneText.DecorationDetailDialog.Title, icon.Object)
        {
            new SceneObject("Room", Place.Sized(0, 52)) { new SceneObject("Mark", Place.Left(22, 0, 44, 44)) { Pictures.Of(Sprites.Home) }, new SceneObject("Text", Place.Fill(60)) { room } }, effect,
        };
        return (new DecorationDetailDialogView { DecorationItemIconView = icon, TextRoom = room, Effect = effect, Sheet = sheet }, sheet.Object);
    }
}
