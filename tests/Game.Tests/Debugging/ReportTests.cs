/*
 * Sends reports from the debug page of a running game to a ChatService and looks at what arrives,
 * what the page says and what the log holds. OpenPage gives the address, token and channel to the
 * page, so a test chooses success or a kind of failure there or on the service. A report consists
 * of a picture and a text file, and the text goes into the thread of the picture's message. Two
 * tests go further down: one calls the clients without the page, and another gives no address at
 * all.
 */
using System.Globalization;
using System.Text;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Windows;
using Hidamari.Game.Debugging.Reports;
using Hidamari.Game.Debugging.Reports.Slack;
using Hidamari.Game.Debugging.Sheet;
using SkiaSharp;

namespace Hidamari.Game.Tests.Debugging;

/// <summary>From the page in the running game to a small chat service.</summary>
[Trait("speed", "slow")]
public sealed class ReportTests : IClassFixture<ProjectFolder>, IDisposable
{
    const string Send = "レポートを送信";

    readonly ChatService chat = new();
    readonly List<string> log = [];
    /// <summary>
    /// The hidden window gives real pixels to look at. Its size, 270 by 480, is repeated in Decode
    /// and must stay the same there.
    /// </summary>
    readonly GameHost host = new(Window.Open(new("test", 270, 480, IsHidden: true)), SimulatedMachine.Noon);

    public ReportTests()
    {
        CultureInfo.CurrentUICulture = new("ja");
        Log.Recorded += Keep;
    }

    void Keep(LogEntry entry)
    {
        // Lines can be recorded on other threads, so adding to the list needs the lock.
        lock (log) log.Add($"{entry.Kind}: {entry.Message}");
    }

    public void Dispose()
    {
        // The listener goes first, as Log is global and would otherwise hold on to this test. The
        // service goes last, after the game that talks to it.
        Log.Recorded -= Keep;
        host.Dispose();
        chat.Dispose();
    }

    Driver OpenPage(string address, string token = ChatService.Token)
    {
        host.World.RunUntil(DebugExhibit.OpenAsync(host, new(address, token, ChatService.Channel), SlackReportPage.PageName));
        host.Skip(1);
        return new(host);
    }

    [Fact]
    public void A_report_shows_the_game_without_the_menu_and_has_the_log_in_its_thread()
    {
        var player = OpenPage(chat.Address);
        // The shades are counted while the menu is open, as a measure for the picture that is sent
        // later.
        var (menu, paper) = (host.World.Scenes.Find<DebugSheet>()!, Shades(host.TakePicture()));
        Log.Info("The soup is hot.");
        player.Click(Send);
        // The menu goes only at the end of a report, so both files have arrived by then.
        player.WaitUntil(() => !menu.Object.Active, "for the menu to go at the end of a report");

        Assert.Equal(["png", "txt"], chat.Files.Select(file => file.Name[^3..]));
        // The length promised before the upload must be that of the bytes that came.
        Assert.All(chat.Files, file => Assert.Equal((file.Length, ChatService.Channel), (file.Bytes.Length, file.Channel)));
        // The picture starts the thread, and the text file names the ts that the service gave for
        // F1.
        Assert.Equal((null, "1700.F1"), (chat.Files[0].Thread, chat.Files[1].Thread));
        Assert.Equal(chat.Files[0].Name[..^4], chat.Files[1].Name[..^4]);
        // The plain menu has few colours along its edge, while the game has many, so a picture
        // without the menu shows over ten times as many.
        Assert.True(Shades(Decode(chat.Files[0].Bytes)) > 10 * paper, "The menu covers the game in the picture.");
        var text = Encoding.UTF8.GetString(chat.Files[1].Bytes);
        Assert.StartsWith($"----- AdditionalLog -----{Environment.NewLine}server_environment=prd\nuser_id=", text);
        Assert.Contains("The soup is hot.", text);
        // The log goes to everyone in the channel, so neither the token nor the address may stand
        // in it.
        Assert.DoesNotContain(ChatService.Token, text);
        Assert.DoesNotContain(chat.Address, text);
    }

    [Fact]
    public void Any_file_name_arrives_and_a_message_leaves_out_what_it_lacks()
    {
        OpenPage(chat.Address);
        var client = new SlackApiClient(chat.Address, ChatService.Token);
        // The name has quotes, a backslash, an ampersand and Japanese letters, each of which must
        // survive the way through query and form. The content abc gives the length 3.
        var shared = host.World.RunUntil(new HighLevelSlackApiClient(client).UploadFileAsync(new("abc", "The \"best\" \\ soup & なべ.txt", "text") { ChannelId = ChatService.Channel }));
        Assert.Equal((SlackRequestResult.Success, "1700.F1"), (shared.Result, shared.ParentTimestamp));
        Assert.Equal(("The \"best\" \\ soup & なべ.txt", 3), (chat.Files[0].Name, chat.Files[0].Length));

        var posted = host.World.RunUntil(client.PostMessageAsync(new(ChatService.Channel, "Ready!") { IconName = ":ramen:" }));
        // The service echoes the form, so a field without a value would show up here if it were
        // sent.
        Assert.Equal($"channel={ChatService.Channel} text=Ready! icon_emoji=:ramen:", posted.ParentTimestamp);
    }

    /// <summary>How many colours lie where the menu's edge would be.</summary>
    static int Shades(Snapshot picture) => Enumerable.Range(0, picture.Height / 2).Select(y => picture[3, y]).Distinct().Count();

    static Snapshot Decode(byte[] png)
    {
        // Decodes to the window's size in RGBA, so that Shades reads the same column as in the
        // host's own picture.
        using var bitmap = SKBitmap.Decode(png, new SKImageInfo { ColorType = SKColorType.Rgba8888, AlphaType = SKAlphaType.Premul, Width = 270, Height = 480 });
        return new(bitmap.Width, bitmap.Height, bitmap.Bytes);
    }

    [Theory]
    [InlineData("refused", "invalid_auth")]
    [InlineData("unreadable", "invalid start of a value")]
    [InlineData("absent", "refused")]
    [InlineData("forgetful", "30 seconds")]
    public void A_failure_is_a_sentence_on_the_page_and_the_game_goes_on(string service, string reason)
    {
        // Any request then gets a page instead of JSON, which the client cannot parse.
        if (service == "unreadable") chat.Answer = "<html>Sorry</html>";
        chat.IsForgetful = service == "forgetful";
        // Nothing is expected to listen on port 9, so the connection itself fails. Another token
        // makes the service answer invalid_auth.
        var player = OpenPage(service == "absent" ? "http://127.0.0.1:9" : chat.Address, service == "refused" ? "another" : ChatService.Token);
        player.Click(Send);
        // The service never names a message for the file, so the game has to reach its limit of 30
        // seconds.
        if (service == "forgetful") player.Pass(30);   // in one go: each look at the page draws it
        player.WaitUntil(() => player.Texts.Any(text => text.Contains(reason)), $"for the page to say \"{reason}\"", longest: 1);

        Assert.True(player.CanClick(Send));
        Assert.Equal(SceneName.MainFieldScene, SceneManager.Instance.CurrentSceneName);
        // One failure makes one warning, with the same reason as on the page.
        Assert.Single(log, line => line.StartsWith("Warning", StringComparison.Ordinal) && line.Contains(reason));
        // A failure must not surface as an exception, and the log lines must not give away the
        // token or the address.
        Assert.DoesNotContain(log, line => line.StartsWith("Exception", StringComparison.Ordinal) || line.Contains(ChatService.Token) || line.Contains("127.0.0.1"));
    }

    [Fact]
    public void Without_an_address_the_button_says_so_and_sends_nothing()
    {
        var player = OpenPage("");
        player.Click(Send);
        player.Pass(2);
        Assert.Contains("送信先が設定されていないので、送れません", player.Texts);
        // The button has its old label again, so it is ready for another try.
        Assert.Contains(Send, player.Texts);
        Assert.Empty(chat.Files);
    }
}
