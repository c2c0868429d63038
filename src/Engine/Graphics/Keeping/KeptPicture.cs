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
    ulong unlike;

    /// <summary>What it was like when it was painted last.</summary>
    public RenderTarget? Picture { get; private set; }

    /// <summary>Lets everything be painted anew.</summary>
    public void Forget()
    {
        foreach (var layer in layers) layer.Forget();
    }

    /// <param name="ground">Seen where nothing is painted.</param>
    /// <returns>False when nothing has changed since the last time.</returns>
    internal bool Paint(GraphicsDevice device, DrawList list, Color ground, int width, int height)
    {
        var (count, first, group) = (0, 0, 0);
        groups.Clear();
        for (var i = 0; i <= list.Steps.Length; i++)
        {
            if (i < list.Steps.Length && list.Steps[i].Kind != StepKind.Pass) continue;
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
