using System.Diagnostics.CodeAnalysis;

namespace Hidamari.Game.Debugging.Reports;

/// <summary>Guards of the reports, which name the argument in their words. They give back what is sound.</summary>
static class Throw
{
    public static T IfArgumentIsNull<T>([NotNull] T? argument, string argumentName) where T : class =>
        argument ?? throw new ArgumentNullException(argumentName, argumentName + "はnullにできません");

    public static string IfStringIsNullOrEmpty([NotNull] string? argument, string argumentName) =>
        IfArgumentIsNull(argument, argumentName).Length > 0 ? argument : throw new ArgumentException(argumentName + "に空文字列は指定できません", argumentName);

    public static byte[] IfBytesIsNullOrEmpty([NotNull] byte[]? argument, string argumentName) =>
        IfArgumentIsNull(argument, argumentName).Length > 0 ? argument : throw new ArgumentException(argumentName + "に空の配列は指定できません", argumentName);
}
