/*
 * Checks a condition and throws with a uniform message, naming the argument or object concerned.
 */
using System.Diagnostics.CodeAnalysis;

namespace Hidamari.Client.Core.Exceptions;

/// <summary>Guards at the edges of the subsystems.</summary>
public static class Throw
{
    /// <summary>
    /// NotNull lets the compiler treat the argument as non-null afterwards.
    /// </summary>
    public static void IfArgumentIsNull<T>([NotNull] T? argument, string argumentName)
    {
        if (argument is null) throw new ArgumentNullException(argumentName, "パラメータがnullです。");
    }

    public static void IfDisposed(bool isDisposed, string objectName)
    {
        if (isDisposed) throw new ObjectDisposedException(objectName, "既にDispose済みです。");
    }
}
