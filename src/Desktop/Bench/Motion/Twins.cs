/*
 * Measures the share of frames in which two or more of the shown guests carry the same customer
 * Id.
 */
using Hidamari.Game.Restaurant.Service.Customers;
using System.Globalization;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>A guest who is in the restaurant twice.</summary>
sealed class Twins(CustomerAreaManager customers) : IMeasure
{
    int frames, doubled;

    public void Look(IReadOnlyList<Moment> figures)
    {
        var shown = figures.Select(figure => figure.Figure).ToHashSet();
        // Frames without a double, even empty ones, count too: 60 doubled of 1200 give 5 %.
        frames++;
        if (customers.Characters.Where(guest => shown.Contains(guest.Body)).CountBy(guest => guest.CustomerData!.Id).Any(guest => guest.Value > 1)) doubled++;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{100.0 * doubled / Math.Max(1, frames),5:0} %  of the time a guest could meet themselves");
}
