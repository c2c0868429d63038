/*
 * Gives each archive tab its index by declaration order: Comic 0, Illustration 1.
 */
namespace Hidamari.Client.Domain.Archives;

public enum ArchiveTabType { Comic, Illustration }

public static class ArchiveTabTypeExtensions
{
    public static int ToTabIndex(this ArchiveTabType tabType) => (int)tabType;
}
