using System.Runtime.CompilerServices;
using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Debugging;

namespace Client.boot.patch;

/// <summary>
/// Ends a script that doesn't end by itself. A thread can't be stopped, but the interpreter asks its debugger before each
/// instruction, those of functions that were handed to <c>string.gsub</c> or <c>table.sort</c> included.
/// </summary>
internal sealed class Patience : IDebugger
{
    /// <summary>Instructions for one run of the script or of a hook: about a second's work.</summary>
    private const int Longest = 5_000_000;

    private int left, depth;

    /// <summary>A hook that runs because the script, or another hook, called its method takes from what that one has left.</summary>
    public T During<T>(Func<T> run)
    {
        if (depth++ == 0) left = Longest;
        try { return run(); }
        finally { depth--; }
    }

    bool IDebugger.IsPauseRequested()
    {
        left--;
        if (!RuntimeHelpers.TryEnsureSufficientExecutionStack()) left = -1;
        // Not one of the interpreter's own exceptions: it catches and throws those anew at each level, which takes more of the stack.
        if (left < 0) throw new TimeoutException("it doesn't end");
        return false;
    }

    // It never pauses, so there is nothing more to do.
    DebuggerAction IDebugger.GetAction(int ip, SourceRef sourceref) => new() { Action = DebuggerAction.ActionType.Run };
    DebuggerCaps IDebugger.GetDebuggerCaps() => 0;
    List<DynamicExpression> IDebugger.GetWatchItems() => [];
    bool IDebugger.SignalRuntimeException(ScriptRuntimeException ex) => false;
    void IDebugger.RefreshBreakpoints(IEnumerable<SourceRef> refs) { }
    void IDebugger.SetByteCode(string[] byteCode) { }
    void IDebugger.SetDebugService(DebugService debugService) { }
    void IDebugger.SetSourceCode(SourceCode sourceCode) { }
    void IDebugger.SignalExecutionEnded() { }
    void IDebugger.Update(WatchType watchType, IEnumerable<WatchItem> items) { }
}
