using Hidamari.Engine.Logging;
using Tmds.DBus.Protocol;

namespace Hidamari.Engine.Notices;

/// <summary>Asks the desktop to show messages beside its windows. On a machine without that service nothing is shown.</summary>
sealed class DesktopNotices
{
    /// <summary>In place of the desktop's number of a message that it does not show.</summary>
    public const uint None = 0;

    const string Service = "org.freedesktop.Notifications", Place = "/org/freedesktop/Notifications";

    public Task<uint> ShowAsync(string sender, string title, string body) => AskAsync(async bus =>
        await bus.CallMethodAsync(Message(bus, sender, title, body), static (Message answer, object? _) => answer.GetBodyReader().ReadUInt32()));

    public Task CloseAsync(uint shown) => shown == None ? Task.CompletedTask : AskAsync(async bus =>
    {
        await bus.CallMethodAsync(Close(bus, shown));
        return None;
    });

    static async Task<uint> AskAsync(Func<DBusConnection, Task<uint>> ask)
    {
        if (DBusAddress.Session is not { } address) return None;
        try
        {
            using var bus = new DBusConnection(address);
            await bus.ConnectAsync();
            return await ask(bus);
        }
        catch (DBusExceptionBase e)
        {
            Log.Info($"The desktop shows no messages: {e.Message}");
            return None;
        }
    }

    static MessageBuffer Message(DBusConnection bus, string sender, string title, string body)
    {
        using var call = bus.GetMessageWriter();
        call.WriteMethodCallHeader(Service, Place, Service, "Notify", "susssasa{sv}i");
        call.WriteString(sender);
        call.WriteUInt32(None);                    // replaces no other
        call.WriteString("applications-games");    // the picture beside it
        call.WriteString(title);
        call.WriteString(body);
        call.WriteArray(Array.Empty<string>());    // no buttons
        call.WriteDictionary(new Dictionary<string, VariantValue>());
        call.WriteInt32(-1);                       // for as long as the desktop likes
        return call.CreateMessage();
    }

    static MessageBuffer Close(DBusConnection bus, uint shown)
    {
        using var call = bus.GetMessageWriter();
        call.WriteMethodCallHeader(Service, Place, Service, "CloseNotification", "u");
        call.WriteUInt32(shown);
        return call.CreateMessage();
    }
}
