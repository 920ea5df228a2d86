System.Console.WriteLine("Brenlo");
