using System.Text;

namespace Hidamari.MasterGenerator.Writers;

/// <summary>One constant for each key of a fixed text: <c>common@ok_button</c> becomes <c>SceneText.Common.OkButton</c>.</summary>
static class SceneTextWriter
{
    public static string Write(string keys)
    {
        var text = new StringBuilder("""
            namespace Hidamari.Masters
            {
                public static class SceneText
                {

            """);
        var groups = keys.Split('\n').Select(line => line.Trim()).Where(line => line.Length > 0 && line[0] != '#').GroupBy(key => key.Split('@')[0]);
        foreach (var group in groups)
        {
            text.AppendLine($"        public static class {Name(group.Key)}").AppendLine("        {");
            foreach (var key in group) text.AppendLine($"            public static readonly SceneTextId {Name(key.Split('@')[1])} = new(\"{key}\");");
            text.AppendLine("        }").AppendLine();
        }
        return text.AppendLine("    }").AppendLine("}").ToString();
    }

    // A digit can't start a word, so it keeps its underscore: rarity_1_star becomes Rarity_1Star.
    static string Name(string words) =>
        string.Concat(words.Split('_').Select(word => char.IsDigit(word[0]) ? "_" + word : char.ToUpperInvariant(word[0]) + word.Substring(1)));
}
