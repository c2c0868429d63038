using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Helps;

/// <summary>A page of the help, with the pages below it.</summary>
public sealed record Help
{
    public required int Id { get; init; }

    /// <summary>0 at the top.</summary>
    public required int ParentHelpId { get; init; }
    public required string Text { get; init; }
    public required HelpContentType Type { get; init; }
    public required string ContactUrl { get; init; }

    /// <summary>Empty where the page has no film, none when its film cannot be seen now.</summary>
    public required string? MoviePath { get; init; }
    public required IReadOnlyCollection<HelpContent> Contents { get; init; }
    public required DateTime StartAt { get; init; }
    public required DateTime EndAt { get; init; }
    public required IReadOnlyCollection<Help> InnerHelps { get; init; }

    /// <summary>The pages below, then what lies below each of them.</summary>
    public IEnumerable<Help> InnerHelpAll => InnerHelps.Concat(InnerHelps.SelectMany(help => help.InnerHelpAll));
}

/// <summary>A text with a picture.</summary>
public sealed record HelpContent(int Id, int HelpId, string Text, string ImagePath);
