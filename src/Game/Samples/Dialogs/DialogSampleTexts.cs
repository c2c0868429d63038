namespace Hidamari.Game.Samples.Dialogs;

/// <summary>Texts of known length. Wide letters without spaces show best where a dialog breaks its lines.</summary>
static class DialogSampleTexts
{
    const string Unit = "あいうえおあいうえおあいうえおあいうえおあい", End = "あいうえおあいうえおあいうえ。";

    public const string Title = "あいうえおあいうえおあいうえお";

    static readonly string[] lines =
    [
        "かかかかかきききききくくくくくけけけけけここ", "さささささしししししすすすすすせせせせせそそ", "たたたたたちちちちちつつつつつてててててとと", "なななななにににににぬぬぬぬぬねねねねねのの",
        "はははははひひひひひふふふふふへへへへへほほ", "まままままみみみみみむむむむむめめめめめもも", "やややややゆゆゆゆゆよよよよよやややややゆゆ", "らららららりりりりりるるるるるれれれれれろろ",
        "わわわわわをををををんんんんんわわわわわをを", "あああああいいいいいうううううえええええおお",
    ];

    /// <summary>Says itself how many lines it has. All end with a break, unless there is only one.</summary>
    public static string MessageForLine(int count)
    {
        var first = string.Concat($"{count}".Select(digit => (char)(digit - '0' + '０'))) + "行テキストあいうえお";
        return count == 1 ? first : string.Concat(Enumerable.Range(0, count - 1).Select(i => lines[i % lines.Length]).Prepend(first).Select(line => line + "\n"));
    }

    public static string ScrollText { get; } = string.Join("\n\n", Sentence(2), Sentence(3), string.Join(' ', Sentence(4), Sentence(4), Sentence(4), Sentence(4), Sentence(3)));

    static string Sentence(int units) => string.Join(' ', Enumerable.Repeat(Unit, units).Append(End));
}
