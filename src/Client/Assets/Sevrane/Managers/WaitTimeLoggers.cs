/*
 * Measures how long the stages of an asset batch take and writes the result as one log line. The
 * caller drives it in a fixed order: Reset, then a Start and a Finish around each stage that runs,
 * then Log. The console version keeps the two clock readings of a stage in arrays that share the
 * stage as their index, and Log only subtracts them. The null version takes the same calls and
 * keeps nothing, so a caller need not ask whether timing is wanted.
 */
namespace Hidamari.Client.Assets.Sevrane.Managers;

/// <summary>Told when each stage of a batch begins and ends, and to log after a whole batch.</summary>
public interface IWaitTimeLogger
{
    void Reset();
    void StartDownload();
    void FinishDownload();
    void StartBundleAndRawAssetLoad();
    void FinishBundleAndRawAssetLoad();
    void StartSceneLoad();
    void FinishSceneLoad();
    void StartSceneOrder();
    void FinishSceneOrder();
    void StartAssetLoad();
    void FinishAssetLoad();
    void StartAssetOrder();
    void FinishAssetOrder();
    void StartRawAssetOrder();
    void FinishRawAssetOrder();
    void Log();
}

public sealed class NullWaitTimeLogger : IWaitTimeLogger
{
    public void Reset() { }
    public void StartDownload() { }
    public void FinishDownload() { }
    public void StartBundleAndRawAssetLoad() { }
    public void FinishBundleAndRawAssetLoad() { }
    public void StartSceneLoad() { }
    public void FinishSceneLoad() { }
    public void StartSceneOrder() { }
    public void FinishSceneOrder() { }
    public void StartAssetLoad() { }
    public void FinishAssetLoad() { }
    public void StartAssetOrder() { }
    public void FinishAssetOrder() { }
    public void StartRawAssetOrder() { }
    public void FinishRawAssetOrder() { }
    public void Log() { }
}

/// <summary>Writes one line for each batch with the real seconds of its stages; one that was skipped took none.</summary>
public sealed class ConsoleWaitTimeLogger : IWaitTimeLogger
{
    /// <summary>
    /// The values serve as array indexes, so they must stay gapless from zero. Their order is free,
    /// as Log names each stage itself.
    /// </summary>
    enum Stage { Download, SceneLoad, BundleAndRawAssetLoad, AssetLoad, SceneOrder, AssetOrder, RawAssetOrder }

    readonly double[] start = new double[Enum.GetValues<Stage>().Length], finish = new double[Enum.GetValues<Stage>().Length];

    static double Now => World.Current.Clock.RealTime;
    void Start(Stage stage) => start[(int)stage] = Now;
    void Finish(Stage stage) => finish[(int)stage] = Now;
    /// <summary>
    /// A start of 12.5 and a finish of 13.75 give "1.250s", with a point in every culture. A stage
    /// without calls since Reset gives 0 - 0, "0.000s". A started stage must be finished before
    /// Log, or the difference is taken from the zero left by Reset.
    /// </summary>
    string Took(Stage stage) => FormattableString.Invariant($"{finish[(int)stage] - start[(int)stage]:f3}s");

    /// <summary>
    /// Without this a skipped stage would show its time from the batch before.
    /// </summary>
    public void Reset()
    {
        Array.Clear(start);
        Array.Clear(finish);
    }

    public void StartDownload() => Start(Stage.Download);
    public void FinishDownload() => Finish(Stage.Download);
    public void StartBundleAndRawAssetLoad() => Start(Stage.BundleAndRawAssetLoad);
    public void FinishBundleAndRawAssetLoad() => Finish(Stage.BundleAndRawAssetLoad);
    public void StartSceneLoad() => Start(Stage.SceneLoad);
    public void FinishSceneLoad() => Finish(Stage.SceneLoad);
    public void StartSceneOrder() => Start(Stage.SceneOrder);
    public void FinishSceneOrder() => Finish(Stage.SceneOrder);
    public void StartAssetLoad() => Start(Stage.AssetLoad);
    public void FinishAssetLoad() => Finish(Stage.AssetLoad);
    public void StartAssetOrder() => Start(Stage.AssetOrder);
    public void FinishAssetOrder() => Finish(Stage.AssetOrder);
    public void StartRawAssetOrder() => Start(Stage.RawAssetOrder);
    public void FinishRawAssetOrder() => Finish(Stage.RawAssetOrder);

    /// <summary>
    /// The namespace is spelled out because the plain name Log means this method here.
    /// </summary>
    public void Log() => Engine.Logging.Log.Info(
        $"アセットのロードにかかった時間. Download:{Took(Stage.Download)}, SceneLoad:{Took(Stage.SceneLoad)}, BundleAndRawAssetLoad:{Took(Stage.BundleAndRawAssetLoad)}, "
        + $"AssetLoad:{Took(Stage.AssetLoad)}, OnScene:{Took(Stage.SceneOrder)}, OnAsset:{Took(Stage.AssetOrder)}, OnRawAsset:{Took(Stage.RawAssetOrder)}");
}
