using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Ui.Kit;

/// <summary>Breathes and blinks, and waves at the player once in a while.</summary>
/// <param name="unseen">Seconds until the player sees it.</param>
sealed class Greeter(Figure figure, string rest = "idle", string greeting = "action", double unseen = 0) : Component
{
    const double Shortest = 5, Longest = 16, LongestBeforeFirst = 3;

    double next;

    protected override void OnEnable()
    {
        var player = figure.Player;
        player.Set(0, rest, loop: true);
        // Six cats that breathe in step would look like one machine.
        player.Update(Random.Shared.NextSingle() * 3);
        // Whoever has just come is greeted before long.
        Wait(unseen + .5, unseen + LongestBeforeFirst);
    }

    void Wait(double shortest, double longest) => next = World.Clock.Time + shortest + Random.Shared.NextDouble() * (longest - shortest);

    protected override void OnUpdate()
    {
        if (World.Clock.Time < next) return;
        figure.Player.Set(0, greeting, loop: false);
        figure.Player.Add(0, rest, loop: true);
        Wait(Shortest + 2, Longest + 2);
    }
}
