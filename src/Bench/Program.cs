Console.WriteLine("Nivra");
