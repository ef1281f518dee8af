namespace Nivra.Rules;

/// <summary>
/// The one way from a fraction to a whole number: the part behind the point is dropped. Too large values stop at
/// the largest whole number and "not a number" becomes 0, on every machine alike.
/// </summary>
public static class Whole
{
    public static int Of(float value) => (int)value;
}
