namespace Protocol.codes;

public static class TaskType
{
    public const int MOLD_MAIN = 1, MOLD_DAILY = 2, MOLD_WANTED = 3;

    // What a task asks for: the column type of its table. There is no 27.
    public const int
        TYPE_1 = 1, TYPE_2 = 2, TYPE_3 = 3, TYPE_4 = 4, TYPE_5 = 5, TYPE_6 = 6, TYPE_7 = 7, TYPE_8 = 8, TYPE_9 = 9,
        TYPE_10 = 10, TYPE_11 = 11, TYPE_12 = 12, TYPE_13 = 13, TYPE_14 = 14, TYPE_15 = 15, TYPE_16 = 16,
        TYPE_17 = 17, TYPE_18 = 18, TYPE_19 = 19, TYPE_20 = 20, TYPE_21 = 21, TYPE_22 = 22, TYPE_23 = 23,
        TYPE_24 = 24, TYPE_25 = 25, TYPE_26 = 26, TYPE_28 = 28, TYPE_29 = 29, TYPE_30 = 30, TYPE_31 = 31,
        TYPE_101 = 101, TYPE_102 = 102, TYPE_103 = 103, TYPE_104 = 104, TYPE_105 = 105, TYPE_106 = 106,
        TYPE_107 = 107, TYPE_108 = 108, TYPE_109 = 109, TYPE_110 = 110, TYPE_111 = 111, TYPE_112 = 112,
        TYPE_113 = 113, TYPE_114 = 114, TYPE_115 = 115;
}
