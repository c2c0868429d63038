using System.Globalization;

namespace Hidamari.LocalServer.Gachas;

/// <summary>Until when points can be exchanged. Kept with them, since the next run of an event has another end.</summary>
/// <param name="Moved">So many have gone on as everyday points.</param>
sealed record GachaPointEnd(int GroupId, long Time, int Moved = 0) : IUserRecord
{
    public string Id => GroupId.ToString(CultureInfo.InvariantCulture);
}
