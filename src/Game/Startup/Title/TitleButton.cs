using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using R3;

namespace Hidamari.Game.Startup.Title;

/// <summary>A part of the title that can be tapped; it gives way a little under the finger.</summary>
public sealed class TitleButton : Component, IPointerDown, IPointerUp, IPointerClick
{
    readonly Subject<Unit> onClick = new();

    public Observable<Unit> OnClick => onClick;

    public void OnPointerDown(PointerEvent e) => Transform.LocalScale = new(.95f, .95f, 1);
    public void OnPointerUp(PointerEvent e) => Transform.LocalScale = new(1, 1, 1);
    public void OnPointerClick(PointerEvent e) => onClick.OnNext(Unit.Default);
}
