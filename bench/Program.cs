// Prints one fixed line and ends, whatever the arguments.
Console.WriteLine("Nivra");
