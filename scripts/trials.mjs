// Tries the calls of e2e/trials/table.ts against a server in trouble and prints what the member reads.
// Run: npm run trials [words of the names, as "settings" or "sign in by e-mail"] [-- --built: with the last build]
import {findChromium, prepare, run} from './machine.mjs';

prepare();
const CHROMIUM = await findChromium();
const words = process.argv.slice(2).filter(word => word !== '--built');
if (!process.argv.includes('--built')) await run('node', ['scripts/buildForTests.mjs']);
await run('tsx', ['e2e/trials/try.ts', ...words], {env: {CHROMIUM}});
process.exit(0);
