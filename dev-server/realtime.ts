/*
 * Keeps an in-memory tree of data that sockets read and change with JSON messages, each answered
 * under its request's id. A message passes from connect through handle to write, which puts the
 * value in the tree and then sends the new value to the sockets listening at, above or below the
 * changed path. Each connection also holds writes that run when its socket closes. Paths are
 * compared as text, so they must be tidied first.
 */
import type {WebSocket} from 'ws';

type Node = unknown;
type Tree = Record<string, Node>;
type Write = {op: 'set' | 'update' | 'remove'; path: string; value?: unknown};
type Connection = {listened: Set<string>; atDisconnect: Write[]};
export type RealtimeRequest = {id?: number; op: string; path: string; value?: unknown};

const isRecord = (value: unknown): value is Tree => typeof value === 'object' && value !== null && !Array.isArray(value);
const segments = (path: string) => path.split('/').filter(Boolean);
/**
 * The added slashes make whole segments count: a/bc is not within a/b, while a/b/c and a/b itself
 * are.
 */
const isWithin = (path: string, outer: string) => `${path}/`.startsWith(`${outer}/`);
const tidy = (path: string) => segments(path).join('/');

/** The realtime databases as one tree; the first segment of a path is the database's name. */
export class Realtime {
  /**
   * Without a prototype, a path segment such as constructor finds nothing unless it was written.
   * The records made in put and resolve follow the same rule.
   */
  private root: Tree = Object.create(null);
  private connections = new Map<WebSocket, Connection>();

  constructor(private now: () => number) {}

  connect(socket: WebSocket) {
    const connection: Connection = {listened: new Set(), atDisconnect: []};
    this.connections.set(socket, connection);
    socket.on('message', text => {
      let id: number | undefined;
      try {
        const request = JSON.parse(String(text)) as RealtimeRequest;
        // Taken before handling, so that the answer to a failed request still carries its id.
        id = request.id;
        this.handle(socket, connection, {...request, path: tidy(request.path)});
      } catch (error) {
        socket.send(JSON.stringify({id, ok: false, error: String(error)}));
      }
    });
    socket.on('close', () => {
      // The connection goes first, so that the writes below are not delivered to the socket that
      // has just closed.
      this.connections.delete(socket);
      for (const write of connection.atDisconnect) this.write(write);
    });
  }

  read(path: string): Node {
    let node: Node = this.root;
    for (const name of segments(path)) node = isRecord(node) ? node[name] : undefined;
    // Returns the node itself, not a copy, and null for a path that leads nowhere.
    return node ?? null;
  }

  write({op, path, value}: Write) {
    if (op === 'update') {
      if (!isRecord(value)) throw new Error('An update takes a record');
      for (const [name, child] of Object.entries(value)) this.put(`${path}/${name}`, this.resolve(child));
    } else {
      this.put(path, op === 'remove' ? null : this.resolve(value));
    }
    // An update counts as a change of its whole path, so a listener at a/x also hears of an update
    // to a that touched only a/y.
    const changed = tidy(path);
    for (const [socket, {listened}] of this.connections)
      for (const place of listened) if (isWithin(place, changed) || isWithin(changed, place)) this.deliver(socket, place);
  }

  reset() {
    this.root = Object.create(null);
    for (const [socket, {listened}] of this.connections) for (const place of listened) this.deliver(socket, place);
  }

  private handle(socket: WebSocket, connection: Connection, {id, op, path, value}: RealtimeRequest) {
    if (path === '') throw new Error('A path is missing');
    const answer = () => socket.send(JSON.stringify({id, ok: true}));
    switch (op) {
      case 'listen':
        connection.listened.add(path);
        answer();
        this.deliver(socket, path);
        return;
      case 'unlisten':
        connection.listened.delete(path);
        break;
      case 'set':
      case 'update':
      case 'remove':
        this.write({op, path, value});
        break;
      case 'onDisconnectSet':
      case 'onDisconnectUpdate':
      case 'onDisconnectRemove': {
        const later = {onDisconnectSet: 'set', onDisconnectUpdate: 'update', onDisconnectRemove: 'remove'} as const;
        // Queued unresolved: a server timestamp in it becomes the time of the disconnect, not of
        // this request.
        connection.atDisconnect.push({op: later[op], path, value});
        break;
      }
      case 'onDisconnectCancel':
        // Cancels what is queued at this path or below it; a write queued further up stays.
        connection.atDisconnect = connection.atDisconnect.filter(write => !isWithin(write.path, path));
        break;
      default:
        throw new Error(`Unknown operation ${op}`);
    }
    answer();
  }

  private deliver(socket: WebSocket, path: string) {
    socket.send(JSON.stringify({event: 'value', path, value: this.read(path)}));
  }

  private put(path: string, value: Node) {
    const names = segments(path);
    const last = names.pop();
    if (last === undefined) return;
    if (value === null) {
      this.prune(names, last);
      return;
    }
    let node = this.root;
    for (const name of names) {
      const next = node[name];
      // A plain value in the way gives place to a record: with a = 5, writing 1 to a/b leaves a =
      // {b: 1}.
      node = isRecord(next) ? next : ((node[name] = Object.create(null)) as Tree);
    }
    node[last] = value;
  }

  /** A record that has lost its last child is gone itself. */
  private prune(parents: string[], last: string) {
    const parent = parents.length ? this.read(parents.join('/')) : this.root;
    if (!isRecord(parent)) return;
    delete parent[last];
    const above = parents.slice(0, -1);
    const name = parents.at(-1);
    // Removing a/b/c when c is the only child also removes b, then goes on to a if that is now
    // empty too.
    if (name !== undefined && Object.keys(parent).length === 0) this.prune(above, name);
  }

  /** Puts the time in place of server timestamps and leaves out what is null. */
  private resolve(value: unknown): Node {
    if (!isRecord(value)) return value ?? null;
    if (value['.sv'] === 'timestamp') return this.now();
    const result: Tree = Object.create(null);
    for (const [name, child] of Object.entries(value)) {
      const resolved = this.resolve(child);
      if (resolved !== null) result[name] = resolved;
    }
    // An empty record resolves to null, so setting {x: null} removes the path.
    return Object.keys(result).length ? result : null;
  }
}
