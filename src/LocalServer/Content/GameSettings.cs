using System.Globalization;

namespace Hidamari.LocalServer.Content;

/// <summary>Numbers of the balance that the client needs as well.</summary>
static class GameSettings
{
    public static int Setting(this MemoryDatabase masters, string key) =>
        int.Parse(masters.GameSettingMasterTable.FindBySettingKey(key)!.Value, CultureInfo.InvariantCulture);
}
