/*
 * Feeds the sales report. The model passes the figures of the dialog's input through unchanged,
 * and the presenter turns its orders into lines with a share, a favourite mark and a picture.
 * PrepareAsync has to finish before the lines are read, as Lines is empty until then. Close
 * completes the dialog's result.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Restaurant;
using Sprite = Hidamari.Engine.Graphics.Sprite;

namespace Hidamari.Game.Restaurant.Screen.SalesReport;

public sealed class SalesReportDialogModel(SalesReportDialog.Input input, AppDateTime dateTime) : DialogModelBase
{
    public int TotalCustomerCount => input.TotalCustomerCount;
    public decimal Sales => input.Sales;
    public double Good => input.Good;
    public double TotalEffect => input.TotalEffect;
    public decimal Total => input.Total;
    public float DialogOpenDuration => input.DialogOpenDuration;
    public DateTime Today => dateTime.Now;
    public string Hours => input.Hours.Text;
    public IReadOnlyList<SalesReportDialog.Order> Orders => input.MenuList;

    /// <summary>
    /// Only the first call sets the result; a later one is ignored instead of throwing, so a tap
    /// and the countdown may both arrive.
    /// </summary>
    public void Close() => ResultCompletionSource.TrySetResult(new SalesReportDialog.Output());
}

/// <param name="Share">Of the dish that was sold most.</param>
/// <param name="IsFavourite">It is that dish, or the first of several.</param>
public sealed record SalesReportLine(MainMenu Menu, int OrderCount, float Share, bool IsFavourite)
{
    /// <summary>None while it loads, or when the dish has no picture.</summary>
    public Sprite? Picture { get; set; }
    public decimal Income => (decimal)Menu.Price * OrderCount;
}

public sealed class SalesReportDialogPresenter(SalesReportDialogModel model, IAssetManager assetManager)
{
    public SalesReportDialogModel Model => model;
    public CueSoundData? SalesSlipSoundData { get; private set; }
    public IReadOnlyList<SalesReportLine> Lines { get; private set; } = [];

    public async Task PrepareAsync()
    {
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.SalesSlipCueName, sound => SalesSlipSoundData = sound);
        var favourite = model.Orders.MaxBy(order => order.Sum);
        // Shares are measured against the best sum: 30 orders against a best of 40 give .75. The
        // lower limit of 1 keeps the division from dividing by zero when nothing was sold, and
        // each share is then 0.
        Lines = [.. model.Orders.Select(order => new SalesReportLine(order.Menu, order.Sum, order.Sum / (float)Math.Max(1, favourite!.Sum), order == favourite))];
        // Each callback holds its own line, so pictures may arrive in any order.
        foreach (var line in Lines) assetManager.LoadPicture($"Images/Dishes/{line.Menu.Id}", picture => line.Picture = picture);
        await assetManager.WaitAsync();
    }
}
