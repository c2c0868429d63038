using Hidamari.Engine.Frames;
using Hidamari.Game.Restaurant.Clock;

namespace Hidamari.Game.RestaurantScreen;

public sealed partial class MainModel
{
    /// <summary>The opening part of the turn's animation is over. The picture waits until the clock has turned.</summary>
    public async Task OnEndInAsync(TimeCycleData ending)
    {
        await Wait.Until(() => dayNightScheduler.CurrentTimeCycle != ending.TimeCycle, cancellationTokenSource.Token);
        turnChangeAnimator.ContinueCurrentAnimation();
    }
}
