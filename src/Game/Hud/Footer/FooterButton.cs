namespace Hidamari.Game.Hud.Footer;

/// <summary>A button of the bar. While it is on it stands higher and is filled with the colour of its ring.</summary>
public sealed class FooterButton(FooterButtonType type, RingButton button)
{
    const float Rise = 14, RiseTime = .22f;

    readonly RectTransform place = (RectTransform)button.Transform;
    readonly float rest = ((RectTransform)button.Transform).AnchoredPosition.Y;

    public FooterButtonType Type => type;
    public RingButton Button => button;
    public bool IsOn { get; private set; }
    public Observable<bool> OnClickAsObservable => button.OnClickAsObservable;

    public void SetIsOn(bool isOn)
    {
        if (IsOn == isOn) return;
        IsOn = isOn;
        button.SetSelected(isOn);
        Tween.KillAll(place);
        Tween.Value(place, place.AnchoredPosition.Y, rest + (isOn ? Rise : 0), RiseTime, y => place.AnchoredPosition = place.AnchoredPosition with { Y = y }, isOn ? Ease.OutBack : Ease.OutQuad);
    }
}
