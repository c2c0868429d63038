namespace Hidamari.Masters.Validation;

/// <summary>A kind of record that declares rules.</summary>
public interface IMasterValidatable<T> where T : class
{
    void Validate(IMasterValidator<T> validator);
}

/// <summary>A table that can look for repeated keys.</summary>
public interface IMasterUniqueValidation
{
    void ValidateUnique(MasterValidationResult resultSet);
}

/// <summary>What the rules of a record check themselves with; it is bound to one row.</summary>
public interface IMasterValidator<T> where T : class
{
    MasterReferenceSet<T, TOther> ReferencesTo<TOther>() where TOther : class;

    MasterRecordSet<T> OwnRows { get; }

    void Require(MasterRule rule);

    /// <summary>True only the first time that any row of the table asks.</summary>
    bool FirstInTable();

    void Report(string message);
}
