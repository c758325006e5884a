// Builds what the browser tests open, as a release with the development settings and the server at its own address:
// the application, and a page that only holds the core for the tests to drive.
import {join} from 'node:path';
import {root, run, scratchCopy} from './machine.mjs';

const build = (name, output, cwd) =>
  run('expo', ['export', '--platform', 'web', '--output-dir', join(root, 'dist', output)], {
    name,
    cwd,
    env: {RELEASE_MODE: 'development', SERVER_ADDRESS: '/', CI: '1'},
  });

await Promise.all([build('Web bundle', 'test'), build('Core for tests', 'test-core', scratchCopy('core', 'e2e/corePage.ts'))]);
