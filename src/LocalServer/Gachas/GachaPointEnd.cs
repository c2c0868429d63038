using System.Globalization;

namespace Hidamari.LocalServer.Gachas;

/// <summary>Until when points can be exchanged. Kept with them, since the next run of an event has another end.</summary>
sealed record GachaPointEnd(int GroupId, long Time) : IUserRecord
{
    public string Id => GroupId.ToString(CultureInfo.InvariantCulture);
}
