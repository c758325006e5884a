// Builds what the tests open, as a release with the development settings and the server at its own address: the application,
// a page that only holds the core for the browser tests to drive, and the JavaScript of both phone builds, legible.
import {rmSync} from 'node:fs';
import {join} from 'node:path';
import {prepare, root, run, scratchCopy} from './machine.mjs';

prepare();

const build = (name, output, args, {cwd, env} = {}) =>
  run('expo', ['export', ...args, '--output-dir', join(root, 'dist', output)], {
    name,
    cwd,
    env: {RELEASE_MODE: 'development', SERVER_ADDRESS: '/', CI: '1', ...env},
  });
const web = ['--platform', 'web'];
const phones = ['--platform', 'android', '--platform', 'ios', '--no-bytecode', '--no-minify'];

// Named after this run, so that two at a time don't take it from each other.
const scratch = scratchCopy(`core-${process.pid}`, 'e2e/corePage.ts');
try {
  await Promise.all([
    build('Web bundle', 'test', web),
    build('Core for tests', 'test-core', web, {cwd: scratch}),
    build('Phone bundles', 'test-phone', phones, {env: {EXPO_OVERRIDE_METRO_CONFIG: 'e2e/phone/metro.config.js'}}),
  ]);
} finally {
  rmSync(scratch, {recursive: true, force: true});
}
