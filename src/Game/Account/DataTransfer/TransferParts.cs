using Hidamari.Engine.Text;

namespace Hidamari.Game.Account.DataTransfer;

/// <summary>What the dialogs of moving house have in common.</summary>
static class TransferParts
{
    public static SceneObject Line(float y) => new("Line", Place.Top(0, y, 784, 6)) { Pictures.Of(Sprites.DottedLine) };

    /// <summary>What the button above it costs.</summary>
    public static SceneObject Caution(float y, SceneTextId text) => Text(y, text, 29, TextLook.SoftInk);

    public static SceneObject Text(float y, SceneTextId text, float size, Color color) => new(text.Id, Place.Top(0, y, 800, 100))
    {
        new Label(text.ToText(), TextLook.Text(size, color) with { SmallestSize = 24, Horizontal = HorizontalAlignment.Center }),
    };
}
