using Hidamari.Game.Hud.Clock;

namespace Hidamari.Desktop.Bench.Days;

partial class RestlessPlayer
{
    const int Noon = 300;

    /// <summary>Looks into every screen that has a way back.</summary>
    public void VisitAll()
    {
        foreach (var screen in Screens.All) Visit(screen);
    }

    void Visit(string screen)
    {
        Screens.Open(Player.Host.World, screen);
        Watch(10);
        Settle();
    }

    /// <summary>Uses the restaurant, and then watches it until the next noon.</summary>
    public void SpendDay()
    {
        // Long frames: a day goes by three times as fast.
        frame = 1 / 20.0;
        foreach (var idea in (Action[])[TapLikes, TouchCats, Raise, Decorate])
        {
            idea();
            Settle();
        }
        while (Clock.IsDayTime) Watch(5);
        while (!Clock.IsDayTime || Clock.SecondsUntilNextCycle.CurrentValue > Noon) Watch(5);
        Settle();
    }

    /// <summary>Of the restaurant that is open now: at midnight the game begins anew from its title.</summary>
    DayNightScheduler Clock
    {
        get
        {
            if (Scene != SceneName.MainFieldScene) Settle();
            return game.Get<DayNightScheduler>();
        }
    }
}
