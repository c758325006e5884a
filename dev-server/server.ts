import {createServer, type IncomingMessage, type Server, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {setTimeout as wait} from 'node:timers/promises';
import {WebSocketServer} from 'ws';
import {readAppFile} from './appFiles';
import {Control} from './control';
import {answerGet} from './media';
import {type Body, type Caller, Refusal} from './route';
import {routeTable} from './routeTable';
import {State} from './state';

const LARGEST_BODY = 30_000_000;
const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, OPTIONS',
  'Access-Control-Expose-Headers': 'Date',
  'Access-Control-Max-Age': '600',
};

const readBody = async (request: IncomingMessage): Promise<Body> => {
  let body = '';
  for await (const chunk of request.setEncoding('utf8')) {
    body += chunk;
    if (body.length > LARGEST_BODY) throw new Error('The body is too large');
  }
  return JSON.parse(body || '{}') as Body;
};

/** Both families of identity headers carry the same values. */
const readCaller = (request: IncomingMessage): Caller & {userID: number} => {
  const header = (name: string) => String(request.headers[`x-vt7-${name}`] ?? request.headers[`vt7-tessil-${name}`] ?? '');
  return {
    userID: Number(header('id')) || 0,
    token: header('token'),
    deviceID: header('d-id'),
    platform: header('platform'),
    address: `http://${request.headers.host}`,
  };
};

/** With `appFolder` the server also hands out the application built there, from the same address. */
export const startServer = async (port: number, host = '127.0.0.1', appFolder = '') => {
  const state = new State();
  const control = new Control(state);

  const send = (response: ServerResponse, status: number, type: string, content: string | Buffer) => {
    response.writeHead(status, {...CORS, 'Content-Type': type, Date: new Date(state.now()).toUTCString(), 'Cache-Control': 'no-store'});
    response.end(content);
  };
  const sendJSON = (response: ServerResponse, value: unknown, status = 200) =>
    send(response, status, 'application/json; charset=utf-8', JSON.stringify(value ?? null));

  const answer = async (route: string, body: Body, caller: Caller & {userID: number}) => {
    const entry = routeTable[route];
    if (!entry) throw new Refusal('UNAUTHORIZED_ROUTE');
    if (!entry.isPrivate) return entry.handle(body, state, caller);
    const member = state.memberByToken(caller.token);
    if (!member || (caller.userID > 0 && caller.userID !== member.userID)) throw new Refusal('INVALID_ACCESS_TOKEN');
    state.checkAccount(member);
    return entry.handle(body, member, state, caller);
  };

  const handleRoute = async (route: string, request: IncomingMessage, response: ServerResponse) => {
    const body = await readBody(request);
    const caller = readCaller(request);
    const note = (status: string) =>
      control.note({time: state.now(), route, userID: state.memberByToken(caller.token)?.userID, status, body});
    const fault = control.takeFault(route);
    if (fault) {
      if (fault.ms) await wait(fault.ms);
      if (fault.kind !== 'delay' && fault.kind !== 'lose') note(fault.kind);
      if (fault.kind === 'silence') return;
      if (fault.kind === 'fail') return void request.socket.destroy();
      if (fault.html !== undefined) return send(response, fault.httpStatus, 'text/html; charset=utf-8', fault.html);
      if (fault.kind === 'answer') return sendJSON(response, fault.reply, fault.httpStatus);
    }
    try {
      const data = (await answer(route, body, caller)) ?? {};
      note('OK');
      if (fault?.kind === 'lose') return void request.socket.destroy();
      sendJSON(response, {status: 'OK', errorNumber: 0, errorCode: '', errorMessage: '', data});
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(route, error);
      const {errorCode, errorNumber, data} = error instanceof Refusal ? error : new Refusal('SERVER_ENCOUNTERED_ERROR');
      note(errorCode);
      sendJSON(response, {status: 'ERROR', errorNumber, errorCode, errorMessage: errorCode, data});
    }
  };

  const handle = async (request: IncomingMessage, response: ServerResponse) => {
    const url = new URL(request.url ?? '/', 'http://localhost');
    const [, first = '', ...rest] = decodeURIComponent(url.pathname).split('/');
    if (request.method === 'OPTIONS') {
      const headers = request.headers['access-control-request-headers'] ?? '';
      response.writeHead(204, {...CORS, 'Access-Control-Allow-Headers': headers});
      response.end();
    } else if (first === 'control') {
      const name = rest.join('/');
      const result = request.method === 'POST' ? control.run(name, await readBody(request)) : control.read(name);
      sendJSON(response, result ?? {error: `There is no control "${name}"`}, result === undefined ? 404 : 200);
    } else if (first === 'vt7' && request.method === 'POST') {
      await handleRoute(rest.join('/'), request, response);
    } else {
      const file = (await answerGet(url, state)) ?? (await readAppFile(appFolder, url.pathname));
      if (file) send(response, 200, file.type, file.content);
      else send(response, 404, 'text/plain', 'Not found');
    }
  };

  const server: Server = createServer((request, response) => {
    handle(request, response).catch(error => {
      if (!response.headersSent) sendJSON(response, {error: String(error)}, 400);
    });
  });
  // On a busy machine, a connection that is closed sooner breaks under the next request.
  server.keepAliveTimeout = 60_000;
  const sockets = new WebSocketServer({noServer: true});
  server.on('upgrade', (request, socket, head) => {
    const channel = {'/realtime': state.realtime, '/push': state.push}[(request.url ?? '').replace(/\/?(\?.*)?$/, '')];
    if (channel) sockets.handleUpgrade(request, socket, head, webSocket => channel.connect(webSocket));
    else socket.destroy();
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  return {
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise<void>(resolve => {
        for (const client of sockets.clients) client.terminate();
        server.closeAllConnections();
        server.close(() => resolve());
      }),
  };
};

if (require.main === module) {
  const port = Number(process.env.PORT) || 3000;
  startServer(port, process.env.HOST, process.env.APP_FOLDER).then(
    () => console.log(`The development server listens on port ${port}`),
    error => {
      console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken: end what uses it, or set PORT` : error);
      process.exit(1);
    },
  );
}
