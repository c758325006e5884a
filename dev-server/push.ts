import type {WebSocket} from 'ws';

export type PushMode = 'foreground' | 'background' | 'tray' | 'coldStart';
export type PushData = Record<string, string>;
type Push = {data: PushData; sentTime: number; mode: PushMode};

/** Push messages, delivered to the applications that have told their device token. */
export class PushChannel {
  private devices = new Map<WebSocket, string>();
  private forNextStart: Push[] = [];

  constructor(private now: () => number) {}

  connect(socket: WebSocket) {
    socket.on('message', text => {
      try {
        const {deviceToken} = JSON.parse(String(text)) as {deviceToken?: string};
        if (!deviceToken) return;
        this.devices.set(socket, deviceToken);
        for (const push of this.forNextStart.splice(0)) socket.send(JSON.stringify(push));
      } catch {
        socket.close(1003, 'Send {"deviceToken": "…"} as JSON');
      }
    });
    socket.on('close', () => this.devices.delete(socket));
  }

  /** Returns the number of devices reached. A cold start is kept for the application's next start. */
  send(data: PushData, {deviceToken, mode = 'foreground', sentTime}: {deviceToken?: string; mode?: PushMode; sentTime?: number} = {}) {
    const push: Push = {data, sentTime: sentTime ?? this.now(), mode};
    if (mode === 'coldStart') {
      this.forNextStart.push(push);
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
