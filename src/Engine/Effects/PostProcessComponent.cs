using System.Numerics;
using System.Runtime.CompilerServices;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects;

/// <summary>
/// An effect on the finished picture. Its settings are the values of its shader, which lies beside it in a file of the same name and
/// reads them by the names of the properties. It costs nothing while it is not active.
/// </summary>
public abstract class PostProcessComponent : IDisposable
{
    readonly Material material;

    protected PostProcessComponent()
    {
        material = new(EffectShader.Of(GetType()));
        // A value that was never set would be that of the last effect with the same shader.
        foreach (var setting in EffectSettings.Of(this)) setting.SetValue(this, setting.GetValue(this));
    }

    /// <summary>Off, it is as if it were not there.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>Whether its settings change anything.</summary>
    public abstract bool IsActive { get; }

    /// <summary>It wants to know where things are and how they move.</summary>
    public virtual bool ReadsMarks => false;

    internal Shader Shader => material.Shader;

    /// <summary>Takes over the settings of another effect of its kind.</summary>
    public void CopyFrom(PostProcessComponent other)
    {
        if (other.GetType() != GetType()) throw new ArgumentException($"A {other.GetType().Name} has no settings for a {GetType().Name}.");
        foreach (var setting in EffectSettings.Of(this))
            if (other.Has(setting.Name)) setting.SetValue(this, setting.GetValue(other));
    }

    /// <summary>Whether a setting has a value: always, unless it was forgotten.</summary>
    internal bool Has(string setting) => material.Has(setting);

    /// <summary>From now on it has only those settings that are set anew.</summary>
    internal void Forget() => material.Values.Clear();

    /// <summary>Once through the shader, unless an effect needs more.</summary>
    protected internal virtual void Render(EffectFrame frame) => frame.Step(material);

    /// <summary>The shader with its settings, for one of several steps.</summary>
    protected Material Part(int part)
    {
        material.Set("part", part);
        return material;
    }

    protected float Number([CallerMemberName] string name = "") => material.Numbers(name) is [var number, ..] ? number : 0;
    protected Vector2 Pair([CallerMemberName] string name = "") => material.Numbers(name) is [var x, var y] ? new(x, y) : default;
    protected Vector3 Triple([CallerMemberName] string name = "") => material.Numbers(name) is [var x, var y, var z, _] ? new(x, y, z) : default;
    protected Color Rgba([CallerMemberName] string name = "") => material.Numbers(name) is [var r, var g, var b, var a] ? new(r, g, b, a) : default;
    protected Texture? Picture([CallerMemberName] string name = "") => material.Texture(name);

    /// <summary>Values beyond the range count as its ends.</summary>
    protected void Set(float value, float low, float high, [CallerMemberName] string name = "") => material.Set(name, Math.Clamp(value, low, high));

    protected void Set(int value, int low, int high, [CallerMemberName] string name = "") => material.Set(name, Math.Clamp(value, low, high));
    protected void Set(bool value, [CallerMemberName] string name = "") => material.Set(name, value ? 1 : 0);
    protected void Set(Vector2 value, [CallerMemberName] string name = "") => material.Set(name, value);
    protected void Set(Vector3 value, [CallerMemberName] string name = "") => material.Set(name, new Vector4(value, 0));
    protected void Set(Color value, [CallerMemberName] string name = "") => material.Set(name, value);
    protected void Set(Texture? value, [CallerMemberName] string name = "") => material.Set(name, value);

    /// <summary>Frees the pictures that it draws on.</summary>
    public virtual void Dispose() => GC.SuppressFinalize(this);
}
