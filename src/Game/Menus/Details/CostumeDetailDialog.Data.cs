using Hidamari.Game.Domain.Costumes;

namespace Hidamari.Game.Menus.Details;

/// <summary>Shows a costume on its cat.</summary>
public sealed partial class CostumeDetailDialog
{
    public sealed record Input(Costume CostumeData);
    public sealed record Output;
}
