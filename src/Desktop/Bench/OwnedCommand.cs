/*
 * Prints what the decorating screen costs at growing numbers of owned decorations. Run calls
 * Measure for each count, and each call opens a game of its own, so nothing owned carries over.
 * Measure gives the decorations first, then times the change to the screen, and only then the cost
 * of its frames.
 */
using System.Globalization;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Windows;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Bench;

/// <summary>./bench owned opens the decorating screen for players who own more and more, which it must not feel.</summary>
static class OwnedCommand
{
    public static int Run()
    {
        if (!CheckedPack.Prepare()) return 1;
        // The first opening makes ready what all later ones use.
        foreach (var count in (int[])[68, 68, 680, 4964]) Console.WriteLine(Measure(count));
        return 0;
    }

    static string Measure(int count)
    {
        using var host = new GameHost(Window.Open(new("bench", 540, 960, IsHidden: true)), SimulatedMachine.Noon);
        host.World.RunUntil(RunningGame.OpenAsync(host.World, SceneName.MainFieldScene));
        host.Skip(3);
        // Beyond the number of kinds the index starts over, so kinds repeat while each piece keeps
        // its own Id.
        var kinds = MasterContainer.Instance.Loaded.DecorationMasterTable.All;
        RunningGame.Give(host.World, new()
        {
            UserDecorations = [.. Enumerable.Range(0, count).Select(i => new UserDecoration { Id = $"owned-{i}", DecorationId = kinds[i % kinds.Count].Id, Value = 1, EffectValue = 1 })],
        });
        // CPU time of the whole process, so waiting does not count but work on other threads does.
        var start = Environment.CpuUsage.TotalTime;
        host.World.RunUntil(RunningGame.GoAsync(host.World, SceneName.DecoEdit));
        // Read before the frames that follow, which would otherwise be booked on the opening.
        var opening = Environment.CpuUsage.TotalTime - start;
        host.Skip(3);
        var cost = FrameCost.Of(host);
        // Comes before the memory figures in the line below are read.
        SpareMemory.GiveBack();
        return string.Create(CultureInfo.InvariantCulture,
            $"{count,5} owned ({kinds.Count} kinds): opens in {opening.TotalMilliseconds:0} ms, {cost} ms a frame, {host.Picture.VertexCount} corners, {GC.GetTotalMemory(false) >> 20} MB objects, {host.Window!.Graphics.TextureBytes >> 20} MB pictures, {Environment.WorkingSet >> 20} MB");
    }
}
