/*
 * Builds the objects of the limit dialog and hands them to its view. Texts that depend on the
 * player start empty, and the three offers all start at the same place; the view fills, sorts and
 * moves them in PrepareAsync. It also sets the final height of the paper, which is why the frame
 * hangs from its upper edge here.
 */
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Brushing.Limit;

sealed class BrushingLimitConfirmDialogLayout : DialogLayout<BrushingLimitConfirmDialog, BrushingLimitConfirmDialogModel>
{
    /// <summary>The upper edge keeps its place whatever is offered; the cat sleeps on it.</summary>
    const float Edge = -320;

    protected override (DialogViewBase, SceneObject) Build()
    {
        var countdown = new Label("", TextLook.Title(128));
        var (portrait, face) = CharacterFace.Build(Place.Left(66, 0, 132, 132));
        var level = new Label("", TextLook.Title(40, TextLook.Cream));
        Gauge gauge = new(Place.Right(264, 0, 528, 18));
        var friendship = new SceneObject("Friendship", Place.Top(0, 468, 820, 140))
        {
            portrait, new SceneObject("Heart", Place.Left(196, 0, 84, 84)) { Pictures.Of(Sprites.Heart), new SceneObject("Level", Place.Center(0, -2, 60, 50)) { level } }, gauge,
        };
        // 996 is the height that the view works out for two offers, 604 + 2 * 196. It is replaced
        // when the view arranges them.
        var frame = new DialogFrame(928, 996);
        // With the pivot on the upper edge, a change of height moves only the lower one. An Edge
        // of -320 puts the pivot at 320.
        var place = (RectTransform)frame.Transform;
        (place.Pivot, place.AnchoredPosition) = (new(.5f, 1), new(0, -Edge));
        var view = new BrushingLimitConfirmDialogView
        {
            Frame = place, Sleeper = new("Sleeper", Place.Top(0, -46, 0, 0)) { Transform = { LocalScale = new(1.75f, 1.75f, 1) } }, NextTimeNum = countdown, FriendshipRoot = friendship, CharacterIconView = face,
            FriendshipLvGaugeView = new() { FriendshipGauge = gauge, FriendshipLvText = level },
            Ticket = new(SceneText.BrushingLimitConfirm.UseBrushingTicket, ButtonLook.Teal, Icon(Sprites.Brush)),
            Subscription = new(SceneText.BrushingLimitConfirm.SubscriptionBrushing, ButtonLook.Mustard, Icon(Sprites.Heart)),
            Extra = new(SceneText.BrushingLimitConfirm.ExtraBrushing, ButtonLook.Mustard, Icon(Sprites.Heart)),
        };
        // Added afterwards, because this view is only created together with the dialog view, while
        // the friendship object had to exist before that.
        friendship.Add(view.FriendshipLvGaugeView);
        // The offers go in even if they will not be shown; the view switches off those that are
        // not available.
        foreach (var part in (SceneObject[])
        [
            view.Sleeper, new("Body", Place.Top(0, 114, 820, 60)) { new Label(SceneText.BrushingLimitConfirm.BrushingLimitBody.ToText(), TextLook.Title(40)) },
            new("Caption", Place.Top(0, 190, 820, 50)) { new Label(SceneText.BrushingLimitConfirm.NextTimeBrushing.ToText("F57128"), TextLook.Title(32, TextLook.SoftInk)) },
            new("Countdown", Place.Top(0, 284, 860, 150)) { countdown }, friendship, view.Ticket.Object, view.Subscription.Object, view.Extra.Object, view.ClosedBy(RoundButton.Close(26, 20)).Object,
        ]) frame.Add(part);
        return (view, frame.Object);
    }

    /// <summary>
    /// Makes a new object on each call, so the two offers with a heart have one each.
    /// </summary>
    static SceneObject Icon(string sprite)
    {
        var icon = Pictures.Of(sprite);
        icon.KeepsShape = true;
        return new("Icon", Place.Left(84, 0, 92, 92)) { icon };
    }
}
