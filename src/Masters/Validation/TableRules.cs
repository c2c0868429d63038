namespace Hidamari.Masters.Validation;

/// <summary>Rules that the schema names with <c>check</c>.</summary>
static class TableRules
{
    /// <summary>A lone space looks like an empty name to whoever edits the table, but asks for a picture.</summary>
    public static void IconNames(GachaGroupMaster _, IMasterValidator<GachaGroupMaster> validator)
    {
        if (!validator.FirstInTable()) return;
        foreach (var group in validator.OwnRows.Rows)
            if (group.GachaPointIconName is " " or "\u3000")
                validator.Report($"ID：{group.Id}→ガチャポイントのアイコン名の部分に半角スペースまたは全角スペースが入ってしまっています");
    }

    /// <summary>Worded unlike the other rules for empty texts; reports are compared by their words.</summary>
    public static void RigPath(CustomerMaster row, IMasterValidator<CustomerMaster> validator) =>
        validator.Require(new(!string.IsNullOrEmpty(row.RigPath), $"Not(IsNullOrEmpty(value({typeof(CustomerMaster).FullName}).RigPath))"));
}
