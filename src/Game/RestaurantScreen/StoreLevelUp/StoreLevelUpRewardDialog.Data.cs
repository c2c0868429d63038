namespace Hidamari.Game.RestaurantScreen.StoreLevelUp;

/// <summary>Names one reward of a new level of the restaurant.</summary>
public sealed partial class StoreLevelUpRewardDialog
{
    public sealed record Input(string BodyText);

    public sealed record Output;
}
