namespace Hidamari.Game.Restaurant.Screen.StoreLevelUp;

/// <summary>Names one reward of a new level of the restaurant.</summary>
public sealed class StoreLevelUpRewardDialog : DialogBase
{
    /// <param name="PicturePath">Of what the text names.</param>
    public sealed record Input(string BodyText, string PicturePath) : IDialogInput<Output>;

    public sealed record Output;
}
