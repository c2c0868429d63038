using System.Net;
using System.Net.Sockets;

namespace Hidamari.Game.Tests.Server;

static class Listening
{
    /// <summary>On a port of this machine that is free. Returns the address.</summary>
    public static string StartAnywhere(this HttpListener listener)
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        var address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}";
        probe.Stop();
        listener.Prefixes.Add(address + "/");
        listener.Start();
        return address;
    }
}
