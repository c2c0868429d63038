namespace Hidamari.Client.Presentation.Rigs;

/// <summary>Where a figure is shown: among the things of the world, or in an interface.</summary>
public enum RigType { World = 1, UI }

/// <summary>Movements that are asked for by name.</summary>
public static class RigAnimation
{
    public static class Main
    {
        public const string STAND = "stand1", WALK = "walk1", HAPPY = "happy", YUGIRI2 = "yugiri2", CUT = "cut", ARRANGE = "arrange";
    }

    public static class Front
    {
        public const string ACTION = "action", ACTION_IDLE = "actionIdle", LIP = "lip", IDLE = "idle";
        public const string JUMP_UP = "jump_1", JUMP_DOWN = "jump_2", LANDING = "landing", HIT_LEFT = "hit_l", HIT_RIGHT = "hit_r";
    }
}

/// <summary>Moments inside a movement.</summary>
public static class RigEventConstant
{
    public const string FOOT_STEP = "footstep";
}
