using System.Globalization;
using System.Text.RegularExpressions;
using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Game.Gachas.Select.Particles;

/// <summary>What falls, rises or glitters before a gacha's machine. The name of each picture says who shows it, and how large.</summary>
public sealed partial class GachaSelectParticle : Graphic
{
    public GachaSelectParticle() => TakesTouches = false;

    /// <summary>The first one counts as the whole: the others begin and end with it.</summary>
    public required ParticleSettings[] Systems { get; set; }

    ParticleEmitter[]? emitters;

    /// <summary>None before <see cref="Initialize"/>.</summary>
    public IReadOnlyList<ParticleEmitter> Emitters => emitters ?? [];

    public void Initialize() => emitters ??= [.. Systems.Select(settings => new ParticleEmitter(settings))];

    public void Configure(Texture texture)
    {
        var index = Index().Match(texture.Name) is { Success: true } number && int.TryParse(number.Groups[1].Value, out var found) ? found : 0;
        var scale = Scale().Match(texture.Name) is { Success: true } size ? float.Parse(size.Groups[1].Value, CultureInfo.InvariantCulture) : 1;
        // A picture for somebody who is not there leaves the others as they are.
        if (emitters?.ElementAtOrDefault(index) is not { } emitter) return;
        var old = emitter.Settings;
        emitter.Settings = old with { Sprites = [Sprite.Of(texture)], Size = new(old.Size.Low * scale, old.Size.High * scale) };
    }

    public void SetActive(bool active)
    {
        foreach (var emitter in Emitters)
        {
            if (active && emitter.Settings.Sprites.Length > 0) emitter.Play();
            else
            {
                emitter.StopEmitting();
                emitter.Clear();
            }
        }
    }

    protected override void OnUpdate()
    {
        foreach (var emitter in Emitters) emitter.Update(World.Clock.Delta);
    }

    protected override void Paint(DrawList list, Color color)
    {
        foreach (var emitter in Emitters) emitter.Draw(list, color.A);
    }

    [GeneratedRegex(@"index=(\d+)")]
    private static partial Regex Index();

    [GeneratedRegex(@"scale=([0-9]*\.?[0-9]+)")]
    private static partial Regex Scale();
}
