using Hidamari.Client.Ui;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Client.Screens.Effects;

/// <summary>Softens the screen and its bars behind dialogs and large presentations. It costs nothing while the intensity is 0.</summary>
public sealed class BlurEffector : Component, ISharedComponent, IStageLayer
{
    readonly BlurPass pass = new() { Intensity = 0 };
    int run;

    public int Order => CanvasOrder.Blur;

    /// <summary>0 is sharp, 1 fully soft.</summary>
    public float Intensity { get => pass.Intensity; set => pass.Intensity = value; }

    protected override void OnWake()
    {
        foreach (var shader in BlurPass.Shaders) DrawingAhead.Of(World).PrepareAsync(shader).Forget();
    }

    protected override void OnEnable() => Stage.Of(World).Add(this);
    protected override void OnDisable() => Stage.Of(World).Remove(this);
    protected override void OnDestroy() => pass.Dispose();

    public void Draw(DrawList list, Stage stage)
    {
        if (Intensity <= 0) return;
        pass.Area = stage.Area;
        list.Run(pass);
    }

    /// <summary>Changes the intensity in scaled time. A cancelled change jumps to its end and is no failure; a newer one takes its place.</summary>
    public async Task ExecuteAsync(float to, float duration, CancellationToken token, float from = 0)
    {
        var (mine, start) = (++run, World.Clock.Time);
        Intensity = from;
        try
        {
            await Wait.Until(() =>
            {
                if (mine != run) return true;
                var progress = duration <= 0 ? 1 : Math.Min(1, (World.Clock.Time - start) / duration);
                Intensity = float.Lerp(from, to, (float)progress);
                return progress >= 1;
            }, token);
        }
        catch (OperationCanceledException)
        {
            if (mine == run) Intensity = to;
        }
    }
}
