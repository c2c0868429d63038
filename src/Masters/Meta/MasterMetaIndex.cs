/*
 * Holds what a tool needs to know of one key: its fields, its flags and its comparer.
 */
using System.Collections;

namespace Hidamari.Masters.Meta;

public sealed class MasterMetaIndex(IReadOnlyList<MasterMetaProperty> properties, bool isPrimary, bool isUnique, IComparer order)
{
    public IReadOnlyList<MasterMetaProperty> Properties { get; } = properties;

    public bool IsPrimary { get; } = isPrimary;

    public bool IsUnique { get; } = isUnique;

    public IComparer Order { get; } = order;

    /// <summary>
    /// A key of two fields reads like "Id, Level".
    /// </summary>
    public override string ToString() => string.Join(", ", Properties);
}
