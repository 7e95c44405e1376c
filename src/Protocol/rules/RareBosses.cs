using protobufdata;

namespace Protocol.rules;

public static class RareBosses
{
    /// <summary>How many join a voyage after so many perfect ones in a row: 1, 2 … to the last, and again from 1.</summary>
    public static int After(Param.Fuben voyage, int run)
    {
        if (run < 1 || voyage.pass_boss.Count == 0) return 0;
        var cycle = voyage.pass_boss.Max(static boss => boss.num);
        return cycle < 1 ? cycle : (run - 1) % cycle + 1;
    }
}
