import {getRealtimeDatabase} from './realtimeDatabase.web';

class Socket {
  static OPEN = 1;
  static opened: Socket[] = [];
  readyState = 0;
  sent: string[] = [];
  onopen?: () => void;
  onclose?: () => void;

  constructor(readonly url: string) {
    Socket.opened.push(this);
  }

  send(text: string) {
    this.sent.push(text);
  }

  connect() {
    this.readyState = 1;
    this.onopen?.();
  }

  fail() {
    this.readyState = 3;
    this.onclose?.();
  }
}

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  Socket.opened = [];
  globalThis.WebSocket = Socket as unknown as typeof WebSocket;
});
afterEach(() => jest.useRealTimers());

test('while the server is away, one connection a second is tried, whatever else fails; then listening goes on', async () => {
  const database = getRealtimeDatabase('http://server:3000?ns=presence');
  database.listen('someone', () => {});
  for (let second = 0; second < 3; second++) {
    for (let writes = 0; writes < 3; writes++) {
      database.update('someone', {}).catch(() => {});
      Socket.opened.at(-1)?.fail();
      await settle();
    }
    Socket.opened = [];
    await jest.advanceTimersByTimeAsync(1000);
    expect(Socket.opened).toHaveLength(1);
  }
  const [socket] = Socket.opened;
  expect(socket?.url).toBe('http://server:3000/realtime');
  socket?.connect();
  await settle();
  expect(socket?.sent.map(text => JSON.parse(text))).toEqual([expect.objectContaining({op: 'listen', path: 'presence/someone'})]);
});
