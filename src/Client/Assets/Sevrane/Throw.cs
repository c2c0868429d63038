/*
 * Turns a check that failed into an exception in one call, so guards and lookups elsewhere stay a
 * single line.
 */
using System.Diagnostics.CodeAnalysis;

namespace Hidamari.Client.Assets.Sevrane;

static class Throw
{
    public static void IfDisposed(bool isDisposed)
    {
        if (isDisposed) throw new ObjectDisposedException(null, "すでにDispose済みです。");
    }

    [DoesNotReturn]
    public static void CatalogItemNotFound(string loadPath) =>
        throw new CatalogItemNotFoundException("存在しないカタログアイテムが指定されました", loadPath);
}
