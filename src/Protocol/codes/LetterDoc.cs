namespace Protocol.codes;

/// <summary>The numbered letters of the mail. The server sends number and values; the client's MailText has the words.</summary>
public static class LetterDoc
{
    public const int DepotWasFull = 1;
    public const int WarWon = 2;
    public const int WarLost = 3;
    public const int DailyGold = 4;
    public const int Robbed = 5;
    public const int RankLost = 6;
    public const int LastBlow = 7;
    public const int BountyShare = 8;
    public const int RankingResult = 9;
    public const int CaptainsResult = 10;
    public const int TradeResult = 11;
    public const int AccountBound = 12;
    public const int Welcome = 13;
    public const int WasHired = 14;
    public const int HiredCaptainLeft = 15;
    public const int HiredCompanyLeft = 16;
    public const int StarfishToPearls = 17;
    public const int DamageReport = 18;
    public const int SinkingsReport = 19;
    public const int Windfall = 20;
    public const int Outbid = 21;
    public const int GovernorDeposed = 22;
    public const int GovernorElected = 23;
    public const int GovernorBeaten = 24;
    public const int LadderWeek = 25;
    public const int RebateForYesterday = 26;
    public const int RebateUnclaimed = 27;
    public const int TimedPack = 28;
    public const int NewcomersPack = 29;
    public const int GroupResult = 30;
    public const int FinalResult = 31;
    public const int BeatenInGroup = 32;
    public const int TournamentResult = 33;
    public const int BossDraw = 34;
    public const int HireEnded = 35;
    public const int HireDismissed = 36;
}

/// <summary>Marks the contest of a new server, which may end on the same day as the timed one of its kind.</summary>
public static class RankingLetter
{
    public const int OfNewServer = 1;
}
