// npm run check [all]: whether types, lint and the tests nearest to the change hold, or with `all` every test
// that it concerns. Each says so as it ends.
import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { readArguments, refuseArguments } from './arguments.mjs';
import { installPackages, packageProgram, run } from './machine.mjs';
import { findNearestTests, listChanges } from './nearest_tests.mjs';
import { runStaticChecks } from './static_checks.mjs';

const { positionals } = readArguments({ allowPositionals: true });
const stray = positionals.find((word) => word !== 'all');
if (stray) refuseArguments(`"${stray}" says nothing here.`);

/** So many seconds each core has for tests, and so many a test file takes of one. */
const SECONDS_A_CORE = 14;
const SECONDS = { alone: 1, withSandbox: 10 };

/** The nearest ones, as far as the time goes. With `all` none is left out. */
function chooseTests(concerned) {
  if (positionals.includes('all')) return concerned;
  let left = SECONDS_A_CORE * availableParallelism();
  return concerned.filter(({ usesSandbox }) => {
    left -= usesSandbox ? SECONDS.withSandbox : SECONDS.alone;
    return left >= 0;
  });
}

async function runNearestTests() {
  const concerned = findNearestTests();
  const tests = chooseTests(concerned);
  const leftOut = concerned.length - tests.length;
  if (tests.length === 0) return { failed: 0, hasRun: false };
  console.log(
    leftOut > 0
      ? `The ${tests.length} nearest of ${concerned.length} test files that the change concerns:`
      : `Test files that the change concerns: ${tests.length}`,
  );
  const { code } = await run(packageProgram('jest'), [
    '--testSequencer=./scripts/jest/as_listed.js',
    '--runTestsByPath',
    ...tests.map(({ file }) => file),
  ]);
  if (leftOut > 0) {
    console.log(`Farther test files, not run: ${leftOut}. "npm run check all" runs them too.`);
  }
  return { failed: code === 0 ? 0 : 1 };
}

await installPackages();
const changes = listChanges();
const isOfLint = changes.some((file) => /^(lint\/|biome\.)/.test(file));
const linted = isOfLint || changes.length === 0 ? ['.'] : changes.filter(existsSync);

const checks = (await Promise.all([runStaticChecks(linted), runNearestTests()])).flat();
const failed = checks.filter((check) => check.failed > 0).length;
const fine = checks.some(({ hasRun }) => hasRun === false)
  ? 'No check failed, but no test ran: none uses what has changed.'
  : 'All fine.';
console.log(failed === 0 ? fine : `${failed} of ${checks.length} checks failed.`);
process.exit(failed === 0 ? 0 : 1);
