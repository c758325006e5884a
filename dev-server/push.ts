import type {WebSocket} from 'ws';

/** One that is lost reaches nobody, as happens to every device. */
export type PushMode = 'foreground' | 'background' | 'tray' | 'coldStart' | 'lost';
export type PushData = Record<string, string>;
type Push = {messageID: string; data: PushData; sentTime: number; mode: PushMode};

/** Push messages, delivered to the applications that have told their device token. */
export class PushChannel {
  private devices = new Map<WebSocket, string>();
  private forNextStart: {push: Push; deviceToken?: string}[] = [];
  private lastID = 0;

  constructor(private now: () => number) {}

  connect(socket: WebSocket) {
    socket.on('message', text => {
      try {
        const {deviceToken} = JSON.parse(String(text)) as {deviceToken?: string};
        if (!deviceToken) return;
        this.devices.set(socket, deviceToken);
        const isMeant = (one: {deviceToken?: string}) => one.deviceToken === undefined || one.deviceToken === deviceToken;
        for (const {push} of this.forNextStart.filter(isMeant)) socket.send(JSON.stringify(push));
        this.forNextStart = this.forNextStart.filter(one => !isMeant(one));
        socket.send(JSON.stringify({isReady: true}));
      } catch {
        socket.close(1003, 'Send {"deviceToken": "…"} as JSON');
      }
    });
    socket.on('close', () => this.devices.delete(socket));
  }

  /** Returns the number of devices reached. A cold start is kept for the application's next start. */
  send(data: PushData, {deviceToken, mode = 'foreground', sentTime}: {deviceToken?: string; mode?: PushMode; sentTime?: number} = {}) {
    const push: Push = {messageID: String(++this.lastID), data, sentTime: sentTime ?? this.now(), mode};
    if (mode === 'lost') return 0;
    if (mode === 'coldStart') {
      this.forNextStart.push({push, deviceToken});
      return 0;
    }
    const sockets = [...this.devices].filter(([, token]) => deviceToken === undefined || token === deviceToken);
    for (const [socket] of sockets) socket.send(JSON.stringify(push));
    return sockets.length;
  }

  reset() {
    this.forNextStart = [];
  }
}
