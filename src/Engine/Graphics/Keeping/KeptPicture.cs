using System.Runtime.CompilerServices;

namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>
/// The picture of a window, kept from frame to frame. Only those tiles are painted in which something has changed, and of these only
/// what lies above the things that stand still. The picture is the same as if all of it had been painted.
/// </summary>
public sealed class KeptPicture : IDisposable
{
    readonly List<KeptLayer> layers = [];
    readonly HashSet<int> groups = [];
    readonly Pause pause = new();
    ulong unlike;

    /// <summary>What it was like when it was painted last.</summary>
    public RenderTarget? Picture { get; private set; }

    /// <summary>Lets everything be painted anew.</summary>
    public void Forget()
    {
        pause.End();
        foreach (var layer in layers) layer.Forget();
    }

    /// <param name="ground">Seen where nothing is painted.</param>
    /// <param name="seconds">Since the last time; what lies below a blur rests a little. Without end, everything is as it is now.</param>
    /// <returns>False when nothing has changed since the last time.</returns>
    internal bool Paint(GraphicsDevice device, DrawList list, Color ground, int width, int height, double seconds = double.PositiveInfinity)
    {
        var (count, first, group) = (0, 0, 0);
        groups.Clear();
        var hidden = pause.Find(list, seconds, HashCode.Combine(width, height, ground));
        for (var i = 0; i <= list.Steps.Length; i++)
        {
            if (i < list.Steps.Length && list.Steps[i].Kind != StepKind.Pass) continue;
            if (i <= hidden)
            {
                layers[count++].Rest();
                (first, group) = (i + 1, Pause.FirstGroup(list, i));
                continue;
            }
            if (count == layers.Count) layers.Add(new(isLowest: count == 0));
            var below = count == 0 ? Fingerprint.Mix(1, ground.Packed) : Fingerprint.Mix(layers[count - 1].Version, LookOf(list.Steps[first - 1].Pass!));
            group = layers[count].Read(device, list, first..i, group, width, height, below);
            layers[count++].Choose(list, groups);
            first = i + 1;
        }
        // Passes that read the marks look at everything once more.
        if (list.KeepsMarks) groups.UnionWith(Enumerable.Range(0, list.Groups.Count));
        if (groups.Count > 0) device.DrawGroups(list, groups);

        var step = 0;
        for (var i = 0; i < count; i++)
        {
            if (i > 0)
            {
                while (list.Steps[step].Kind != StepKind.Pass) step++;
                if (layers[i].IsOnNewGround) device.Run(list, step, layers[i - 1].Picture, layers[i].Ground);
                step++;
            }
            layers[i].Paint(device, list, ground);
        }
        var hasChanged = Picture != layers[count - 1].Picture || layers[count - 1].HasChanges;
        Picture = layers[count - 1].Picture;
        return hasChanged;
    }

    ulong LookOf(IDrawPass pass) => Fingerprint.Mix((ulong)RuntimeHelpers.GetHashCode(pass), pass.Look ?? ++unlike << 32);

    public void Dispose()
    {
        foreach (var layer in layers) layer.Dispose();
    }
}
