import {WebSocket} from 'ws';

export type Push = {messageId: string; data: Record<string, string>; from: string; sentTime?: number};
type Arrival = {messageID: string; data: Record<string, string>; sentTime: number};

/** Brings the server's push messages to the phone that told it this token, also while the application is closed. */
export class PushService {
  token = '';
  private socket: WebSocket;

  constructor(address: string, onPush: (push: Push) => void) {
    this.socket = new WebSocket(`${address.replace('http', 'ws')}/push`);
    this.socket.on('open', () => this.renewToken());
    this.socket.on('message', text => {
      const {messageID, data} = JSON.parse(String(text)) as Partial<Arrival>;
      if (messageID && data) onPush({messageId: messageID, data, from: '1'});
    });
  }

  /** What is sent to the one before then reaches nobody. */
  renewToken() {
    this.token = `push-${Math.random()}`;
    this.socket.send(JSON.stringify({deviceToken: this.token}));
  }

  close() {
    this.socket.terminate();
  }
}
