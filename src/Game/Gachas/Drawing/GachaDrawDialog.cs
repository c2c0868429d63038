using Hidamari.Client.Domain.Gachas;

namespace Hidamari.Game.Gachas.Drawing;

/// <summary>Asks before each draw and shows what it costs. Draws nothing itself.</summary>
public sealed class GachaDrawDialog : DialogBase
{
    /// <param name="Machine">What the question is about: the player may have come back to another one than he drew from.</param>
    /// <param name="Draw">None when nothing can be drawn.</param>
    public sealed record Input(Gacha Machine, string Question, DrawButton? Draw) : IDialogInput<Output>
    {
        public (DateTime Start, DateTime? End)? Period { get; init; }
        public IReadOnlyList<PurseLine> Purses { get; init; } = [];

        /// <summary>A small line above the button: how it is paid, or why it can't be.</summary>
        public string? Guide { get; init; }

        /// <summary>Another way to the same draw.</summary>
        public DrawButton? OtherWay { get; init; }
    }

    public sealed record Output(GachaSelectResult Choice);
}

/// <summary>Something that pays: how much the player has of it now and after the draw.</summary>
/// <param name="Picture">One of <see cref="Sprites"/>.</param>
public sealed record PurseLine(string Picture, string Name, int Before, int After);

/// <param name="Note">How often this way is still open.</param>
public sealed record DrawButton(string Caption, GachaSelectResult Choice, ButtonLook Look, string? Picture = null, bool IsEnable = true, string? Note = null);

public sealed class GachaDrawDialogModel(GachaDrawDialog.Input input) : DialogModelBase
{
    public GachaDrawDialog.Input Input => input;
    public void Choose(GachaSelectResult choice) => ResultCompletionSource.TrySetResult(new GachaDrawDialog.Output(choice));
}
