namespace Hidamari.Desktop.Gallery;

/// <summary>
/// Something that the gallery shows alone, on fixed sample data. The gallery finds every class that has this interface and shows it in
/// both languages; sample words of its own follow <see cref="AppFacts.IsJapanese"/>.
/// </summary>
public interface IExhibit
{
    /// <summary>What people type to see it.</summary>
    string Name { get; }

    /// <summary>One language is enough.</summary>
    bool IsWordless => false;

    /// <summary>When its picture is taken, in simulated seconds after it was built.</summary>
    double Seconds => 1;

    /// <summary>Further pictures of the same run, each with its time behind the name.</summary>
    double[] LaterSeconds => [];

    /// <summary>Places its objects in the active scene.</summary>
    Task BuildAsync(GameHost host);
}
