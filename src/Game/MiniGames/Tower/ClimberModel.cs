using System.Numerics;
using Hidamari.Client.Domain.MiniGames.Tower;

namespace Hidamari.Game.MiniGames.Tower;

public enum ClimberPhase { None, Prepared, Running, CrashKnockBackToLeft, CrashKnockBackToRight, Finished }

/// <param name="Position">Of her feet, in the world.</param>
/// <param name="IsGrounded">Also in the first moment of a jump, until she no longer touches what she stood on.</param>
public readonly record struct ClimberState(ClimberPhase Phase, Vector2 Position, Vector2 Velocity, bool IsGrounded);

/// <summary>The cat on the tower. She moves by her own reckoning; contacts only tell what she touched.</summary>
public sealed class ClimberModel(IClimberParameter parameter) : IDisposable
{
    readonly ReactiveProperty<ClimberState> state = new();
    readonly Subject<ObstacleModel> onGrounded = new();

    public ReadOnlyReactiveProperty<ClimberState> State => state;

    /// <summary>Each landing on a steamer that slid in.</summary>
    public Observable<ObstacleModel> OnGrounded => onGrounded;

    public bool IsRunning => state.Value.Phase == ClimberPhase.Running;
    public bool IsFinished => state.Value.Phase == ClimberPhase.Finished;

    public void Prepare(Vector2 position) => state.Value = new(ClimberPhase.Prepared, position, Vector2.Zero, IsGrounded: true);
    public void Run() => state.Value = state.Value with { Phase = ClimberPhase.Running };

    public void Update(float seconds)
    {
        if (!IsRunning) return;
        var (_, position, velocity, isGrounded) = state.Value;
        if (!isGrounded) velocity.Y -= parameter.ClimberGravityScale * seconds;
        state.Value = state.Value with { Velocity = velocity, Position = position + velocity * seconds };
    }

    public void Jump()
    {
        if (!IsRunning || !state.Value.IsGrounded) return;
        state.Value = state.Value with { Velocity = new(0, MathF.Sqrt(2 * parameter.ClimberGravityScale * parameter.ClimberJumpHeight)) };
    }

    /// <param name="obstacle">None for the foot of the tower.</param>
    public void Land(ObstacleModel? obstacle, float height)
    {
        if (!IsRunning) return;
        state.Value = new(ClimberPhase.Running, state.Value.Position with { Y = height }, Vector2.Zero, IsGrounded: true);
        if (obstacle != null) onGrounded.OnNext(obstacle);
    }

    public void LeaveGround()
    {
        if (IsRunning) state.Value = state.Value with { IsGrounded = false };
    }

    public void Crash(bool isToLeft)
    {
        if (IsRunning) state.Value = state.Value with { Phase = isToLeft ? ClimberPhase.CrashKnockBackToLeft : ClimberPhase.CrashKnockBackToRight };
    }

    public void Finish() => state.Value = state.Value with { Phase = ClimberPhase.Finished };

    public void Dispose()
    {
        state.Dispose();
        onGrounded.Dispose();
    }
}
