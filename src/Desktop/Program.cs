Console.WriteLine("Hidamari");
