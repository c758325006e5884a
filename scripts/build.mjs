// Builds what can be built on any machine: the three bundles, and both native projects in a scratch folder.
import {prepare, run, scratchCopy} from './machine.mjs';

prepare();
const scratch = scratchCopy('native');

const env = {CI: '1', RELEASE_MODE: process.env.RELEASE_MODE ?? 'development'};
const failures = [];
const step = (name, args, cwd) => run('expo', args, {name, env, cwd}).catch(error => failures.push(`\n${name}\n${error.message}`));
await Promise.all([
  step('Bundles for Android, iOS and the browser', ['export', '--platform', 'all', '--output-dir', 'dist/app']),
  step('Native projects', ['prebuild', '--no-install'], scratch),
]);
if (failures.length > 0) {
  console.error(failures.join('\n'));
  process.exit(1);
}
console.log('The bundles are in dist/app, the native projects in .cache/native.');
