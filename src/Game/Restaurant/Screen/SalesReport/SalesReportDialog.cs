using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Restaurant.Screen.SalesReport;

/// <summary>What was sold in a day, dish by dish.</summary>
public sealed class SalesReportDialog : DialogBase
{
    /// <param name="MenuList">The lines in their order.</param>
    /// <param name="TotalEffect">What each like was worth.</param>
    /// <param name="DialogOpenDuration">Seconds after which it closes by itself.</param>
    public sealed record Input(int TotalCustomerCount, List<Order> MenuList, decimal Sales, double Good, double TotalEffect, decimal Total, float DialogOpenDuration) : IDialogInput<Output>
    {
        /// <summary>Beside the date.</summary>
        public Caption Hours { get; init; } = SceneText.MainScreen.Day;
    }

    /// <param name="Sum">How many were sold.</param>
    public sealed record Order(MainMenu Menu, int Sum);

    public sealed record Output;
}
