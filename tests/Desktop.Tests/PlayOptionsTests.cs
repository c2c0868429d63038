/*
 * Checks how the command line for playing is read, where one wrong word makes the whole result
 * null, and that a web server which is not the game's is turned down.
 */
using System.Net;
using System.Net.Sockets;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Screens.Navigation;

namespace Hidamari.Desktop.Tests;

public sealed class PlayOptionsTests
{
    [Theory]
    [InlineData("--sceen Title")]
    [InlineData("Title")]
    [InlineData("--scene")]
    [InlineData("--scene Tittle")]
    [InlineData("--scene --phone")]
    [InlineData("--server")]
    [InlineData("--server 127.0.0.1:8080")]
    [InlineData("--phone pear")]
    [InlineData("--phone ios Title")]
    public void Nothing_starts_by_a_misspelt_command(string written) => Assert.Null(PlayOptions.Read(written.Split(' ')));

    [Fact]
    public void Options_come_in_any_order()
    {
        // --phone without a value stands for Android, even with another option behind it, and
        // "shop" finds its scene in lower case.
        var options = PlayOptions.Read(["--phone", "--server", "http://127.0.0.1:8080", "--scene", "shop"])!;
        Assert.Equal((PlatformType.Android, "http://127.0.0.1:8080", SceneName.Shop), (options.Phone, options.Server, options.Scene));
    }

    [Fact]
    public async Task Another_program_is_not_taken_for_a_server_of_the_game()
    {
        // Port 0 lets the system pick a free one, which LocalEndpoint then tells.
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        // Runs beside the test, because the test itself must accept the connection and answer it.
        // The answer is valid HTTP with an empty body, and a result other than null is the
        // refusal.
        var asked = Task.Run(() => OtherServer.Use($"http://{other.LocalEndpoint}"));
        using var caller = await other.AcceptTcpClientAsync();
        await caller.GetStream().WriteAsync("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n"u8.ToArray());
        Assert.NotNull(await asked);
    }
}
