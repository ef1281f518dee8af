namespace Nivra.Rules;

/// <summary>
/// A manager that exists once. <see cref="Init"/> resets it and may run several times in one run of the program.
/// </summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    static T? instance;

    public static T I => instance ??= new T();

    public abstract void Init();
}
