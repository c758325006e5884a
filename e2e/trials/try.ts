import {type Browser, chromium, type Page, type Request, type Route, request} from '@playwright/test';
import {startServer} from '../../dev-server/server';
import {knowTutorial, Server} from '../application';
import {button, passSplash} from '../steps';
import {readPage} from './readPage';
import {type Trial, trials} from './table';

const WORKERS = Number(process.env.WORKERS ?? 3);
/** Three tries of half a minute each, and what comes before and after them. */
const LONGEST = 120;
/** Seconds without a change after which nothing more is expected. */
const STILL = 12;

type Fault = {
  answer: (route: Route, passes: (seconds: number) => Promise<void>) => Promise<void>;
  /** Whether the server did what it was asked: yes, no, or anybody's guess. */
  isDone?: boolean;
};

const refusal = {status: 'ERROR', errorNumber: 1047, errorCode: 'SERVER_ENCOUNTERED_ERROR', errorMessage: '', data: {}};
const faults: Record<string, Fault> = {
  'as usual': {answer: route => route.continue(), isDone: true},
  'a refusal': {answer: route => route.fulfill({json: refusal}), isDone: false},
  'an HTML page': {answer: route => route.fulfill({status: 502, contentType: 'text/html', body: '<h1>Bad gateway</h1>'}), isDone: false},
  'too many calls': {answer: route => route.fulfill({status: 429, json: {}}), isDone: false},
  'an answer after 40 s': {
    answer: async (route, passes) => {
      const response = await route.fetch();
      await passes(40);
      await route.fulfill({response});
    },
    isDone: true,
  },
  'a garbled answer': {answer: route => route.fulfill({json: {status: 'OK', data: '\ufffd\ufffd'}})},
};

type Line = {second: number; texts: string[]};

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** The page's seconds run as fast as the page can follow. */
class Watch {
  private start = Date.now();
  private skipped = 0;
  private underWay = new Set<Request>();
  private held = 0;

  constructor(private page: Page) {
    page.on('request', call => call.url().includes('/vt7/') && this.underWay.add(call));
    page.on('requestfinished', call => this.underWay.delete(call));
    page.on('requestfailed', call => this.underWay.delete(call));
  }

  /** A page that loads anew starts its clock anew, so the seconds are counted here. */
  private get now() {
    return Date.now() - this.start + this.skipped;
  }

  passes = async (seconds: number) => {
    const end = this.now + seconds * 1000;
    this.held++;
    while (this.now < end && !this.page.isClosed()) await pause(20);
    this.held--;
  };

  private countSecond = () => {
    this.skipped += 1000;
  };

  async record(): Promise<{lines: Line[]; isWaiting: boolean}> {
    const lines: Line[] = [];
    const start = this.now;
    let last = 0;
    for (;;) {
      const second = Math.round((this.now - start) / 1000);
      const texts = await this.page.evaluate(readPage).catch(() => undefined);
      if (texts && texts.join() !== lines.at(-1)?.texts.join()) {
        lines.push({second, texts});
        last = second;
      }
      const isWaiting = !texts?.length || this.underWay.size > 0;
      if (isWaiting) last = second;
      if (second > LONGEST || (!isWaiting && second - last > STILL)) return {lines, isWaiting};
      // A busy machine is no slow server: what is only being loaded or answered is waited for.
      if (!texts || this.underWay.size > this.held) await pause(50);
      else await this.page.clock.runFor(1000).then(this.countSecond, () => {});
    }
  }
}

/** What a machine can tell; the rest is for whoever reads the lines. */
const judge = ({shows, isBackground}: Trial, {isDone}: Fault, before: string[], lines: Line[], isWaiting: boolean) => {
  const isShown = lines.some(({texts}) => texts.some(text => shows.test(text)));
  const isNew = lines.some(({texts}) => texts.some(text => !before.includes(text)));
  const remarks = [];
  if (lines.some(({texts}) => texts.some(text => /\b[A-Z]{2,}(_[A-Z\d]+)+\b|undefined|\[object/.test(text)))) remarks.push('A RAW NAME');
  if (isWaiting) remarks.push('ENDLESS WAITING');
  if (isBackground) return isShown ? remarks : [...remarks, 'NEVER GOT THERE'];
  if (isShown && isDone === false) remarks.push('A SUCCESS THAT WAS NONE');
  if (!isShown && !isNew) remarks.push('SILENCE');
  else if (!isShown && isDone) remarks.push('NO SUCCESS THOUGH THE SERVER DID IT');
  return remarks;
};

const describe = (texts: string[], previous: string[]) => {
  if (!texts.length) return '(nothing to read)';
  const added = texts.filter(text => !previous.includes(text));
  const kept = texts.length - added.length;
  const shown = added.length ? added.slice(0, 8) : texts.slice(0, 3);
  return `${shown.join(' · ')}${added.length > 8 ? ' …' : ''}${added.length && kept ? ` (and ${kept} as before)` : ''}`;
};

const tryOnce = async (browser: Browser, server: Server, trial: Trial, name: string) => {
  const fault = faults[name] as Fault;
  await server.control('reset');
  if (trial.member) await server.control('signInAs', {userID: trial.member});
  const page = await browser.newPage({
    baseURL: server.address,
    viewport: {width: 390, height: 844},
    locale: 'en-GB',
    timezoneId: 'Asia/Riyadh',
    hasTouch: true,
  });
  try {
    const watch = new Watch(page);
    const spoil = () => page.route(`**/vt7/${trial.route}`, route => fault.answer(route, watch.passes).catch(() => {}));
    // The compiler of this file names the functions that it sends to the page.
    await page.addInitScript('globalThis.__name = named => named');
    await knowTutorial(page);
    await page.clock.install();
    await trial.prepare?.(server);
    if (!trial.act) await spoil();
    await page.goto('/');
    if (trial.act) {
      await passSplash(page, trial.member ? page.getByRole('tab').first() : button(page, 'I swear to Allah'));
      await trial.reach?.(page, server);
      await spoil();
    }
    const before = (await page.evaluate(readPage)) ?? [];
    await trial.act?.(page, server);
    const {lines, isWaiting} = await watch.record();
    const remarks = judge(trial, fault, before, lines, isWaiting);
    const texts = lines.map(
      (line, index) => `    ${String(line.second).padStart(3)} s  ${describe(line.texts, lines[index - 1]?.texts ?? before)}`,
    );
    return [`  ${name}${remarks.map(remark => `  ! ${remark}`).join('')}`, ...texts].join('\n');
  } catch (error) {
    return `  ${name}  ! THE TRIAL ITSELF FAILED\n    ${String(error).split('\n').slice(0, 3).join(' ')}`;
  } finally {
    await page.close();
  }
};

const wanted = process.argv.slice(2).join(' ').toLowerCase();
const waiting = trials.filter(({name, route}) => `${name} ${route}`.toLowerCase().includes(wanted));
if (!waiting.length) throw new Error(`No trial is called "${wanted}"`);

const tryAll = async () => {
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM});
  const work = async () => {
    const {port, close} = await startServer(0, '127.0.0.1', 'dist/test');
    const server = new Server(`http://127.0.0.1:${port}`, await request.newContext());
    for (let trial = waiting.shift(); trial; trial = waiting.shift()) {
      const results = [];
      for (const name of Object.keys(faults)) results.push(await tryOnce(browser, server, trial, name));
      console.log(`\n${trial.name}  (${trial.route})\n${results.join('\n')}`);
    }
    await close();
  };
  await Promise.all(Array.from({length: WORKERS}, work));
  await browser.close();
  process.exit(0);
};
void tryAll();
