using Hidamari.Game.Domain.Decorations;

namespace Hidamari.Game.Menus.Details;

/// <summary>Tells what a decoration does and where it belongs.</summary>
public sealed partial class DecorationDetailDialog
{
    public sealed record Input(Decoration DecorationData);
    public sealed record Output;
}
