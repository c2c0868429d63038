/*
 * Links to the pages for adverts and graphics. DebugSystemGame hands the movie player on to
 * DebugAdvertising, which starts an advert, sets whether the dummy player's loading fails and
 * lists the device's ids. DebugGraphicsGame only calls QualityUtility.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Server.Users;
using Hidamari.Game.Debugging.Sheet;
using Hidamari.Game.Shops.Adverts;

namespace Hidamari.Game.Debugging.Pages;

/// <summary>What lies between the game and the machine.</summary>
public sealed class DebugSystemGame(IAdvertisingMoviePlayer player) : DebugPage
{
    public const string PageName = "システム(ゲーム)";

    public override string Title => PageName;

    protected internal override void Fill()
    {
        AddLink("広告関連", () => new DebugAdvertising(player));
        AddLink("グラフィック", () => new DebugGraphicsGame());
    }
}

sealed class DebugAdvertising(IAdvertisingMoviePlayer player) : DebugPage
{
    const float LoadSeconds = 30;

    static readonly CueSoundData noSound = new("", "", "", "", CueSoundCategory.Bgm);

    static DebugAdvertisingSettings Settings => DebugAdvertisingSettings.Instance;

    public override string Title => "広告";

    protected internal override void Fill()
    {
        // Forget lets the click return at once, without waiting for the advert.
        AddButton("広告読込再生", () => player.StartPlayMovieWithLoad(LoadSeconds).Forget(), note: "--phone で起動したときだけ再生される");
        AddSwitch("ダミープレイヤーの広告読込を失敗させる", Settings.FailurePlayMovieInDummy, isOn =>
        {
            Settings.FailurePlayMovieInDummy = isOn;
            // Runs on switching off as well as on, and nothing on this page resumes the music.
            AppCueSoundPlayer.Instance.PauseWithCategory(CueSoundCategory.Bgm);
        });
        // Writes the same flag as the switch above. They differ only in how they pause: that one
        // by the Bgm category, this one by a single cue.
        AddSwitch("ダミープレイヤーの広告読込を失敗させる2", Settings.FailurePlayMovieInDummy, isOn =>
        {
            Settings.FailurePlayMovieInDummy = isOn;
            AppCueSoundPlayer.Instance.Pause(noSound);
        });
        // Only phones have them.
        AddLabel("advertisingId: なし");
        AddLabel("IDFV: なし");
        AddLabel("IDFA: なし");
        // Asked once, when the page is filled.
        AddLabel("国コード: " + (CountryGetter.GetCountry() ?? "なし"));
    }
}

sealed class DebugGraphicsGame : DebugPage
{
    public override string Title => "グラフィック";

    protected internal override void Fill()
    {
        AddButton("クオリティを高に設定する", QualityUtility.SetHighQuality);
        AddButton("クオリティを低に設定する", QualityUtility.SetLowQuality);
    }
}
