using Hidamari.Client.Domain.MiniGames.CatRun;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>The runner's height above the road. A faster runner jumps as high in less time.</summary>
public sealed class RunnerModel(float jumpHeight, float gravityScale)
{
    float velocity;

    public RunnerModel(Stage stage) : this(stage.JumpHeight, stage.GravityScale) { }

    public float Height { get; private set; }
    public float TimeScale { get; set; }
    public bool IsGrounded { get; private set; }
    public bool IsFalling => velocity < 0;

    /// <summary>She touched something on the road.</summary>
    public bool IsCrashed { get; set; }

    /// <returns>False in the air.</returns>
    public bool TryJump()
    {
        if (!IsGrounded) return false;
        velocity = MathF.Sqrt(2 * gravityScale * TimeScale * jumpHeight);
        IsGrounded = false;
        return true;
    }

    public void Advance(float seconds)
    {
        var before = velocity;
        velocity -= gravityScale * TimeScale * seconds;
        Height += (before + velocity) / 2 * seconds;   // as high at any frame rate
        IsGrounded = Height <= 0;
        if (IsGrounded) (velocity, Height) = (0, 0);
    }
}
