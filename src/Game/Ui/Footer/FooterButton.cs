/*
 * Holds the state of one footer button and moves its parts to match. A click changes nothing here:
 * it is only passed on, and the owner answers with SetIsOn. Badge and count are optional, and
 * calls for a button without them do nothing.
 */
using Hidamari.Engine.Animation;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Ui.Buttons;
using R3;

namespace Hidamari.Game.Ui.Footer;

/// <summary>A round button of the bar. While it is on it stands higher and is filled with the colour of its ring.</summary>
public sealed class FooterButton : Component
{
    const float Rise = 14, RiseTime = .22f;

    public required FooterButtonType Type { get; init; }
    public required AppButton Button { get; init; }
    public required RectTransform Raised { get; init; }
    public required SceneObject SelectedContents { get; init; }
    public required SceneObject NonSelectedContents { get; init; }
    public SceneObject? Badge { get; init; }
    public Label? BadgeCount { get; init; }

    public bool IsOn { get; private set; }
    public Observable<bool> OnClickAsObservable => Button.OnClickAsObservable;

    /// <summary>
    /// The badge pops up only when it really comes into sight; under a hidden parent it is switched
    /// on without a tween.
    /// </summary>
    public void SetBadgeState(bool isShown)
    {
        if (Badge == null || Badge.Active == isShown) return;
        Badge.Active = isShown;
        if (isShown && Badge.IsActiveInTree) Tween.Run(Badge, .3f, t => Badge.Transform.LocalScale = new(t, t, 1), Ease.OutBack);
    }

    public void SetBadgeCount(int count)
    {
        // 99 shows as "99" and 100 as "99+". Zero is written as "0", since hiding is up to
        // SetBadgeState.
        if (BadgeCount != null) BadgeCount.Text = count > 99 ? "99+" : $"{count}";
    }

    public void SetIsOn(bool isOn)
    {
        if (IsOn == isOn) return;
        IsOn = isOn;
        SelectedContents.Active = isOn;
        NonSelectedContents.Active = !isOn;
        // Stopping the old tween before reading the height lets a button caught halfway, say at 6,
        // go on from 6 without two tweens pulling at it.
        Tween.KillAll(this);
        var from = Raised.AnchoredPosition.Y;
        Tween.Value(this, from, isOn ? Rise : 0, RiseTime, y => Raised.AnchoredPosition = new(0, y), isOn ? Ease.OutBack : Ease.OutQuad);
    }
}
