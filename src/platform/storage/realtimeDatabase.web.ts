import type {GetRealtimeDatabase, RealtimeValue} from './realtimeDatabase';

type Reply = {id?: number; ok?: boolean; event?: string; path?: string; value?: RealtimeValue};
type Listener = (value: RealtimeValue) => void;

const RECONNECT_AFTER = 1000;

/** One WebSocket to the development server, opened by the first use and again whenever it breaks. */
class Connection {
  private socket?: WebSocket;
  private opening?: Promise<WebSocket>;
  private reconnecting?: ReturnType<typeof setTimeout>;
  private lastId = 0;
  private waiting = new Map<number, {resolve: () => void; reject: (error: Error) => void}>();
  private listeners = new Map<string, Set<Listener>>();
  private wasOpen = false;
  private returnListeners = new Set<() => void>();

  constructor(private url: string) {}

  listen(path: string, listener: Listener) {
    const others = this.listeners.get(path);
    this.listeners.set(path, (others ?? new Set()).add(listener));
    this.request('listen', path).catch(() => {});
    return () => {
      const left = this.listeners.get(path);
      left?.delete(listener);
      if (left?.size !== 0) return;
      this.listeners.delete(path);
      this.request('unlisten', path).catch(() => {});
    };
  }

  listenToReturns(onReturn: () => void) {
    this.returnListeners.add(onReturn);
    return () => this.returnListeners.delete(onReturn);
  }

  async request(op: string, path: string, value?: object) {
    const socket = await this.open();
    const id = ++this.lastId;
    return new Promise<void>((resolve, reject) => {
      this.waiting.set(id, {resolve, reject});
      socket.send(JSON.stringify({id, op, path, value}));
    });
  }

  private open() {
    if (this.socket?.readyState === WebSocket.OPEN) return Promise.resolve(this.socket);
    this.opening ??= new Promise<WebSocket>((resolve, reject) => {
      const socket = new WebSocket(this.url);
      socket.onmessage = message => this.receive(JSON.parse(String(message.data)) as Reply);
      socket.onopen = () => {
        this.socket = socket;
        this.opening = undefined;
        resolve(socket);
        if (this.wasOpen) for (const tell of this.returnListeners) tell();
        this.wasOpen = true;
      };
      socket.onclose = () => {
        this.opening = undefined;
        const lost = new Error('The realtime database is out of reach');
        reject(lost);
        for (const {reject: fail} of this.waiting.values()) fail(lost);
        this.waiting.clear();
        // Whatever else is asked for meanwhile fails by itself and must not start a second wait.
        this.reconnecting ??= setTimeout(() => this.listenAgain(), RECONNECT_AFTER);
      };
    });
    return this.opening;
  }

  private listenAgain() {
    this.reconnecting = undefined;
    for (const path of this.listeners.keys()) this.request('listen', path).catch(() => {});
  }

  private receive({id, ok, event, path, value}: Reply) {
    if (event === 'value') {
      for (const listener of this.listeners.get(path ?? '') ?? []) listener(value ?? null);
      return;
    }
    const request = this.waiting.get(id ?? 0);
    this.waiting.delete(id ?? 0);
    if (ok) request?.resolve();
    else request?.reject(new Error('The realtime database refused'));
  }
}

const connections = new Map<string, Connection>();

/** The URL of a database is the server's address with the database's name as "ns". */
export const getRealtimeDatabase: GetRealtimeDatabase = url => {
  const {origin, searchParams} = new URL(url, location.href);
  const server = `${origin}/realtime`;
  const connection = connections.get(server) ?? new Connection(server);
  connections.set(server, connection);
  /** A path may end in a slash; the server's answers name the node without it. */
  const full = (path: string) => `${searchParams.get('ns')}/${path.replace(/\/+$/, '')}`;
  return {
    listen: (path, onChange) => connection.listen(full(path), onChange),
    update: (path, value) => connection.request('update', full(path), value),
    remove: path => connection.request('remove', full(path)),
    onDisconnect: path => ({
      update: value => connection.request('onDisconnectUpdate', full(path), value),
      remove: () => connection.request('onDisconnectRemove', full(path)),
      cancel: () => connection.request('onDisconnectCancel', full(path)),
    }),
    listenToReturns: onReturn => connection.listenToReturns(onReturn),
  };
};

export const databaseTimestamp = () => ({'.sv': 'timestamp'});
