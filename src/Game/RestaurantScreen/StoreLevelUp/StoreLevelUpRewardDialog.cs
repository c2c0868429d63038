using Hidamari.Game.Ui.Dialogs;

namespace Hidamari.Game.RestaurantScreen.StoreLevelUp;

/// <summary>Names one reward of a new level of the restaurant.</summary>
public sealed class StoreLevelUpRewardDialog : DialogBase
{
    public sealed record Input(string BodyText);

    public sealed record Output;
}
