using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Server.Users;
using Hidamari.Game.Debugging.Sheet;
using Hidamari.Game.Shops.Adverts;

namespace Hidamari.Game.Debugging.Pages;

/// <summary>What lies between the game and the machine.</summary>
public sealed class DebugSystemGame : DebugPage
{
    public const string PageName = "システム(ゲーム)";

    public override string Title => PageName;

    protected internal override void Fill()
    {
        AddLink("広告関連", () => new DebugAdvertising());
        AddLink("グラフィック", () => new DebugGraphicsGame());
    }
}

/// <summary>For the player that somebody is trying out.</summary>
public sealed class DebugAdvertisingSettings
{
    public static DebugAdvertisingSettings Instance { get; } = new();

    public IAdvertisingMoviePlayer? AdvertisingMoviePlayer { get; set; }
    public bool FailurePlayMovieInDummy { get; set; }
}

sealed class DebugAdvertising : DebugPage
{
    const float LoadSeconds = 30;

    static readonly CueSoundData noSound = new("", "", "", "", CueSoundCategory.Bgm);

    static DebugAdvertisingSettings Settings => DebugAdvertisingSettings.Instance;

    public override string Title => "広告";

    protected internal override void Fill()
    {
        AddButton("広告読込再生", () => Settings.AdvertisingMoviePlayer?.StartPlayMovieWithLoad(LoadSeconds).Forget());
        AddSwitch("ダミープレイヤーの広告読込を失敗させる", Settings.FailurePlayMovieInDummy, isOn =>
        {
            Settings.FailurePlayMovieInDummy = isOn;
            AppCueSoundPlayer.Instance.PauseWithCategory(CueSoundCategory.Bgm);
        });
        AddSwitch("ダミープレイヤーの広告読込を失敗させる2", Settings.FailurePlayMovieInDummy, isOn =>
        {
            Settings.FailurePlayMovieInDummy = isOn;
            AppCueSoundPlayer.Instance.Pause(noSound);
        });
        // A desktop has none of the three.
        AddLabel("ID");
        AddLabel("IDFV:");
        AddLabel("IDFA:");
        AddLabel("国コード:" + CountryGetter.GetCountry());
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
