namespace Nivra.Game;

/// <summary>What the rules keep on this device, in a file of the engine's making.</summary>
sealed class Settings(string path) : DeviceSettings(path), ISettings;
