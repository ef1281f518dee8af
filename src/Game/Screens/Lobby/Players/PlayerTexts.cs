namespace Nivra.Game;

public static partial class Texts
{
    // Other players
    public const int Report = 196621, ReportProgram = 196622, ReportHacking = 196623,
        ReportOther = 196624, WhatHappened = 196625, ReportThanks = 113431, ItIsYou = 196626;

    // The hall of fame
    public const int Honours = 196631, Scored = 113416, Unranked = 113052, NobodyYet = 191713, NotYet = 191714;
}
