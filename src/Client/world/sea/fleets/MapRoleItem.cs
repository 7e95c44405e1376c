using System.Numerics;

namespace Client.world.sea.fleets;

/// <summary>One ship on the map. A leader sails along its fleet's line; a follower through the points that the leader has passed.</summary>
public class MapRoleItem
{
    private const float PlateLower = .32f;
    private const int FramesInSecond = 30;

    private readonly Action downFunc;
    private readonly Queue<Vector2> way = new();   // the points still to come after the target
    private Vector2 targetPoint;
    private bool currMove;   // it looks as if it sails

    // A leader's. Null: it follows.
    private Action? stopFunc, updateMoveFunc;
    private ShipNameUI? nameUI;
    private Vector2 lastRp;   // where its wake was last recorded

    // A follower's: the ship before it, its place in the column, and the thirtieths of a second that it has waited since its last stop.
    private MapRoleItem? ahead;
    private int idx;
    private float delayFrame;

    public MapRoleItem(MapAb ab, down.EnterInfo.TeamRes res, string name, Action mouseDown, SceneObject? parent = null)
    {
        transform = new SceneObject(name, parent);
        downFunc = mouseDown;
        transform.Add<MonoFrameObject>().AddEventListener(MonoEvent.UPDATE, OnFrame);
        view = new ShipView(ab, res.id, transform, mouseDown);
    }

    public SceneObject transform { get; }
    public ShipView view { get; }

    /// <summary>Hundredths of a world unit a second.</summary>
    public int speed;

    public bool isLeader { get; private set; }
    public bool isMove { get; private set; }

    /// <summary>How many recorded points behind the leader it sails.</summary>
    public int delayPointNum { get; private set; }

    /// <summary>Its column, and its row with the sign flipped.</summary>
    public int lx => MapUtils.GetL(transform.Position.X);
    public int ly => MapUtils.GetL(transform.Position.Y);

    public Vector2 GetPos() => new(transform.Position.X, transform.Position.Y);

    /// <summary>In world units.</summary>
    public float WayLeft
    {
        get
        {
            if (!isMove) return 0;
            var left = Vector2.Distance(GetPos(), targetPoint);
            var from = targetPoint;
            foreach (var point in way)
            {
                left += Vector2.Distance(from, point);
                from = point;
            }
            return left;
        }
    }

    public void SetLeader(down.EnterInfo info, Action updateMove, Action stop, MainCamera camera)
    {
        stopFunc = stop;
        updateMoveFunc = updateMove;
        isLeader = true;
        nameUI = new ShipNameUI(info, downFunc, camera, isOwn: this is MapPlayerItem);
        var buffer = new ShipBuffer();
        buffer.ShowBuffer(info.type, info.sos);
        foreach (var part in (SceneObject[])[nameUI.transform, buffer.transform])
        {
            part.SetParent(transform);
            part.Position = view.faceData.uiPos * view.size - new Vector3(0, PlateLower, 0);
        }
        buffer.transform.Position += new Vector3(0, nameUI.HonoursHeight, 0);
    }

    public void SetMuscle(int i, int delayNum, MapRoleItem before)
    {
        idx = i;
        delayPointNum = Math.Max(1, delayNum);
        ahead = before;
        isLeader = false;
    }

    /// <summary>Stands on this cell from now on, wherever it was bound. The row counts downwards.</summary>
    public virtual void SetPos(int xl, int yl)
    {
        Halt();
        lastRp = MapUtils.GetPoint(xl, yl);
        Place(lastRp);
        if (ahead is not null) view.KeepClear(0);   // before the first frame shows the whole column in one heap
    }

    /// <summary>After each step.</summary>
    protected virtual void MoveHandler() { }

    /// <summary>Takes the place of the rest of the old line. A cell that is named twice in a row ends the voyage.</summary>
    public void UpdateLine(IEnumerable<(int x, int y)> cells)
    {
        way.Clear();
        (int, int)? before = null;
        foreach (var cell in cells)
        {
            if (cell == before) break;
            way.Enqueue(MapUtils.GetPoint(cell.x, cell.y));
            before = cell;
        }
        UpdateMovePoint();
    }

    public void AddPos(Vector2 point)
    {
        way.Enqueue(point);
        if (!isMove) UpdateMovePoint();
    }

    public void Stop()
    {
        Halt();
        stopFunc?.Invoke();
    }

    public void Destory()
    {
        nameUI?.Destory();
        transform.DestroyNow();
    }

    /// <summary>Where it is, and nobody hears of it.</summary>
    private void Halt()
    {
        way.Clear();
        isMove = false;
        currMove = false;
        delayFrame = 0;
        view.StopAct();
    }

    private void UpdateMovePoint()
    {
        isMove = way.TryDequeue(out var next);
        if (!isMove) return;
        targetPoint = next;
        // A line begins where the ship is, and that is no reason to turn.
        var leg = next - GetPos();
        if (leg != default) view.SetDir(ShipView.GetDir(MathF.Atan2(-leg.Y, leg.X)));
    }

    private void OnFrame(Event _)
    {
        if (isMove && delayFrame < delayPointNum) delayFrame += Clock.Delta * FramesInSecond;
        else if (isMove) Sail(Clock.Delta * speed / 100);
        else if (currMove) Stop();
        if (ahead is not null) view.KeepClear(Vector2.Distance(GetPos(), ahead.GetPos()));
    }

    private void Sail(float reach)
    {
        currMove = true;
        do
        {
            var step = MovePos.MoveTowards(GetPos(), targetPoint, reach);
            reach = step.isDone ? reach - Vector2.Distance(GetPos(), step.pos) : 0;
            Place(step.pos);
            if (isLeader && Vector2.Distance(lastRp, step.pos) > MapConst.GRID_SIZE)
            {
                lastRp = step.pos;
                updateMoveFunc!();
            }
            MoveHandler();
            if (step.isDone) UpdateMovePoint();
        }
        // A follower meets a point every few frames. If it rested on each for the rest of the frame, the column would come apart.
        while (!isLeader && isMove && reach > 0);

        if (isMove) view.MoveAct();
        else Stop();
    }

    private void Place(Vector2 at)
    {
        transform.Position = new Vector3(at, 0);
        view.SetOrder(SeaLayer.OrderAt(at.Y) - idx);   // where all lie on one cell, the leader is seen
    }
}
