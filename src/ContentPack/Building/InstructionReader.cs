/*
 * Decodes the IL of a method from its raw bytes, lazily and one instruction at a time. Read looks
 * up each opcode in a table gathered by reflection, and the opcode's operand type tells how many
 * bytes follow and whether they are a token to resolve. Token and Bytes move the shared position
 * past the operand, so each case must consume exactly its size, or what follows is misread.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Hidamari.ContentPack.Building;

/// <summary>Walks the compiled instructions of a method. Operands that are numbers of table rows come out as the members or texts that they mean.</summary>
static class InstructionReader
{
    static readonly Dictionary<short, OpCode> codes = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    /// <summary>Each instruction with its operand: a member, a text, the operand's bytes as a text, or none.</summary>
    public static IEnumerable<(OpCode Code, object? Operand)> Read(MethodBase method)
    {
        // A method without a body, such as an abstract one, gives an empty sequence.
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } il) yield break;
        // Tokens in generic code may refer to type parameters, and ResolveMember needs these
        // arguments to resolve them.
        var typeArguments = method.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null;
        var methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (var at = 0; at < il.Length;)
        {
            short value = il[at++];
            // 0xfe opens a two-byte opcode: 0xfe and 0x01 become the short 0xfe01, which is the
            // Value of ceq.
            if (value == 0xfe) value = (short)(0xfe00 | il[at++]);
            var code = codes[value];
            switch (code.OperandType)
            {
                case OperandType.InlineNone:
                    yield return (code, null);
                    break;
                case OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok:
                    yield return (code, method.Module.ResolveMember(Token(), typeArguments, methodArguments));
                    break;
                case OperandType.InlineString:
                    yield return (code, method.Module.ResolveString(Token()));
                    break;
                case OperandType.InlineSig:
                    at += 4;
                    yield return (code, null);
                    break;
                case OperandType.InlineSwitch:
                    // The operand is a count and then that many four-byte targets: three targets
                    // take 4 + 4 * 3 = 16 bytes. The count is read before Bytes moves the
                    // position.
                    yield return (code, Bytes(4 + 4 * BitConverter.ToInt32(il, at)));
                    break;
                case OperandType.InlineI8 or OperandType.InlineR:
                    yield return (code, Bytes(8));
                    break;
                case OperandType.InlineVar:
                    yield return (code, Bytes(2));
                    break;
                case OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar:
                    yield return (code, Bytes(1));
                    break;
                default:
                    yield return (code, Bytes(4));
                    break;
            }

            int Token()
            {
                at += 4;
                return BitConverter.ToInt32(il, at - 4);
            }

            string Bytes(int count)
            {
                at += count;
                return Convert.ToHexString(il, at - count, count);
            }
        }
    }
}
