/*
 * The store page of the main-game menu. Its switches, slider and mask field write to the shared
 * DebugMainGameSettings, while the two buttons work on the saved record: one stores a snapshot of
 * the running restaurant, the other clears it.
 */
using Hidamari.Game.Debugging.Sheet;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Debugging.Pages;

public sealed partial class DebugMainGame
{
    sealed class StoreDebugPage(MainRestaurantLocalSaveData record) : DebugPage
    {
        public override string Title => "店舗";

        protected internal override void Fill()
        {
            AddSwitch("店舗デバッグ", Settings.EnableStoreDebug, isOn => Settings.EnableStoreDebug = isOn);
            // The numbers are joined without a separator, so 2, 4 and 1 read as 241.
            AddLabel("待機列の人数 : " + (Settings.WaitingQueueRequiredSeats is [] ? "なし" : string.Concat(Settings.WaitingQueueRequiredSeats)));
            AddButton("店舗保存", Save);
            AddButton("店舗情報削除", record.ClearMainRestaurantSnapShotData);
            // A percentage behind a switch: anything above 0 shows as on, but switching writes
            // only 100 or 0.
            AddSwitch("店舗の客をランダムに上書きする", Settings.OverrideCustomer > 0, isOn => Settings.OverrideCustomer = isOn ? 100 : 0);
            AddSwitch("ランダム生成の客を調整する", Settings.AutoSelectCustomer, isOn => Settings.AutoSelectCustomer = isOn);
            AddSwitch("全てのテーブルを使用する", Settings.UseAllTable, isOn => Settings.UseAllTable = isOn);
            AddSlider("店舗の速度を上書き", Settings.StoreSpeedOverride, max: 3, speed => Settings.StoreSpeedOverride = speed);
            // Text that is no whole number gives 0, which lifts the override.
            AddInput("マスク使用1:ON/2:OFF", "", typed => Settings.UseMask = Numbers.ReadWhole(typed));
        }

        /// <summary>Only while there is a restaurant.</summary>
        void Save()
        {
            if (World.Scenes.Find<MainAreaManager>() is { } restaurant) record.SetRestaurantSnapshot(restaurant.CreateRestaurantSnapShot());
        }
    }
}
