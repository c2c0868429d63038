namespace Hidamari.Client.Domain.Absence;

/// <summary>Pictures of what the cats did while the player was away.</summary>
public sealed class LeavingReportFactory(MasterContainer masterContainer)
{
    /// <summary>Shown when no other is due.</summary>
    const int Usual = 1;

    /// <summary>The load path of one that is due now, drawn at random.</summary>
    public string GetLeavingReportImageNames(DateTime now)
    {
        var table = masterContainer.Loaded.LeavingReportImageMasterTable;
        var due = table.All.Where(row => Period.Read(row.StartAt, row.EndAt).Contains(now)).ToArray();
        return (due.Length > 0 ? due[Random.Shared.Next(due.Length)] : table.FindById(Usual).Found(Usual)).ImageName;
    }
}
