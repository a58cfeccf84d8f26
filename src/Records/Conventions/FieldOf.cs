namespace XemDataFormat;

/// <summary>Points at a field of a record, for reading and writing it.</summary>
public delegate ref TValue FieldOf<in TRecord, TValue>(TRecord record);
