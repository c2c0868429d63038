using Hidamari.Client.Domain.Decorating;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Events.Decorations;

/// <param name="Order">Of the list.</param>
public sealed record EventDecorationListItem(EventDecorationItemIconPresenter Icon, DecorationOrder Order);

/// <summary>A decoration with what it adds to each good sign of the event.</summary>
public sealed class EventDecorationItemIconView : Component, ICompound, IListCell<EventDecorationListItem>
{
    public const float Width = 288, Height = 346;

    static readonly Color owned = Color.Hex("#fdeccb"), missing = Color.Hex("#eadccb");

    readonly DecorationItemIconView icon = new(Place.Top(0, Width / 2 + 20, Width, Width), new(new() { EnableQuantity = false, AreStarsAbove = true }, EnableBreakLimitCount: false));
    readonly Image point = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
    readonly Label effect = new("", TextLook.Title(35, TextLook.Price));
    readonly Skin pill = new(Sprites.TagPaper) { TakesTouches = false };
    readonly CanvasGroup bonus = new();

    /// <summary>In place of the bonus, as any other place would hide the picture.</summary>
    readonly Tag date = new("", Sprites.TagRule, Place.Bottom(0, 30, 270, 52));
    EventDecorationItemIconPresenter? presenter;

    public EventDecorationItemIconView() => _ = new SceneObject("EventDecoration", Place.Sized(Width, Height))
    {
        this, icon,
        new SceneObject("Bonus", Place.Bottom(0, 30, 168, 60))
        {
            bonus, new Skin(Sprites.TagPaper) { TakesTouches = false }, new SceneObject("Ground", Place.Fill(5, 5, 5, 5)) { pill },
            new SceneObject("Point", Place.Left(46, 0, 48, 48)) { point }, new SceneObject("Effect", Place.Fill(66, 0, 16, 2)) { effect },
        },
        date,
    };

    public void UpdateContent(EventDecorationListItem item, int index)
    {
        Initialize(item.Icon);
        SetSortType(item.Order);
    }

    public void Initialize(EventDecorationItemIconPresenter presenter)
    {
        this.presenter = presenter;
        var (value, isOwned) = (presenter.EventDecoration.EffectValue, presenter.EventDecoration.IsOwned);
        icon.Initialize(presenter.DecorationItemIconPresenter);
        icon.EnableNonPossession(!isOwned);
        // A player who has few of them wants to see the others, and the pale frame says enough.
        icon.EnableGrayText(false, "");
        effect.Text = SceneText.EventDecorationList.EffectFormat.ToText(value);
        point.Sprite = presenter.RankingPointIconSprite;
        pill.Color = isOwned ? owned : missing;
        bonus.Alpha = isOwned ? 1 : .6f;
        (date.Object.Active, bonus.Object.Active) = (false, true);
    }

    /// <summary>Tells by what the list is ordered; the player has nothing to read of a decoration that he lacks.</summary>
    public void SetSortType(DecorationOrder order)
    {
        if (presenter is not { EventDecoration: { IsOwned: true, Decoration: var decoration } }) return;
        var obtainedAt = order.DateOf(decoration);
        var isByDate = order.SortType == DecorationSortType.CreateAt && obtainedAt != DateTime.MinValue;
        (date.Object.Active, bonus.Object.Active) = (isByDate, !isByDate);
        if (isByDate) date.Text = obtainedAt.FormatToLocal(DateTimeFormatType.YearMonthDay);
        else icon.SetSortType(order.SortType);
    }
}
