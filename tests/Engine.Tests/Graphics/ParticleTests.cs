/*
 * Plays particle emitters without a window, in steps of a sixtieth of a second. Play makes a
 * started emitter with a fixed seed, Run moves it forward, and the tests then look at how many
 * particles live, where they are and which events came.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Engine.Tests.Graphics;

public sealed class ParticleTests
{
    static ParticleEmitter Play(ParticleSettings settings)
    {
        var emitter = new ParticleEmitter(settings) { Random = new(1) };
        emitter.Play();
        return emitter;
    }

    static void Run(ParticleEmitter emitter, float seconds)
    {
        // Rounded to whole steps: .02 seconds are 1.2 and become one step, 1.9 seconds become 114.
        for (var i = 0; i < MathF.Round(seconds * 60); i++) emitter.Update(1 / 60f);
    }

    [Fact]
    public void Births_follow_rate_bursts_and_passes()
    {
        (string What, ParticleSettings Settings, float Seconds, int Count)[] cases =
        [
            ("rate, one pass", new() { Rate = 100, Duration = .5f, Life = 9 }, 2, 50),
            ("rate, endless", new() { Rate = 30, Duration = .5f, IsLoop = true, Life = 9 }, 2, 60),
            ("burst at once", new() { Bursts = [new(0, 7)], Life = 9 }, .02f, 7),
            ("bursts, one pass", new() { Bursts = [new(0, 7), new(.5f, 2), new(3, 5)], Life = 9 }, 4, 9),
            ("bursts in each pass", new() { Bursts = [new(.1f, 2)], Duration = .5f, IsLoop = true, Life = 9 }, 1.9f, 8),
            ("no more than allowed", new() { Bursts = [new(0, 70)], Most = 20, Life = 9 }, 1, 20),
            ("the dead are gone", new() { Rate = 60, IsLoop = true, Life = .5f }, 3, 30),
        ];
        // A life of 9 outlasts each run, so there the count equals the births: 100 a second for
        // half a second are 50. In 1.9 seconds bursts fall at .1, .6, 1.1 and 1.6, which makes 8.
        // With a life of .5, 60 a second leave 30 alive.
        foreach (var (what, settings, seconds, count) in cases)
        {
            var emitter = Play(settings);
            Run(emitter, seconds);
            Assert.True(Math.Abs(emitter.Count - count) <= 1, $"{what}: {emitter.Count} instead of {count}");
        }
    }

    [Fact]
    public void The_last_coin_ends_the_flight_and_may_start_the_next()
    {
        // Lives between .4 and 1 second let the five arrive one by one, and two flights fit into
        // the 3 seconds.
        var emitter = Play(new() { Bursts = [new(0, 5)], Speed = 20, Life = (.4f, 1) });
        emitter.Target = new(100, 50);
        var (arrivals, flights) = (0, 1);
        emitter.Arrived += () =>
        {
            arrivals++;
            // The arriving particle is still counted here, so 1 means the last. It starts the
            // second flight from inside the event, and the check for 2 prevents a third: 2 x 5 =
            // 10 arrivals.
            if (emitter.Count > 1 || flights == 2) return;
            flights++;
            emitter.Clear();
            emitter.Play();
        };
        Run(emitter, 3);
        Assert.Equal((10, 2, false), (arrivals, flights, emitter.IsPlaying));
    }

    [Fact]
    public void A_moving_emitter_leaves_its_trail_behind_and_pauses_at_speed_0()
    {
        var emitter = Play(new() { Rate = 60, IsLoop = true, Life = 9 });
        Run(emitter, .5f);
        emitter.Place = Matrix3x2.CreateTranslation(100, 0);
        Run(emitter, .5f);
        // Thirty were born at each place. At speed 0 five more seconds must add none and remove
        // none.
        emitter.SimulationSpeed = 0;
        Run(emitter, 5);

        Assert.True(emitter.Bounds.Contains(new(0, 0)) && emitter.Bounds.Contains(new(100, 0)));
        Assert.InRange(emitter.Count, 59, 61);
    }

    [Fact]
    public void A_stepped_gradient_never_mixes()
    {
        var furs = new Gradient((.5f, Color.Black), (1, Color.White)) { IsStepped = true };
        // A colour holds up to and including its position: .5 is still black, .51 already white.
        Assert.Equal([Color.Black, Color.Black, Color.White, Color.White], new[] { 0, .5f, .51f, 1 }.Select(furs.At));
    }
}
