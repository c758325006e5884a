// Builds what can be built on any machine: the three bundles, and both native projects in a scratch folder.
import {existsSync, readFileSync} from 'node:fs';
import {join, resolve} from 'node:path';
import {findNativeFaults} from './checkNativeProjects.mjs';
import {giveUp, prepare, root, run, scratchCopy} from './machine.mjs';

prepare();
// Xcode and Android Studio don't see the shell's variables, so a build for members keeps its settings in this file.
const kept = join(root, '.env.local');
if (existsSync(kept)) process.loadEnvFile(kept);
const {tsImport} = await import('tsx/esm/api');
const {readBuildSettings} = await tsImport('../src/config/buildSettings.ts', import.meta.url);
let settings;
try {
  settings = readBuildSettings(process.env);
} catch (error) {
  giveUp(error.message);
}

const scratch = scratchCopy('native');
// These files are named as seen from here, not from the scratch folder.
const files = ['GOOGLE_SERVICES_ANDROID', 'GOOGLE_SERVICES_IOS'].filter(name => process.env[name]);
const seenFromHere = Object.fromEntries(files.map(name => [name, resolve(root, process.env[name])]));

const env = {CI: '1', RELEASE_MODE: process.env.RELEASE_MODE ?? 'development'};
const failures = [];
const step = (name, args, options) =>
  run('expo', args, {name, env, ...options}).catch(error => failures.push(`\n${name}\n${error.message}`));
await Promise.all([
  step('Bundles for Android, iOS and the browser', ['export', '--platform', 'all', '--output-dir', 'dist/app']),
  step('Native projects', ['prebuild', '--no-install'], {cwd: scratch, env: {...env, ...seenFromHere}}),
]);
if (failures.length > 0) {
  console.error(failures.join('\n'));
  process.exit(1);
}
const {version} = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
const faults = findNativeFaults(scratch, settings, version);
if (faults.length > 0) giveUp(faults.join('\n'));
console.log('The bundles are in dist/app, the native projects in .cache/native.');
