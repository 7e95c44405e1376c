using protobufdata;

namespace Tables.rules;

/// <summary>
/// Rows of one table that follow a rule. Derive a class and it is found: it gets all tables as far as they are known
/// (hand-written rows of all, and the rows of rules for tables that stand earlier in <see cref="Param"/>).
/// A row that is written by hand in the table's file wins over the rule's row of the same key.
/// </summary>
public abstract class Rule
{
    /// <summary>The table's name, as its file is called.</summary>
    public abstract string Table { get; }

    public abstract IEnumerable<object> Rows(Param tables);

    /// <summary>What makes two rows the same row: the first column, if nothing else is said.</summary>
    public virtual object? Key(object row) => Protocol.data.TableText.Fields(row.GetType())[0].GetValue(row);
}
