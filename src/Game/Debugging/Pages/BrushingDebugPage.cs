/*
 * Offers the switches for trying out the brushing and shows what the cat likes. Fill takes the
 * state of each switch from the one BrushingDebugSettings instance, and the callbacks write back
 * to it.
 */
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Game.Debugging.Pages;

/// <summary>The brushing. The touch areas show and go at once, over the cat that is being brushed.</summary>
public sealed class BrushingDebugPage : DebugPage
{
    public const string PageName = "ブラッシング";

    /// <summary>
    /// Tells the three status labels at the end of the page apart.
    /// </summary>
    static readonly Color black = new(0, 0, 0), after = Color.Hex("#990000"), before = Color.Hex("#003366");

    public override string Title => PageName;

    protected internal override void Fill()
    {
        var settings = BrushingDebugSettings.Instance;
        AddLabel("■制限時間上書き（プレイ前に入力）※終了後0");
        // The field shows 0 whatever limit is set. Typed text that is no number also sets 0,
        // because Numbers.Read falls back to it.
        AddInput("　制限時間入力", "0", typed => settings.BrushingTimeLimit = Numbers.Read(typed), "入力");
        AddSwitch("■一時停止", settings.OnDebugPause.Value, isOn => settings.OnDebugPause.Value = isOn);
        AddSwitch("■当たり判定表示", settings.IsVisibleBoundingBox, isOn => settings.IsVisibleBoundingBox = isOn);
        AddSwitch("■エリア外に出てもドラッグを続行", settings.CanOutArea, isOn => settings.CanOutArea = isOn);
        AddLabel("■姿勢/部位の偏好状態(プレイ中表示)");
        AddLabel(settings.PostureStatus, black);
        AddLabel(settings.AfterLikeStatus, after);
        AddLabel(settings.BeforeLikeStatus, before);
    }
}
