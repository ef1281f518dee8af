global using static Nivra.Game.Kit;
