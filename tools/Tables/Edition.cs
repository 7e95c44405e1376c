using System.Collections;
using protobufdata;
using Protocol;
using Protocol.data;

namespace Tables;

/// <summary>The tables in another script or language. Names of pictures and routes are no texts and stay as they are.</summary>
public static class Edition
{
    private static readonly string[] NoTexts = ["resid", "bgresid", "bodyresid", "path", "url", "jump", "next_id"];

    /// <param name="say">Is given each text and the name of its table.</param>
    public static Param Of(Param tables, Func<string, string, string> say)
    {
        var edition = Records.Decode<Param>(Records.Encode(tables));
        foreach (var table in TableText.Fields(typeof(Param)))
            foreach (var row in (IList)table.GetValue(edition)!)
                if (row is not string) Rewrite(row, text => say(text, table.Name));
        return edition;
    }

    private static void Rewrite(object record, Func<string, string> say)
    {
        foreach (var field in TableText.Fields(record.GetType()))
        {
            if (NoTexts.Contains(field.Name)) continue;
            switch (field.GetValue(record))
            {
                case string text: field.SetValue(record, say(text)); break;
                case List<string> texts: for (var i = 0; i < texts.Count; i++) texts[i] = say(texts[i]); break;
                case IList list when !list.GetType().GenericTypeArguments[0].IsPrimitive: foreach (var row in list) Rewrite(row, say); break;
                case { } other when !other.GetType().IsPrimitive && other is not IList: Rewrite(other, say); break;
            }
        }
    }
}
