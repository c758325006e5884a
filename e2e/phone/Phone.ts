import {setTimeout as wait} from 'node:timers/promises';
import {readBuildSettings} from '../../src/config/buildSettings';
import type {Server} from '../application';
import {Application} from './Application';
import {type Folders, makeFolders} from './folders';
import {type Push, PushService} from './PushService';

export type Platform = 'android' | 'ios';
/** "blocked": refused for good. */
export type Answer = 'granted' | 'denied' | 'blocked';
/** iOS is "inactive" while something of its own lies over the application. */
export type State = 'active' | 'inactive' | 'background';

/** What outlives the application on it: its files and permissions, the connection, the messages that nobody has opened. */
export class Phone {
  readonly isAndroid: boolean;
  /** Android's API level, or the version of iOS. */
  readonly version: number;
  readonly language = 'en-GB';
  readonly id = `phone-${Math.random()}`;
  readonly settings: object;
  readonly folders: Folders;
  readonly stored = new Map<string, Map<string, string>>();
  readonly permissions = new Map<string, Answer>();
  /** What the member answers to the system's next questions; "granted" when nothing stands here. */
  answers: Answer[] = [];
  /** The titles of the system's dialogs, all of them declined. */
  readonly dialogs: string[] = [];
  readonly push: PushService;
  /** In the tray, the last one on top. */
  readonly notifications: Push[] = [];
  /** The one whose tap started the application. */
  launchedBy?: Push;
  state: State = 'background';
  isConnected = true;
  private runs: Application[] = [];

  constructor(
    readonly platform: Platform,
    readonly server: Server,
  ) {
    this.isAndroid = platform === 'android';
    this.version = this.isAndroid ? 35 : 18;
    this.settings = readBuildSettings({SERVER_ADDRESS: server.address});
    this.folders = makeFolders(this.isAndroid);
    this.push = new PushService(server.address, push => this.receive(push));
  }

  get application() {
    const application = this.runs.at(-1);
    if (!application) throw new Error('Start the application first');
    return application;
  }

  /** Of all runs. */
  get errors() {
    return this.runs.flatMap(run => [...run.errors]);
  }

  /** The system starts the application before it is seen. */
  async start() {
    this.load();
    this.application.show();
    await wait(300);
    this.setState('active');
  }

  /** The system ends the application. */
  stop() {
    this.runs.at(-1)?.end();
    this.state = 'background';
  }

  /** The application starts itself again. */
  reload() {
    this.application.end();
    this.load();
    this.application.show();
  }

  setState(state: State) {
    if (this.state === state) return;
    this.state = state;
    this.application.emit('appStateDidChange', {app_state: state});
  }

  setConnected(isConnected: boolean) {
    this.isConnected = isConnected;
    this.application.system.emit(isConnected ? 'online' : 'offline');
  }

  /** Another screen lies over the application for a moment: on Android it is in the background then. */
  async cover(ms = 80) {
    this.setState(this.isAndroid ? 'background' : 'inactive');
    await wait(ms);
    this.setState('active');
  }

  /** The system's own question. */
  async ask(permission: string) {
    const answer = this.answers.shift() ?? 'granted';
    await this.cover();
    this.permissions.set(permission, answer);
    return answer;
  }

  /** The member taps the notification on top. */
  async openNotification() {
    const push = this.notifications.pop();
    if (!push) throw new Error('There is no notification');
    if (this.application.hasEnded) {
      this.launchedBy = push;
      return this.start();
    }
    this.application.system.emit('tap', push);
    this.setState('active');
  }

  private load() {
    this.runs.push(new Application(this));
  }

  private receive(push: Push) {
    if (this.state !== 'active') this.notifications.push(push);
    this.runs.at(-1)?.system.emit('push', push);
  }
}
