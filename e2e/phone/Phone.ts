import {renameSync, rmSync} from 'node:fs';
import {setTimeout as wait} from 'node:timers/promises';
import {readBuildSettings} from '../../src/config/buildSettings';
import type {Server} from '../application';
import {Application} from './Application';
import {type Folders, makeFolders} from './folders';
import {type Push, PushService} from './PushService';

export type Platform = 'android' | 'ios';
/** "blocked": refused for good. */
export type Answer = 'granted' | 'denied' | 'blocked';
/** AppStateModule.kt and RCTAppState.mm: iOS is "inactive" while something of its own lies over the application. */
export type State = 'active' | 'inactive' | 'background';

/** What outlives the application on it: its files and permissions, the connection, the messages that nobody has opened. */
export class Phone {
  readonly isAndroid: boolean;
  /** Android's API level, or the version of iOS. */
  readonly version: number;
  readonly language = 'en-GB';
  readonly id = `phone-${Math.random()}`;
  readonly settings: object;
  folders: Folders;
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
  private covered?: Promise<void>;
  /** Android's ReactHostImpl.kt takes note of a window when it is first in front, and forgets it when it is closed. */
  private hasActivity = false;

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
    if (!this.isLoaded) this.load();
    this.application.show();
    await wait(300);
    this.setState('active');
  }

  /** The member closes the application: it is in the background before it ends. */
  async stop() {
    await this.leave();
    await wait(300);
    this.application.end();
    this.launchedBy = undefined;
  }

  /** A new version is installed. iOS gives the application's folder another path then. */
  update() {
    if (this.isAndroid) return;
    const root = `${this.folders.root}-updated`;
    renameSync(this.folders.root, root);
    this.folders = makeFolders(this.isAndroid, root);
  }

  throwAway() {
    this.runs.at(-1)?.end();
    this.push.close();
    rmSync(this.folders.root, {recursive: true, force: true});
  }

  /** The application starts itself again. */
  reload() {
    if (this.isAndroid && !this.hasActivity)
      throw this.application.refusal('ERR_MISSING_ACTIVITY', 'The current activity is no longer available');
    this.application.end();
    this.load();
    this.application.show();
  }

  /** A swipe from the list of applications, from which the member opens it again. */
  async reopen() {
    this.setState('background');
    this.application.closeWindow();
    this.hasActivity = false;
    this.application.show();
    await wait(300);
    this.setState('active');
  }

  private setState(state: State) {
    if (this.state === state) return;
    this.state = state;
    this.hasActivity ||= state === 'active';
    this.application.emit('appStateDidChange', {app_state: state});
  }

  setConnected(isConnected: boolean) {
    this.isConnected = isConnected;
    this.application.system.emit(isConnected ? 'online' : 'offline');
  }

  /** Another screen lies over the application for a moment: on Android it is in the background then. */
  cover(ms = 80) {
    const before = this.state;
    this.setState(this.isAndroid ? 'background' : 'inactive');
    this.covered = wait(ms).then(() => {
      // It may have come to the front meanwhile.
      if (this.state !== 'active') this.setState(before);
    });
    return this.covered;
  }

  /** The member goes to the home screen, once nothing lies over the application. */
  async leave() {
    await this.covered;
    this.setState('background');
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
    if (this.isLoaded && this.application.isShown) {
      this.application.system.emit('tap', push);
      this.setState('active');
    } else {
      this.launchedBy = push;
      await this.start();
    }
  }

  private get isLoaded() {
    return this.runs.at(-1)?.hasEnded === false;
  }

  private load() {
    this.runs.push(new Application(this));
  }

  private receive(push: Push) {
    if (this.state !== 'active') this.notifications.push(push);
    // ReactNativeFirebaseMessagingReceiver.java runs a closed application for it, without a view.
    if (this.isAndroid && !this.isLoaded) this.load();
    if (this.isLoaded) this.application.system.emit('push', push);
  }
}
