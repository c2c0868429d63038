/*
 * Turns pointer events into two streams, one for the press and one for the click, and scales the
 * object to .95 between down and up.
 */
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using R3;

namespace Hidamari.Game.Ui.Kit;

/// <summary>Gives way a little under the finger. Its events tell whether it was enabled.</summary>
public sealed class BarButton : Component, IPointerDown, IPointerUp, IPointerClick
{
    readonly Subject<bool> click = new(), down = new();

    public Observable<bool> OnClickAsObservable => click;
    public Observable<bool> OnDownAsObservable => down;
    /// <summary>
    /// Doesn't block anything: a disabled button still shrinks and still sends, but with false, so
    /// listeners must check the value.
    /// </summary>
    public bool IsEnable { get; set; } = true;

    public void OnPointerDown(PointerEvent e)
    {
        Transform.LocalScale = new(.95f, .95f, 1);
        down.OnNext(IsEnable);
    }

    public void OnPointerUp(PointerEvent e) => Transform.LocalScale = new(1, 1, 1);
    public void OnPointerClick(PointerEvent e) => click.OnNext(IsEnable);
}
