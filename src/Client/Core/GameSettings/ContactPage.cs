namespace Hidamari.Client.Core.GameSettings;

/// <summary>Where players get help. An address without a host is a page of the game server.</summary>
public static class ContactPage
{
    public static string GetContactUsUrl(this GameSettingFactory settings)
    {
        var address = settings.GetString("contact_us_url");
        return address.StartsWith('/') ? GlobalSettings.Instance.ServerEnvironment.ApiRootUrl + address : address;
    }
}
