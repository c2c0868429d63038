using Hidamari.Client.Domain.Events;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Events.Main;

/// <summary>A large button with a picture, a name, and how long it can still be used. Grey when the event is over.</summary>
public sealed class EventMainButtonView : Component, ICompound
{
    const float NameY = 58, MiddleY = 76;

    readonly SurfaceButton button;
    readonly Badge badge = new(Place.TopRight(18, 14, 50, 50));
    readonly Tag period = new("", Sprites.TagPaper, Place.TopLeft(318, 108, 300, 44).WithPivot(0, .5f));

    readonly RectTransform namePlace = Place.TopLeft(318, NameY, 300, 60);
    readonly Label name;

    /// <param name="place">492 x 160.</param>
    public EventMainButtonView(Caption caption, ButtonLook look, string icon, RectTransform place)
    {
        name = new(caption.Text, TextLook.Title(38, look.Ink) with { Horizontal = HorizontalAlignment.Left });
        button = new(look.Large, Place.Fill())
        {
            new SceneObject("Disc", Place.Left(88, -2, 116, 116)) { Pictures.Of(Sprites.Disc, TextLook.Cream), new SceneObject("Icon", Place.Center(84, 84)) { Pictures.Of(icon) } },
            new SceneObject("Name", namePlace) { name },
            period, badge,
        };
        _ = new SceneObject(caption.Name, place) { this, button };
    }

    /// <summary>Only while the event is open.</summary>
    public Observable<Unit> OnClickAsObservable => button.OnClickAsObservable.Select(_ => Unit.Default);

    public void SetPeriod(PeriodType periodType, LeftTime leftTime)
    {
        period.Object.Active = button.IsEnable = periodType == PeriodType.Open;
        namePlace.AnchoredPosition = namePlace.AnchoredPosition with { Y = button.IsEnable ? -NameY : -MiddleY };
        name.Color = button.IsEnable ? null : TextLook.Cream;
        period.Text = EventPeriodUtility.GetPeriodText(periodType, leftTime);
    }

    /// <summary>A mark on a grey button would promise what cannot be had.</summary>
    public void SetActiveBadge(bool active) => badge.IsShown = active && button.IsEnable;
}
