using System.Collections;

namespace Engine.scene;

/// <summary>A list to read. Walking it makes no garbage, and every frame walks thousands.</summary>
public readonly struct Members<T>(List<T> all) : IReadOnlyList<T>
{
    public int Count => all.Count;
    public T this[int index] => all[index];
    public List<T>.Enumerator GetEnumerator() => all.GetEnumerator();
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => all.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => all.GetEnumerator();
}
