import {spawn, spawnSync} from 'node:child_process';
import {cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, symlinkSync, writeFileSync} from 'node:fs';
import {connect} from 'node:net';
import {delimiter, dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));
const bin = join(root, 'node_modules', '.bin');

/** Ends the script with one line that says what to do. */
export const giveUp = line => {
  console.error(line);
  process.exit(1);
};

/** Checks Node.js and installs the packages when they are missing or older than the lock file. */
export const prepare = () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    giveUp(`Node.js 20.19 or newer is needed; this is ${process.versions.node}. See https://nodejs.org`);
  const installed = join(root, 'node_modules', '.package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(join(root, 'package-lock.json')).mtimeMs) return;
  console.log('Installing packages…');
  const {status} = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) giveUp('The packages could not be installed: check the network, then run the command again.');
};

const started = new Set();
const endAll = () => {
  for (const child of started) {
    try {
      process.kill(-child.pid, 'SIGTERM');
    } catch {}
  }
};
process.on('exit', endAll);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(signal === 'SIGINT' ? 0 : 1));

/** Starts a command of the project's packages; it ends with this script at the latest. */
export const start = (command, args, {env = {}, cwd = root, stdio = 'inherit'} = {}) => {
  const child = spawn(command, args, {
    cwd,
    stdio,
    detached: true,
    // Only a build may read .env.local, which can name the members' servers.
    env: {...process.env, EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1', ...env, PATH: `${bin}${delimiter}${process.env.PATH}`},
  });
  started.add(child);
  child.on('exit', () => started.delete(child));
  return child;
};

/** Runs a command to its end. With `name` its output is kept back and shown only when it fails. */
export const run = (command, args, {name, ...options} = {}) =>
  new Promise((resolve, reject) => {
    const since = Date.now();
    const child = start(command, args, {...options, stdio: name ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit']});
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.on('data', text => {
        output += text;
      });
    }
    child.on('error', reject);
    child.on('close', code => {
      if (name) console.log(`${code === 0 ? '✓' : '✗'} ${name} (${((Date.now() - since) / 1000).toFixed(1)} s)`);
      if (code === 0) return resolve(output);
      reject(new Error(name ? output.trim() : `${command} ended with ${code}`));
    });
  });

const isTaken = port =>
  new Promise(resolve => {
    // By name: some programs listen on the IPv6 address alone.
    const socket = connect(port, 'localhost', () => resolve(true)).on('error', () => resolve(false));
    socket.on('connect', () => socket.destroy());
  });
const findFree = async port => ((await isTaken(port)) ? findFree(port + 1) : port);

/** Ends the script when one of the ports, named by their settings, is taken. The command that it shows works as it stands. */
export const needPorts = async ports => {
  const free = {};
  for (const [setting, port] of Object.entries(ports)) free[setting] = await findFree(port);
  const taken = Object.keys(ports).filter(setting => free[setting] !== ports[setting]);
  if (taken.length === 0) return;
  const names = taken.map(setting => `port ${ports[setting]}`).join(', ');
  const settings = Object.entries(free).map(([setting, port]) => `${setting}=${port}`);
  giveUp(`Already in use: ${names}. End the program that uses it, or choose other ports: ${settings.join(' ')} npm start`);
};

/** Waits until the address answers. */
export const answers = async (address, seconds) => {
  const end = Date.now() + seconds * 1000;
  while (Date.now() < end) {
    try {
      if ((await fetch(address)).ok) return true;
    } catch {}
    await new Promise(resolve => setTimeout(resolve, 200));
  }
  return false;
};

const which = name =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map(folder => join(folder, name))
    .find(existsSync);
const chromiumNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for tests: the setting CHROMIUM, then PATH, then one installed the way this machine allows. */
export const findChromium = async () => {
  const known = () => process.env.CHROMIUM || chromiumNames.map(which).find(Boolean);
  if (known()) return known();
  if (process.platform === 'linux' && process.getuid?.() === 0 && which('apt-get')) {
    console.log('Installing Chromium…');
    const install = 'apt-get update -qq && apt-get install -y -qq chromium fonts-noto-core';
    await run('sh', ['-c', install], {name: 'Chromium', env: {DEBIAN_FRONTEND: 'noninteractive'}}).catch(() => {});
    if (known()) return known();
  }
  await run('playwright', ['install', 'chromium']).catch(() =>
    giveUp('No Chromium: install one, or name it: CHROMIUM=/path/to/chromium npm test'),
  );
  const {chromium} = await import('@playwright/test');
  return chromium.executablePath();
};

const notCopied = new Set(['node_modules', 'dist', '.cache', '.git', '.expo', 'android', 'ios', 'test-results']);

/** Copies the project into a scratch folder, which may start at another file, and returns the folder. */
export const scratchCopy = (name, entry) => {
  const folder = join(root, '.cache', name);
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  for (const file of readdirSync(root)) if (!notCopied.has(file)) cpSync(join(root, file), join(folder, file), {recursive: true});
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'dir');
  if (entry) {
    const manifest = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
    writeFileSync(join(folder, 'package.json'), JSON.stringify({...manifest, main: entry}));
  }
  return folder;
};
