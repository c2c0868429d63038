/*
 * The main-game page, with two controls for day and night and links to the camera, store and
 * tutorial pages. Those pages are nested in this partial class and so can use its private
 * Settings. The two constructor arguments are only passed on to them. The settings live in one
 * static instance, so they outlast the pages, and a page filled again shows the present values.
 */
using Hidamari.Game.Debugging.Sheet;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Debugging.Pages;

/// <summary>The restaurant, its map and the first evening.</summary>
public sealed partial class DebugMainGame(MainRestaurantLocalSaveData restaurantLocalSaveData, IMainMapCameraDataRepository mainMapCameraDataRepository) : DebugPage
{
    static DebugMainGameSettings Settings => DebugMainGameSettings.Instance;

    public const string PageName = "メインゲーム";

    public override string Title => PageName;

    protected internal override void Fill()
    {
        // Only ever raises the flag; pressing again does not lower it.
        AddButton("強制昼夜切り替え", () => Settings.ForceChangeTimeCycle = true);
        // A reactive property, so subscribers hear of the change at once.
        AddSwitch("昼夜切り替え無効", Settings.DisableChangeTimeCycle.Value, isOn => Settings.DisableChangeTimeCycle.Value = isOn);
        AddLink("カメラ", () => new CameraDebugPage(mainMapCameraDataRepository));
        AddLink("店舗", () => new StoreDebugPage(restaurantLocalSaveData));
        AddLink("チュートリアル", () => new TutorialDebugPage());
    }

    sealed class TutorialDebugPage : DebugPage
    {
        public override string Title => "チュートリアル";

        protected internal override void Fill()
        {
            // The tutorial switches are plain flags: a change counts from the next time somebody
            // reads them.
            AddSwitch("チュートリアルAPI無効", Settings.DisableTutorialApi, isOn => Settings.DisableTutorialApi = isOn);
            AddSwitch("チュートリアルスキップ(次のステップへ進むと終了になる)", Settings.SkipTutorial, isOn => Settings.SkipTutorial = isOn);
            AddSwitch("チュートリアル動画スキップ", Settings.SkipTutorialMovie, isOn => Settings.SkipTutorialMovie = isOn);
            AddSwitch("チュートリアル営業スキップ", Settings.SkipTutorialOperation, isOn => Settings.SkipTutorialOperation = isOn);
            AddSwitch("チュートリアルクリア時の通信を失敗させる", Settings.FailedTutorialClearApi, isOn => Settings.FailedTutorialClearApi = isOn);
        }
    }
}
