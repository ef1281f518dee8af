global using static Nivra.Server.Refusal;
global using static Nivra.Server.Result_Enum;
