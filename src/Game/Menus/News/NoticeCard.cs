/*
 * Draws a notice in two layers: NoticeHead lays out banner, genre, date and title, and
 * NoticeCardView puts such a head on a tappable card with an unread badge. The head is built once
 * and then refilled through Show, by the card as well as by the open page. The list hands a card
 * its notice through UpdateContent, which may happen again with another one, so the card keeps the
 * current presenter and a single badge subscription.
 */
using Hidamari.Client.Domain.News;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Menus.News;

/// <summary>Banner, genre, date and title, as the list and the page of a notice show them.</summary>
public sealed class NoticeHead : Component, ICompound
{
    /// <summary>
    /// The order here is the order of the tags in the row. A genre without an entry would show no
    /// tag at all.
    /// </summary>
    static readonly (NoticeType Genre, SceneTextId Name, string Sprite)[] genres =
        [(NoticeType.Event, SceneText.Notice.Event, Sprites.TagCoral), (NoticeType.Update, SceneText.Notice.Update, Sprites.TagTeal), (NoticeType.Bug, SceneText.Notice.Bug, Sprites.TagInk), (NoticeType.Other, SceneText.Notice.Other, Sprites.TagMustard)];

    /// <summary>
    /// Takes no touches, so that a tap on the picture reaches the card's button, and hides when a
    /// notice has no banner.
    /// </summary>
    readonly Image banner = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
    readonly Dictionary<NoticeType, Tag> tags = genres.ToDictionary(genre => genre.Genre, genre => new Tag(genre.Name, genre.Sprite, Place.Sized(0, 44)));
    readonly Label date = new("", TextLook.Text(26, TextLook.SoftInk)), title;

    /// <param name="titleSize">Of the letters.</param>
    /// <param name="titleAt">Middle of the title, from the top of the banner.</param>
    public NoticeHead(RectTransform place, float titleSize, float titleAt)
    {
        title = new("", TextLook.Title(titleSize) with { Horizontal = HorizontalAlignment.Left });
        // The row is 48 high around 304, so it runs from 280 to 328, below the banner that ends at
        // 264. Sizes are kept because the tags fit their own text.
        var line = new SceneObject("Facts", Place.TopLeft(488, 304, 936, 48)) { new Row { Gap = 18, KeepSizes = true, Align = new(0, .5f) } };
        foreach (var tag in tags.Values) line.Add(tag);
        line.Add(new SceneObject("Date", Place.Sized(460, 40)) { date });
        // The new object isn't lost: this component is put on it and leads back to it through
        // Object.
        _ = new SceneObject("Head", place)
        {
            this, new SceneObject("Banner", Place.Top(0, 132, 960, 264)) { banner }, line, new SceneObject("Title", Place.TopLeft(488, titleAt, 936, titleSize * 1.4f)) { title },
        };
    }

    public void Show(Notices notice, Sprite? picture)
    {
        banner.Sprite = picture;
        // Every tag is set, not just the matching one, so that the genre of the notice shown
        // before goes away.
        foreach (var (genre, tag) in tags) tag.Object.Active = genre == notice.Genre;
        (date.Text, title.Text) = (notice.StartedAt.FormatToLocal(DateTimeFormatType.YearMonthDayHourMinute), notice.Title);
    }
}

/// <summary>A notice in the list, with its banner once that is loaded.</summary>
public sealed record NoticeCellPresenter(NoticeCellModel Model, Sprite? Banner);

public sealed class NoticeCardView : Component, ICompound, IListCell<NoticeCellPresenter>
{
    public const float Width = 1008, Height = 420;

    readonly NoticeHead head = new(Place.Fill(24, 24, 24, 0), 37, 356);
    readonly Badge badge = new(Place.TopRight(12, 12, 50, 50));
    /// <summary>
    /// Holds one subscription at a time: assigning a new one disposes the last.
    /// </summary>
    readonly SerialDisposable unread = new();
    NoticeCellPresenter? presenter;

    public NoticeCardView()
    {
        // The presenter is read at the tap, so the button follows whichever notice the card shows
        // by then, and does nothing before the first.
        var card = new SurfaceButton(Sprites.Card, Place.Fill(), () => presenter?.Model.OnSelectNotice()) { head, badge };
        _ = new SceneObject("Notice", Place.Sized(Width, Height)) { this, card };
    }

    protected override void OnWake() => unread.AddTo(this);

    public void UpdateContent(NoticeCellPresenter item, int index)
    {
        presenter = item;
        head.Show(item.Model.Notice, item.Banner);
        // Calls back at once with the present state and again when the notice is marked read.
        // Without the replacement, a notice shown here earlier could still switch the badge of the
        // present one.
        unread.Disposable = item.Model.Badge.Subscribe(isUnread => badge.IsShown = isUnread);
    }
}
