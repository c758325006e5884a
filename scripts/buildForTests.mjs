// Builds the application for the browser as a release, with the development settings and the server at its own address.
import {run} from './machine.mjs';

export const testBuild = 'dist/test';

await run('expo', ['export', '--platform', 'web', '--output-dir', testBuild], {
  name: 'Web bundle',
  env: {RELEASE_MODE: 'development', SERVER_ADDRESS: '/', CI: '1'},
});
