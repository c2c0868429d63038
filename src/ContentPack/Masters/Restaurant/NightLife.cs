/*
 * Fills the tables that say what a cat can do at night and what may follow. Add first writes one
 * NightActionMaster row for each action id, then one NightActionRateMaster row for each
 * combination of cat, current action and possible next action. The weights come from the cat's row
 * in tempers, raised in part after going home, and from six fixed ones that all cats share. An
 * action is spread over its constant, its Add line, the all list and its weight, so these must be
 * changed together.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Restaurant;

/// <summary>What the cats do when the diner is closed, and how each of them likes to spend the night.</summary>
static class NightLife
{
    // The game knows 7 to 9 as sleep, 24 to 27 by what they play; 0 is what a cat does when nothing else can be drawn.
    const int Pause = 0, Stroll = 1, GoHome = 2, Visit = 3, NodOff = 4, Play = 5, Run = 6, Sleep = 7, Doze = 8, Nap = 9, Stretch = 10, Yawn = 11, PlayBall = 12;
    const int RunAlone = 24, RunTogether = 25, Wave = 26, Touched = 27;

    /// <summary>
    /// Lists the actions a cat can come from. An id left out here would keep its action row but get
    /// no rates, so the table would hold nothing to follow it.
    /// </summary>
    static readonly int[] all = [Pause, Stroll, GoHome, Visit, NodOff, Play, Run, Sleep, Doze, Nap, Stretch, Yawn, PlayBall, RunAlone, RunTogether, Wave, Touched];

    /// <summary>Weights of stroll, going home, visits, nodding off, playing, running, and of long and short sleep. Most of the night is spent in the hall, where the player looks.</summary>
    static readonly int[][] tempers =
    [
        [9, 1, 1, 3, 5, 4, 1, 1, 2],
        [8, 1, 2, 4, 4, 2, 1, 1, 2],
        [8, 1, 0, 6, 2, 2, 2, 1, 2],
        [9, 1, 1, 6, 3, 1, 1, 1, 2],
        [5, 1, 0, 4, 2, 1, 4, 3, 4],
        [8, 0, 1, 2, 8, 7, 1, 1, 1],
    ];

    public static void Add(MasterRows rows)
    {
        // The animation name is the word null as text, not a null reference.
        Add(rows, Pause, NightActionAnimationStyle.StyleOnly, NightActionRoomType.None, 3, "null");
        Add(rows, Stroll, NightActionAnimationStyle.PlayWithMove, NightActionRoomType.SharedSpace, 4, "walk", "idle");
        Add(rows, GoHome, NightActionAnimationStyle.PlayWithMove, NightActionRoomType.OwnRoom, 6, "walk", "idle");
        Add(rows, Visit, NightActionAnimationStyle.PlayWithMove, NightActionRoomType.RoommateRoom, 6, "walk", "idle");
        Add(rows, NodOff, NightActionAnimationStyle.PlayOnly, NightActionRoomType.SameRoom, 7, "doze");
        Add(rows, Play, NightActionAnimationStyle.PlayOnly, NightActionRoomType.SameRoom, 8, "play", voice: "play");
        Add(rows, Run, NightActionAnimationStyle.PlayWithMove, NightActionRoomType.SharedSpace, 3, "run", "idle", action: NightActionStyle.Run);
        Add(rows, Sleep, NightActionAnimationStyle.PlayOnly, NightActionRoomType.SameRoom, 45, "sleep", state: PhysicalState.Sleeping, voice: "sleep");
        Add(rows, Doze, NightActionAnimationStyle.PlayOnly, NightActionRoomType.SameRoom, 30, "sleep", state: PhysicalState.Sleeping, voice: "sleep");
        Add(rows, Nap, NightActionAnimationStyle.PlayOnly, NightActionRoomType.SameRoom, 20, "sleep", state: PhysicalState.Sleeping, voice: "sleep");
        Add(rows, Stretch, NightActionAnimationStyle.PlayOnly, NightActionRoomType.SameRoom, 2, "stretch", "idle", voice: "stretch");
        Add(rows, Yawn, NightActionAnimationStyle.PlayOnly, NightActionRoomType.SameRoom, 2, "yawn", "idle", voice: "yawn");
        Add(rows, PlayBall, NightActionAnimationStyle.PlayAfterGather, NightActionRoomType.SharedSpace, 14, "play", voice: "play");
        Add(rows, RunAlone, NightActionAnimationStyle.PlayByScript, NightActionRoomType.SharedSpace, 8, "idle", "run", action: NightActionStyle.Run);
        Add(rows, RunTogether, NightActionAnimationStyle.PlayAfterGatherByScript, NightActionRoomType.SharedSpace, 10, "idle", "run", action: NightActionStyle.Run);
        Add(rows, Wave, NightActionAnimationStyle.PlayAfterGatherByScript, NightActionRoomType.SharedSpace, 3, "wave", "walk", voice: "hello");
        Add(rows, Touched, NightActionAnimationStyle.PlayByScript, NightActionRoomType.SameRoom, 2, "happy", voice: "happy");

        // The place in tempers gives the cat's id: the first row is cat 1. Six cats, 17 current
        // actions and 15 next ones make 1530 rate rows.
        for (var cat = 1; cat <= tempers.Length; cat++)
            foreach (var current in all) AddRates(rows, cat, current);
    }

    /// <summary>
    /// Pause and Touched are never a next action: the loop covers ids 1 to 9, the calls below it
    /// six more. A row of tempers needs its nine values in the order of those ids. For cat 1 they
    /// add up to 27, with the fixed ones to 41; after GoHome the three kinds of sleep rise from 1,
    /// 1, 2 to 4, 4, 8, and the sum to 53.
    /// </summary>
    static void AddRates(MasterRows rows, int cat, int current)
    {
        // Who has gone home mostly goes to bed.
        for (var next = Stroll; next <= Nap; next++) Add(next, tempers[cat - 1][next - Stroll] * (current == GoHome && next >= Sleep ? 4 : 1));
        Add(Stretch, 3);
        Add(Yawn, 2);
        Add(PlayBall, 5);
        Add(RunAlone, 1);
        Add(RunTogether, 1);
        Add(Wave, 2);

        // The ids stay apart as long as action ids are below 100: cat 2 going from 24 to 7 gets
        // 22407. A weight of 0 still makes a row.
        void Add(int next, int weight) => rows.Add(new NightActionRateMaster
        {
            Id = cat * 10000 + current * 100 + next, CharacterId = cat, TargetActionId = current, NextActionId = next, NextActionWeight = weight,
        });
    }

    /// <summary>
    /// Derives some columns from the others. The actions played after gathering need two cats; they
    /// are tested by id, so a new one must be added to that test. StyleOnly gives Wait whatever
    /// action is passed and, like PlayOnly, no movement; the other styles run or walk as action
    /// says.
    /// </summary>
    static void Add(MasterRows rows, int id, NightActionAnimationStyle style, NightActionRoomType room, int seconds, string animation, string then = "",
        PhysicalState state = PhysicalState.Standing, NightActionStyle action = NightActionStyle.Walk, string voice = "") => rows.Add(new NightActionMaster
    {
        Id = id, WalkingStyle = (int)WalkingStyle.Quadrupedal, RequiredNumber = id is PlayBall or RunTogether or Wave ? 2 : 1,
        ActionStyle = (int)(style == NightActionAnimationStyle.StyleOnly ? NightActionStyle.Wait : action),
        MoveStyle = (int)(style is NightActionAnimationStyle.StyleOnly or NightActionAnimationStyle.PlayOnly ? MoveStyle.None : action == NightActionStyle.Run ? MoveStyle.Run : MoveStyle.Walk),
        PhysicalState = (int)state, AnimationStyle = (int)style, ActionRoomType = (int)room, MinSeconds = seconds, AnimationName = animation, AnimationName2 = then,
        VoiceName = voice,
    });
}
