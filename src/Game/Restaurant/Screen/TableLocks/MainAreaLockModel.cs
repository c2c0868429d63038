/*
 * Turns the locked tables of the area into icon models and sends them out as one complete list,
 * which MainAreaLockView draws. Initialize has to come before UpdateTableLockState, which does
 * nothing while there is no area.
 */
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Restaurant.Service.Tables;

namespace Hidamari.Game.Restaurant.Screen.TableLocks;

public interface IMainAreaLockController
{
    void UpdateTableLockState();
}

/// <summary>The tables that the restaurant has, but not yet for guests.</summary>
public sealed class MainAreaLockModel(IDialogManager dialogManager) : IMainAreaLockController, IDisposable
{
    /// <summary>
    /// Keeps no last value: whoever subscribes after an update sees nothing until the next one.
    /// </summary>
    readonly Subject<IReadOnlyList<MainAreaLockIconModel>> onUpdate = new();
    IMainAreaManagerRoot? area;

    /// <summary>All icons anew.</summary>
    public Observable<IReadOnlyList<MainAreaLockIconModel>> OnUpdateTableLockState => onUpdate;

    public void Initialize(IMainAreaManagerRoot mainAreaManager) => area = mainAreaManager;

    public void UpdateTableLockState()
    {
        if (area != null) onUpdate.OnNext([.. area.GetLockedTables().Select(table => new MainAreaLockIconModel(table, dialogManager))]);
    }

    public void Dispose() => onUpdate.Dispose();
}

public sealed class MainAreaLockIconModel(MainAreaTable table, IDialogManager dialogManager)
{
    public MainAreaTable MainAreaTable => table;

    /// <summary>
    /// Tells the player the store level at which this table opens. The message is not awaited, so
    /// the click returns at once.
    /// </summary>
    public void OnClick() => dialogManager.TellAsync(SceneText.AreaLockDialog.Title, SceneText.AreaLockDialog.Body.ToText(table.TableData.OpenStoreLevel)).Forget();
}
