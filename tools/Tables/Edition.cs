using System.Collections;
using protobufdata;
using Protocol;
using Protocol.data;

namespace Tables;

/// <summary>The tables in another script. Names of pictures and routes are no texts and stay as they are.</summary>
public static class Edition
{
    private static readonly string[] NoTexts = ["resid", "bgresid", "bodyresid", "path", "url", "jump", "next_id"];

    public static Param Traditional(Param tables)
    {
        var edition = Records.Decode<Param>(Records.Encode(tables));
        Rewrite(edition);
        return edition;
    }

    private static void Rewrite(object record)
    {
        foreach (var field in TableText.Fields(record.GetType()))
        {
            if (NoTexts.Contains(field.Name)) continue;
            switch (field.GetValue(record))
            {
                case string text: field.SetValue(record, Protocol.texts.Traditional.Of(text)); break;
                case List<string> texts: for (var i = 0; i < texts.Count; i++) texts[i] = Protocol.texts.Traditional.Of(texts[i]); break;
                case IList list when !list.GetType().GenericTypeArguments[0].IsPrimitive: foreach (var row in list) Rewrite(row); break;
                case { } other when !other.GetType().IsPrimitive && other is not IList: Rewrite(other); break;
            }
        }
    }
}
