using System.Collections;
using System.Numerics;
using System.Reflection;
using System.Reflection.Emit;

namespace Bench;

/// <summary>Makes plain classes with the same JSON as given records: no conversions, no hooks, no base classes.</summary>
internal sealed class PlainTypes
{
    readonly ModuleBuilder module = AssemblyBuilder
        .DefineDynamicAssembly(new AssemblyName("Plain"), AssemblyBuilderAccess.Run)
        .DefineDynamicModule("Plain");

    readonly Dictionary<Type, Type> made = [];

    public Type Of(Type record)
    {
        if (record.IsArray)
        {
            return Of(record.GetElementType()!).MakeArrayType();
        }

        if (record.IsEnum)
        {
            return typeof(int);
        }

        if (record.Namespace == nameof(System))
        {
            return record;
        }

        if (!made.TryGetValue(record, out var plain))
        {
            var builder = module.DefineType("Plain" + record.Name, TypeAttributes.Public | TypeAttributes.Class);
            foreach (var field in record.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(IsCarried))
            {
                builder.DefineField(field.Name, Of(field.FieldType), FieldAttributes.Public);
            }

            plain = made[record] = builder.CreateType();
        }

        return plain;
    }

    static bool IsCarried(FieldInfo field) =>
        field.FieldType != typeof(BigInteger) && field.FieldType != typeof(BigInteger[])
        && field.FieldType != typeof(DateTime) && !field.FieldType.IsAssignableTo(typeof(IDictionary));
}
