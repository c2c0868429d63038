namespace Hidamari.Game.Costumes;

/// <summary>Whether the player wants to hear no more that costumes come off at night.</summary>
public sealed class CostumeChangeLocalSaveData() : LocalSaveData<CostumeChangeLocalSaveData.JsonData>("CostumeChangeLocalSaveData")
{
    public sealed class JsonData
    {
        public bool IgnoreChangeDialog;
    }

    public bool GetIgnoreChangeDialog() => Data.IgnoreChangeDialog;
    public void SaveIgnoreChangeDialog(bool ignore) => Change(d => d.IgnoreChangeDialog = ignore);
}
