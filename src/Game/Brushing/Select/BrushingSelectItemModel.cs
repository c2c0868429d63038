/*
 * Wraps either a posture or a brush as one selectable item with an icon, a state and a selection
 * flag. The constructor decides which of Posture and Brush is set; the other stays null.
 * BrushingChoices replaces OnTap and moves IsSelected.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Items;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Brushing.Select;

/// <summary>A posture or a brush to choose.</summary>
public sealed class BrushingSelectItemModel
{
    public BrushingSelectItemModel(BrushingPosture posture, IDialogManager dialogManager, IAssetManager assetManager)
    {
        Posture = posture;
        State = new(posture.FriendshipLv >= posture.RequiredFriendshipLv ? BrushingSelectItemState.Select : BrushingSelectItemState.NotReleased);
        // The lambda looks up OnTap when the icon is tapped, so a handler assigned after
        // construction still takes effect. Reaching the required level exactly is enough to
        // release a posture.
        Icon = new(new(new Item(), dialogManager, _ => OnTap(), _ => { }), assetManager);
        Icon.Prepare(AssetPath.Brushing.GetIllustrationPosturePath((int)posture.PostureType));
    }

    public BrushingSelectItemModel(Brush brush, IDialogManager dialogManager, IAssetManager assetManager)
    {
        Brush = brush;
        State = new(StateOf(brush));
        Icon = new(new(brush, dialogManager, _ => OnTap(), icon => icon.ShowItemDetailDialogAsync(enableQuantity: true, enableExpiration: false).Forget()), assetManager);
        Icon.Prepare();
    }

    public BrushingPosture? Posture { get; }
    public Brush? Brush { get; }
    public ItemIconPresenter Icon { get; }
    public ReactiveProperty<BrushingSelectItemState> State { get; }
    public ReactiveProperty<bool> IsSelected { get; } = new();
    public Action OnTap { get; set; } = () => { };

    /// <summary>
    /// Shared with BrushingSelectModel, which applies it again to fresh data after a visit to the
    /// shop.
    /// </summary>
    public static BrushingSelectItemState StateOf(Brush brush) => brush.Qty > 0 ? BrushingSelectItemState.Select : BrushingSelectItemState.NotPurchased;
}
