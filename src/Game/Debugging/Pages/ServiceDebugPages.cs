using Hidamari.Game.Debugging.Sheet;
using Hidamari.Game.Shops.Attribution;

namespace Hidamari.Game.Debugging.Pages;

/// <summary>Sends what a player's first evening sends at its end.</summary>
public sealed class AttributionDebugPage(IAttribution attribution) : DebugPage
{
    public const string PageName = "Attribution Event 送信テスト";

    public override string Title => PageName;

    protected internal override void Fill() => AddButton("チュートリアル突破", attribution.SendEndTutorial);
}

/// <summary>Lets something go wrong, to see who hears of it.</summary>
public sealed class CrashReportDebugPage : DebugPage
{
    public const string PageName = "CrashReport";

    public override string Title => PageName;

    protected internal override void Fill() => AddButton("例外を発生させる", () => throw new CrashReportTestException(PageName + "のテスト用の例外です"));
}

public sealed class CrashReportTestException(string message) : Exception(message);
