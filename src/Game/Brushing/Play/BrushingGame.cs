using Hidamari.Client.Domain.Brushing;

namespace Hidamari.Game.Brushing.Play;

/// <summary>
/// The rules of a brushing. A touch that the cat answers scores, and stroking on from there scores with every step; a stroke that leaves
/// its place ends. While the cat still answers a touch, another one counts for nothing; while it enjoys a stroke, only one elsewhere does.
/// A hand that came too early and strokes on counts as soon as the cat is ready for it.
/// </summary>
public sealed class BrushingGame(BrushingSetting setting, IReadOnlyList<LikeArea> areas, int difficulty) : IDisposable
{
    const float StepsPerSecond = 60;

    /// <summary>A slow frame catches up with so many steps.</summary>
    const float MostSteps = 3;

    /// <summary>A cat that is stroked on and on says so again after so many seconds.</summary>
    const float Murmur = 5;

    readonly ReactiveProperty<int> clockCount = new((int)setting.Time);
    readonly ReactiveProperty<float> progress = new();
    readonly Subject<BrushingLike> reaction = new();
    readonly Subject<(string Name, bool IsLoop)> animation = new();
    readonly Subject<Unit> finish = new();

    BrushingAreaPosition lastHitArea;
    float countTime = setting.Time, steps, strokeTime;
    bool isAnswering, isSwipe, isHitTap, isHitDrag, isEarly;

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds of the whole game.</summary>
    public float Time => setting.Time;

    /// <summary>Seconds left, rounded up.</summary>
    public ReadOnlyReactiveProperty<int> ClockCount => clockCount;

    /// <summary>From 0 to 1, where the cat has had enough.</summary>
    public ReadOnlyReactiveProperty<float> Progress => progress;

    /// <summary>What the cat thinks of a touch, also of one that scores nothing.</summary>
    public Observable<BrushingLike> OnReaction => reaction;
    public Observable<(string Name, bool IsLoop)> OnAnimation => animation;
    public Observable<Unit> OnFinish => finish;

    /// <summary>The cat answers a touch or a stroke, and the first pass of that movement is not over.</summary>
    public bool IsAnswering => isAnswering;

    public BrushingResultType Result => progress.Value >= 1 ? BrushingResultType.GreatSuccess : progress.Value > 0 ? BrushingResultType.Success : BrushingResultType.Miss;

    public void Begin() => IsPlaying = true;

    public void Update(float seconds)
    {
        if (!IsPlaying) return;
        steps = Math.Min(steps + seconds * StepsPerSecond, Math.Min(1 + seconds * StepsPerSecond, MostSteps));
        countTime -= seconds;
        clockCount.Value = Math.Max(0, (int)MathF.Ceiling(countTime));
        if (countTime <= 0) Finish();
    }

    /// <returns>Whether the touch scored.</returns>
    public bool OnTap(BrushingAreaPosition position)
    {
        if (!IsPlaying || LikeOf(position) is not { } like) return false;
        Speak(like);
        isEarly = isSwipe ? position == lastHitArea : isAnswering;
        if (!isEarly) Welcome(position, like);
        return !isEarly;
    }

    void Welcome(BrushingAreaPosition position, BrushingLike like)
    {
        (isSwipe, isHitTap, isEarly, lastHitArea) = (false, true, false, position);
        Answer(like switch
        {
            BrushingLike.Good => BrushingConstant.TAP_VERY_GOOD_ANIME_NAME,
            BrushingLike.Normal => BrushingConstant.TAP_GOOD_ANIME_NAME,
            _ => BrushingConstant.TAP_BAD_ANIME_NAME,
        }, isLoop: false);
        Score(setting.PointTap * EffectOf(like));
    }

    public void OnDrag(BrushingAreaPosition position)
    {
        if (!IsPlaying || LikeOf(position) is not { } like) return;
        if (isEarly && !isAnswering)
        {
            Welcome(position, like);
            return;
        }
        if (!isSwipe && isHitTap)
        {
            (isHitDrag, isSwipe, isHitTap, steps, strokeTime) = (true, true, false, 1, 0);
            Answer(like switch
            {
                BrushingLike.Good => BrushingConstant.SWIPE_VERY_GOOD_ANIME_NAME,
                BrushingLike.Normal => BrushingConstant.SWIPE_GOOD_ANIME_NAME,
                _ => BrushingConstant.SWIPE_BAD_ANIME_NAME,
            }, isLoop: true);
        }
        if (!isHitDrag) return;
        // Rounding must not cost a step in every second frame.
        var done = MathF.Floor(steps + .01f);
        steps -= done;
        if ((strokeTime += done / StepsPerSecond) >= Murmur) Speak(like);
        Score(setting.PointDrag * EffectOf(like) * done);
    }

    public void OnHitEnd()
    {
        (isHitTap, isHitDrag, isEarly) = (false, false, false);
        if (!isAnswering) Rest();
    }

    public void OnCompleteAnimation()
    {
        isAnswering = false;
        if (!isHitDrag) Rest();
    }

    void Rest()
    {
        isSwipe = false;
        animation.OnNext((BrushingConstant.IDLE_ANIME_NAME, true));
    }

    void Speak(BrushingLike like)
    {
        strokeTime = 0;
        reaction.OnNext(like);
    }

    void Answer(string name, bool isLoop)
    {
        isAnswering = true;
        animation.OnNext((name, isLoop));
    }

    void Score(float points)
    {
        progress.Value = Math.Min(1, progress.Value + points / (setting.TargetPoint * difficulty));
        if (progress.Value >= 1) Finish();
    }

    void Finish()
    {
        IsPlaying = false;
        finish.OnNext(Unit.Default);
    }

    /// <summary>None for a place that nobody can brush in this posture.</summary>
    public BrushingLike? LikeOf(BrushingAreaPosition position) => areas.FirstOrDefault(known => known.Area == BrushingConstant.ToArea(position))?.Like;

    float EffectOf(BrushingLike like) => like switch
    {
        BrushingLike.Good => setting.LikeEffectGood,
        BrushingLike.Normal => setting.LikeEffectNormal,
        BrushingLike.Bad => setting.LikeEffectBad,
        _ => throw new ArgumentOutOfRangeException(nameof(like), "想定外の値です"),
    };

    public void Dispose() => Disposable.Dispose(clockCount, progress, reaction, animation, finish);
}
