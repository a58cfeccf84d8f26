global using System.Numerics;
global using static Inkwell.Life;
