global using static Nivra.Server.Refusal;
global using static Nivra.Rules.Result_Enum;
