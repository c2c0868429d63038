/*
 * Collects failures instead of stopping at the first, so one run can report many.
 */
using System.Text;

namespace Hidamari.Masters.Validation;

public readonly record struct MasterValidationFailure(Type RecordType, string Message, object Row);

/// <summary>All failures of one run, first found first.</summary>
public sealed class MasterValidationResult
{
    readonly List<MasterValidationFailure> failures = [];

    public bool HasFailures => failures.Count > 0;

    /// <summary>
    /// This is the live list, so failures added later show up in it.
    /// </summary>
    public IReadOnlyList<MasterValidationFailure> Failures => failures;

    public void AddFailure(Type recordType, string message, object row) => failures.Add(new(recordType, message, row));

    /// <summary>One line for each failure.</summary>
    public string FormatFailures()
    {
        // Row is left out, so the message itself must identify the record; no failures give an
        // empty text.
        var text = new StringBuilder();
        foreach (var failure in failures) text.Append(failure.RecordType.FullName).Append(" - ").AppendLine(failure.Message);
        return text.ToString();
    }
}
