// Builds what the browser tests open, as a release with the development settings and the server at its own address:
// the application, and a page that only holds the core for the tests to drive.
import {rmSync} from 'node:fs';
import {join} from 'node:path';
import {root, run, scratchCopy} from './machine.mjs';

const build = (name, output, cwd) =>
  run('expo', ['export', '--platform', 'web', '--output-dir', join(root, 'dist', output)], {
    name,
    cwd,
    env: {RELEASE_MODE: 'development', SERVER_ADDRESS: '/', CI: '1'},
  });

// Named after this run, so that two at a time don't take it from each other.
const scratch = scratchCopy(`core-${process.pid}`, 'e2e/corePage.ts');
try {
  await Promise.all([build('Web bundle', 'test'), build('Core for tests', 'test-core', scratch)]);
} finally {
  rmSync(scratch, {recursive: true, force: true});
}
