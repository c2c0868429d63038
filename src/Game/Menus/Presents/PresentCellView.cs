/*
 * Shows a present as a row with icon, texts, date and a button to receive it. PresentCellPresenter
 * pairs the model with an icon presenter that is prepared on construction, so it is ready when a
 * row takes it over. PresentCellView builds its parts once, and UpdateContent then fills them for
 * the present it is given. As a row may be filled again, each update sets everything that depends
 * on the present, colours and buttons included.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Menus.Presents;

public sealed class PresentCellPresenter
{
    public PresentCellPresenter(PresentCellModel model, IAssetManager assetManager)
    {
        Model = model;
        ItemIconPresenter = new(model.ItemIconModel, assetManager);
        ItemIconPresenter.Prepare();
    }

    public PresentCellModel Model { get; }
    public ItemIconPresenter ItemIconPresenter { get; }
}

/// <summary>A row of the present box or of its history.</summary>
public sealed class PresentCellView : Component, ICompound, IListCell<PresentCellPresenter>
{
    public const float Width = 1008, Height = 166;

    readonly ItemIconView icon = new(Place.Center(0, 0, 0, 0));
    /// <summary>
    /// Shared by the object around the icon and by FitInto, so both keep to the same square of 130.
    /// </summary>
    readonly RectTransform frame = Place.TopLeft(85, 83, 130, 130);
    readonly Label title = new("", TextLook.Title(35) with { Horizontal = HorizontalAlignment.Left }), description = new("", TextLook.Text(27, TextLook.SoftInk) with { SmallestSize = 20, Wraps = false });
    readonly Label date = new("", TextLook.Text(26) with { SmallestSize = 20, Wraps = false });
    readonly Image clock = Pictures.Of(Sprites.Clock);
    /// <summary>
    /// Two buttons at one place, differing in look alone; UpdateContent shows one of them at most.
    /// </summary>
    readonly TextButton receive, receiveNow;
    PresentCellPresenter? presenter;

    public PresentCellView()
    {
        receive = Button(ButtonLook.Teal);
        receiveNow = Button(ButtonLook.Coral);
        _ = new SceneObject("Present", Place.Sized(Width, Height))
        {
            this, new Skin(Sprites.RowPlain), new SceneObject("Item", frame) { icon },
            new SceneObject("Title", Place.TopLeft(466, 42, 584, 48)) { title }, new SceneObject("Description", Place.TopLeft(466, 86, 584, 40)) { description },
            new SceneObject("Clock", Place.TopLeft(190, 128, 30, 30)) { clock }, new SceneObject("Date", Place.TopLeft(490, 128, 552, 38)) { date }, receive, receiveNow,
        };

        // Spans 776 to 980 of the row's 1008. Title and description end at 466 + 292 = 758, which
        // leaves 18 between text and button. The presenter is read at the tap, so the button acts
        // on the present shown by then.
        TextButton Button(ButtonLook look) => new(SceneText.Present.Receive, look, Place.TopLeft(878, 80, 204, 72), () => presenter?.Model.OnReceiveButton());
    }

    public void UpdateContent(PresentCellPresenter item, int index)
    {
        presenter = item;
        var model = item.Model;
        icon.Initialize(item.ItemIconPresenter);
        // The icon is built without a size of its own and gets it here from the frame.
        icon.FitInto(frame, ItemIconSize.Free);
        (title.Text, description.Text, date.Text) = (model.Present.Title, model.Present.Description, model.DateText);
        // Urgent shows the coral button, red clock and price colour. Otherwise the teal button
        // appears if the present isn't received yet, and neither button if it is, as in the
        // history.
        var isUrgent = model.IsUrgent;
        date.Color = isUrgent ? TextLook.Price : TextLook.SoftInk;
        clock.SetSprite(isUrgent ? Sprites.ClockRed : Sprites.Clock);
        (receive.Object.Active, receiveNow.Object.Active) = (!model.IsReceived && !isUrgent, isUrgent);
    }
}
