using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Managers;

/// <summary>What was ordered since the last batch took everything along.</summary>
sealed class OrderQueue
{
    public List<IAssetOrder> Assets { get; private init; } = [];
    public List<RawAssetOrder> RawAssets { get; private init; } = [];
    public List<SceneOrder> Scenes { get; private init; } = [];
    public List<string> Downloads { get; private init; } = [];

    public OrderQueue TakeAll()
    {
        var taken = new OrderQueue { Assets = [.. Assets], RawAssets = [.. RawAssets], Scenes = [.. Scenes], Downloads = [.. Downloads] };
        Assets.Clear();
        RawAssets.Clear();
        Scenes.Clear();
        Downloads.Clear();
        return taken;
    }

    /// <summary>The orders of a failed batch run again with the next one, before those that came meanwhile.</summary>
    public void PutBack(OrderQueue failed)
    {
        Assets.InsertRange(0, failed.Assets);
        RawAssets.InsertRange(0, failed.RawAssets);
        Scenes.InsertRange(0, failed.Scenes);
        Downloads.InsertRange(0, failed.Downloads);
    }
}
