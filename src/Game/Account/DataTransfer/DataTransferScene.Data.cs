namespace Hidamari.Game.Account.DataTransfer;

/// <summary>Moves the player's account to another device.</summary>
public sealed partial class DataTransferScene
{
    public sealed class Input
    {
        public bool IsBackButtonVisible { get; set; }
        public bool EnableTimeCycleObserve { get; set; }
    }
}
