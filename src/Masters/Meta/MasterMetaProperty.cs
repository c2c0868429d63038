/*
 * Wraps a reflected property of a record and derives its name in other spellings on each read.
 */
using System.Reflection;
using System.Text;

namespace Hidamari.Masters.Meta;

public sealed class MasterMetaProperty(PropertyInfo property)
{
    public PropertyInfo Property { get; } = property;

    public string Name => Property.Name;

    public string NameLowerCamel => char.ToLowerInvariant(Name[0]) + Name[1..];

    public string NameSnakeCase
    {
        get
        {
            var words = new StringBuilder();
            for (var i = 0; i < Name.Length; i++)
            {
                // An underscore goes only where a capital follows a letter that is not one:
                // "GachaPoint" gives "gacha_point" and "ItemID" gives "item_id", but "Level2Name"
                // gives "level2name", since a digit is no letter.
                if (i > 0 && char.IsUpper(Name[i]) && char.IsLetter(Name[i - 1]) && !char.IsUpper(Name[i - 1])) words.Append('_');
                words.Append(char.ToLowerInvariant(Name[i]));
            }
            return words.ToString();
        }
    }

    public override string ToString() => Name;
}
