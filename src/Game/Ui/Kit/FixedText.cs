using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;
using Hidamari.Masters;

namespace Hidamari.Game.Ui.Kit;

/// <summary>Shows a fixed text from the moment on at which it is seen, for parts that are built before the master data is there.</summary>
public sealed class FixedText(SceneTextId text, TextStyle style) : Label("", style)
{
    protected override void OnEnable() => Text = text.ToText();
}
