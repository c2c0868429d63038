/*
 * Holds the wishes of whoever draws furniture and the page that sets them. FieldsDebugPage writes
 * to the reactive properties of FieldsDebugSettings.Instance, and whoever subscribes to them hears
 * of it at once.
 */
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Game.Debugging.Pages;

/// <summary>For whoever draws furniture: which cells it takes, and its picture anew.</summary>
public sealed class FieldsDebugSettings
{
    public static FieldsDebugSettings Instance { get; } = new();

    public ReactiveProperty<bool> OnDrawType { get; } = new();
    public ReactiveProperty<bool> OnDraw { get; } = new();

    /// <summary>The picture's id. The same one again is a new wish.</summary>
    public ReactiveProperty<int> OnReloadFurniture { get; } = new();
}

public sealed class FieldsDebugPage : DebugPage
{
    public const string PageName = "フィールド";

    /// <summary>
    /// Typing only stores the id here, and the button sends it. It is 0 until a whole number is
    /// typed.
    /// </summary>
    int resourceId;

    public override string Title => PageName;

    protected internal override void Fill()
    {
        var settings = FieldsDebugSettings.Instance;
        AddSwitch("専有マスType : 2D", settings.OnDrawType.Value, isOn => settings.OnDrawType.Value = isOn, "ON : 2D, OFF : 3D");
        AddSwitch("専有マス表示", settings.OnDraw.Value, isOn => settings.OnDraw.Value = isOn, "ON : 表示, OFF : 非表示");
        // OnNext instead of setting Value, which would swallow an unchanged id: 12 pressed twice
        // must reload twice.
        AddButton("家具リロードButton", () => settings.OnReloadFurniture.OnNext(resourceId), "編集する画像Idを入力した状態で押してください");
        AddInput("家具画像のId", "0", typed => resourceId = Numbers.ReadWhole(typed), "入力", "編集する画像のIdを入力してください");
    }
}
