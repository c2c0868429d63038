namespace Hidamari.Game.MiniGames.Frame;

/// <summary>Lets a button hop, twice and then a rest, until it is touched for the first time.</summary>
sealed class Invitation(AppButton button) : Component
{
    const float Period = 1.2f, Hop = .36f, Larger = .1f;

    double start;

    protected override void OnStart()
    {
        start = World.Clock.Time;
        button.OnDownAsObservable.Subscribe(_ => Enabled = false).AddTo(this);
    }

    protected override void OnUpdate()
    {
        var time = (float)((World.Clock.Time - start) % Period);
        Scale(time < 2 * Hop ? 1 + Larger * MathF.Sin(time % Hop / Hop * MathF.PI) : 1);
    }

    protected override void OnDisable() => Scale(1);

    void Scale(float size) => Transform.LocalScale = new(size, size, 1);
}
