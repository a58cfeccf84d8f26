using Bench;

RecordBench.Run();
