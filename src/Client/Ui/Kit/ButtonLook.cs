using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>The colours of buttons with a caption. Each has a large form, 108 high, and a small one, 72 high.</summary>
public sealed record ButtonLook(string Large, string Small, Color Ink)
{
    public static readonly ButtonLook
        /// <summary>The usual way forward.</summary>
        Teal = new(Sprites.LargeTeal, Sprites.SmallTeal, TextLook.Cream),
        /// <summary>What costs or excites.</summary>
        Coral = new(Sprites.LargeCoral, Sprites.SmallCoral, TextLook.Cream),
        Mustard = new(Sprites.LargeMustard, Sprites.SmallMustard, TextLook.Ink),
        /// <summary>Back, close, no.</summary>
        Paper = new(Sprites.LargePaper, Sprites.SmallPaper, TextLook.Ink);
}
