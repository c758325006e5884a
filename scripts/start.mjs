// Starts the application in the browser beside the stand-in for the service's servers.
import {answers, giveUp, needPorts, prepare, start} from './machine.mjs';

const serverPort = Number(process.env.SERVER_PORT ?? 3000);
const appPort = Number(process.env.APP_PORT ?? 8081);

prepare();
await needPorts({SERVER_PORT: serverPort, APP_PORT: appPort});

const server = start('tsx', ['dev-server/server.ts'], {env: {PORT: String(serverPort)}});
const app = start('expo', ['start', '--web', '--port', String(appPort)], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {BROWSER: 'none', SERVER_ADDRESS: process.env.SERVER_ADDRESS ?? `http://localhost:${serverPort}`},
});
server.on('exit', code => giveUp(`The server ended (${code}).`));
app.on('exit', code => giveUp(`The application's bundler ended (${code}).`));

const address = `http://localhost:${appPort}`;
if (!(await answers(address, 180))) giveUp('The application did not start within three minutes.');
console.log(`
  Server       http://localhost:${serverPort}   (its log: /control/log)
  Application  ${address}

  Open ${address}   Ctrl-C ends both.
`);
app.stdout.pipe(process.stdout);
