// Everything that checks the application: types, linter, unit tests, and browser tests of the built application.
import {findChromium, prepare, run} from './machine.mjs';

prepare();
const chromium = await findChromium();
const failures = [];
const step = (name, command, args) => run(command, args, {name}).catch(error => failures.push(`\n${name}\n${error.message}`));

await Promise.all([
  step('Types', 'tsc', ['--noEmit']),
  step('Linter', 'biome', ['lint', '--diagnostic-level=error']),
  step('Built application', 'node', ['scripts/buildForTests.mjs']),
]);
if (failures.length === 0) {
  for (const [command, args] of [
    ['jest', ['--silent']],
    ['playwright', ['test']],
  ]) {
    await run(command, args, {env: {CHROMIUM: chromium}}).catch(error => failures.push(error.message));
  }
}
if (failures.length > 0) {
  console.error(failures.join('\n'));
  process.exit(1);
}
