using Hidamari.Engine.Sound;
using Hidamari.Engine.Windows;

namespace Hidamari.Engine.Hosting;

/// <summary>The loop of a game with a window, which may stay open for weeks: put away, or while the machine sleeps.</summary>
public sealed partial class GameHost
{
    /// <summary>In a second, while the player is at another window.</summary>
    const int FramesBehind = 30;

    /// <summary>Seconds by which a frame may come too early: threads sleep whole milliseconds.</summary>
    const double Haste = .0005;

    /// <summary>Until the window is closed or the game ends itself.</summary>
    public void Run()
    {
        SoundSystem.Of(World).OpenDevice();
        using var signals = new EndSignals(AppLife.Of(World));
        var time = new RunningTime();
        double last = time.Now, due = last;
        while (!AppLife.Of(World).WantsToQuit)
        {
            var wasAway = isAway;
            TakeWindowEvents();
            var now = time.Now;
            if (isAway)
            {
                if (!wasAway) SpareMemory.GiveBack();
                Thread.Sleep(30);
                continue;
            }
            if (due - now > Haste && !wasAway)
            {
                Thread.Sleep((int)Math.Round((due - now) * 1000));
                continue;
            }
            if (now - last > RunningTime.ShortestSleep && !wasAway) TellAbsence();
            // At even distances; whoever is late does not hurry afterwards.
            var length = 1.0 / (isBehind ? Math.Min(Stage.FrameRate, FramesBehind) : Stage.FrameRate);
            // A screen that is hardly quicker than the game sets the beat, or the game would lose a picture as often as it gets ahead.
            if (Math.Abs(now - last - length) < Haste) due = now;
            due = due + length > now ? due + length : now + length;
            Frame(now - last);
            last = now;
        }
        // What is left to save and to put away is nothing to look at.
        if (!KeepsWindow) Window?.Hide();
        SoundSystem.Of(World).IsSuspended = true;
        Close();
    }

    /// <summary>The player closes the program: the game's last chance to save.</summary>
    public void Close() => AppLife.Of(World).TellQuitting();

    /// <summary>The program is put away, or the machine sleeps, for so long in simulated time. The first frame afterwards is that much later, as after a real pause.</summary>
    public void PutAway(double seconds)
    {
        TellAbsence();
        World.Step(seconds, HandInput);
    }

    /// <summary>Nobody hears that the machine falls asleep, so the game learns of both ends once it is awake: before the frame that comes so late.</summary>
    void TellAbsence()
    {
        AppLife.Of(World).TellPaused();
        AppLife.Of(World).TellResumed();
    }

    void TakeWindowEvents()
    {
        Window!.Poll();
        foreach (var input in Window.Input) Input.Add(Reduction.Of(input, detail));
        foreach (var change in Window.Events)
        {
            switch (change)
            {
                case WindowEvent.Resized: FitStage(); break;
                case WindowEvent.FocusGained: (AppLife.Of(World).HasFocus, isBehind) = (true, false); break;
                case WindowEvent.FocusLost:
                    (AppLife.Of(World).HasFocus, isBehind) = (false, true);
                    World.TellFocusLost();
                    break;
                case WindowEvent.Minimised: isAway = true; AppLife.Of(World).TellPaused(); break;
                case WindowEvent.Restored when isAway: isAway = false; AppLife.Of(World).TellResumed(); break;
                case WindowEvent.CloseRequested: AppLife.Of(World).Quit(); break;
            }
        }
    }

    bool isAway, isBehind;
}
