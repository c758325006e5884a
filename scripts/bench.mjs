// Measures the application beside an empty one of the same framework, both built in this run.
import {readdirSync, statSync} from 'node:fs';
import {join} from 'node:path';
import {answers, findChromium, prepare, run, scratchCopy, start} from './machine.mjs';

const PORT = 3190;
const RUNS = 5;
const platforms = ['android', 'ios', 'web'];

prepare();
// Only now is the package sure to be installed.
const {chromium} = await import('@playwright/test');
const executablePath = await findChromium();
const env = {CI: '1', RELEASE_MODE: 'development', SERVER_ADDRESS: '/'};
const exported = async (name, entry, platform) => {
  const folder = scratchCopy(`bench-${name}`, entry);
  // With maps of their own, the bundles carry no tables for a debugger, as in the stores.
  const args = ['export', '--platform', platform, '--source-maps', 'external', '--output-dir', 'dist'];
  await run('expo', args, {name: `Built ${name}`, env, cwd: folder});
  return join(folder, 'dist');
};
const [app, empty, measures] = await Promise.all([
  exported('application', undefined, 'all'),
  exported('empty', 'bench/empty.ts', 'all'),
  exported('measures', 'bench/measures.tsx', 'web'),
]);

const bundleSize = (folder, platform) => {
  const place = join(folder, '_expo', 'static', 'js', platform);
  const files = readdirSync(place).filter(file => !file.endsWith('.map'));
  return files.reduce((sum, file) => sum + statSync(join(place, file)).size, 0) / 1e6;
};

const browser = await chromium.launch({executablePath, args: ['--enable-precise-memory-info', '--js-flags=--expose-gc']});

/** Serves a built application beside its server for as long as `use` takes. */
const served = async (folder, use) => {
  const server = start('tsx', ['dev-server/server.ts'], {env: {PORT: String(PORT), APP_FOLDER: folder}, stdio: 'ignore'});
  try {
    if (!(await answers(`http://localhost:${PORT}/`, 30))) throw new Error('The server did not start');
    return await use(`http://localhost:${PORT}/`);
  } finally {
    process.kill(-server.pid);
    await new Promise(resolve => server.on('exit', resolve));
  }
};

const median = values => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Script time in ms until the member can use the first page, and the heap in MB then. */
const startUp = (folder, text) =>
  served(folder, async address => {
    const times = [];
    const heaps = [];
    // The first run fills the browser's caches.
    for (let index = 0; index <= RUNS; index++) {
      const context = await browser.newContext({viewport: {width: 390, height: 844}, locale: 'en-GB'});
      const page = await context.newPage();
      const session = await context.newCDPSession(page);
      await session.send('Performance.enable');
      await page.goto(address);
      await page.getByText(text).first().click({trial: true});
      const scriptTime = await metric(session, 'ScriptDuration');
      await session.send('HeapProfiler.collectGarbage');
      if (index > 0) {
        times.push(scriptTime * 1000);
        heaps.push((await metric(session, 'JSHeapUsedSize')) / 1e6);
      }
      await context.close();
    }
    return {time: median(times), heap: median(heaps)};
  });
const metric = async (session, name) => {
  const {metrics} = await session.send('Performance.getMetrics');
  return metrics.find(each => each.name === name)?.value ?? 0;
};

/** So many times slower than this machine's processor is a phone's. */
const PHONE = 4;

/** The rows of bench/measures.tsx, measured in the page: {name, unit, value, baseline}. */
const inPage = () =>
  served(measures, async address => {
    const page = await browser.newPage({viewport: {width: 390, height: 844}});
    await page.goto(address);
    const session = await page.context().newCDPSession(page);
    const rows = [];
    for (const {name, isOnPhone} of await page.evaluate(() => globalThis.listMeasures())) {
      await session.send('Emulation.setCPUThrottlingRate', {rate: isOnPhone ? PHONE : 1});
      rows.push(await page.evaluate(row => globalThis.measure(row), name));
    }
    await page.close();
    return rows;
  });

const [ours, theirs] = [await startUp(app, 'Skip'), await startUp(empty, 'Ready')];
const rows = [
  {name: 'Script time of a whole start', unit: 'ms', value: ours.time, baseline: theirs.time},
  {name: 'Heap on the first page', unit: 'MB', value: ours.heap, baseline: theirs.heap},
  ...platforms.map(platform => ({
    name: `Bundle for ${platform}`,
    unit: 'MB',
    value: bundleSize(app, platform),
    baseline: bundleSize(empty, platform),
  })),
  ...(await inPage()),
];
await browser.close();

const cell = (value, width) => String(value).padStart(width);
console.log(`\n${'Measured'.padEnd(44)}${cell('value', 12)}${cell('baseline', 12)}${cell('ratio', 8)}`);
for (const {name, unit, value, baseline} of rows) {
  console.log(
    `${`${name} (${unit})`.padEnd(44)}${cell(value.toFixed(1), 12)}${cell(baseline.toFixed(1), 12)}${cell((value / baseline).toFixed(2), 8)}`,
  );
}
process.exit(0);
