import {type APIRequestContext, test as base, expect, type Locator, type Page} from '@playwright/test';
import {startServer} from '../dev-server/server';

type Fault = {route: string; [setting: string]: unknown};

/** Steers the server of this test: see the table in dev-server/control.ts. */
export class Server {
  constructor(
    readonly address: string,
    private request: APIRequestContext,
  ) {}

  async control(name: string, body: object = {}) {
    const reply = await this.request.post(`${this.address}/control/${name}`, {data: body});
    expect(reply.ok(), `${name}: ${await reply.text()}`).toBe(true);
    return reply.json();
  }

  async read(name: string) {
    return (await this.request.get(`${this.address}/control/${name}`)).json();
  }

  answer(fault: Fault) {
    return this.control('answer', fault);
  }
}

/** A phone on which the first-run tutorial has been seen, also after a sign-out. */
export const knowTutorial = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('VonteraApp:@SHOULD_SHOW_TUTORIAL', '{"data":false}'));

/** Each worker has a server of its own, which also serves the built application; each test starts from its first state. */
export const test = base.extend<{server: Server; seesTutorial: boolean}, {appFolder: string; address: string}>({
  seesTutorial: [false, {option: true}],
  page: async ({page, seesTutorial}, use) => {
    if (!seesTutorial) await knowTutorial(page);
    await use(page);
  },
  appFolder: ['dist/test', {scope: 'worker', option: true}],
  address: [
    async ({appFolder}, use) => {
      const {port, close} = await startServer(0, '127.0.0.1', appFolder);
      await use(`http://127.0.0.1:${port}`);
      await close();
    },
    {scope: 'worker'},
  ],
  baseURL: ({address}, use) => use(address),
  server: [
    async ({address, request}, use) => {
      const server = new Server(address, request);
      await server.control('reset');
      await use(server);
    },
    {auto: true},
  ],
});

export {expect, type Locator, type Page};
