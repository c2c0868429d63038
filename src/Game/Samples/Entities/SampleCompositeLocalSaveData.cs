/*
 * Keeps a number, an array and a list in one JsonData; reads go to Data, and writes go through
 * Change.
 */
using Hidamari.Client.Core.LocalSaveData;

namespace Hidamari.Game.Samples.Entities;

/// <summary>Values of each kind, for the samples.</summary>
public sealed class SampleCompositeLocalSaveData() : LocalSaveData<SampleCompositeLocalSaveData.JsonData>("SampleCompositeLocalSaveData")
{
    public sealed class JsonData
    {
        public int SampleInt;
        public int[] SampleIntData = [];
        public List<string> SampleStringData = [];

        /// <summary>
        /// Each element brings its own comma: 5, [1, 2] and ["a"] give "ID : 5, int array : 1, 2, ,
        /// string list : a, ".
        /// </summary>
        public override string ToString() => $"ID : {SampleInt}, int array : {string.Concat(SampleIntData.Select(i => $"{i}, "))}, string list : {string.Concat(SampleStringData.Select(s => $"{s}, "))}";
    }

    public int GetIntData() => Data.SampleInt;
    /// <summary>
    /// Makes no copy, so an edit to the returned array does not pass through Change.
    /// </summary>
    public int[] GetIntAryData() => Data.SampleIntData;
    public List<string> GetStringListData() => Data.SampleStringData;
    public void SaveIntData(int id) => Change(d => d.SampleInt = id);
    public void SaveIntAry(int[] ids) => Change(d => d.SampleIntData = ids);
    public void SaveIntList(List<string> str) => Change(d => d.SampleStringData = str);
}
