global using System.Numerics;
global using System.Globalization;

namespace XemDataFormat;
