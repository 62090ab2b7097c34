// npm run check: whether types, lint and the tests nearest to the change hold. Each says so as it ends.
import { existsSync } from 'node:fs';
import { installPackages, packageProgram, run } from './machine.mjs';
import { findNearestTests, listChanges } from './nearest_tests.mjs';
import { runStaticChecks } from './static_checks.mjs';

/** So many test files take half a minute on a quiet machine; `npm test` runs them all. */
const MOST_TESTS = 30;

await installPackages();
const changes = listChanges();
const isOfLint = changes.some((file) => /^(lint\/|biome\.)/.test(file));
const checks = await runStaticChecks(
  isOfLint || changes.length === 0 ? ['.'] : changes.filter((file) => existsSync(file)),
);

const concerned = findNearestTests();
const tests = concerned.slice(0, MOST_TESTS);
if (tests.length > 0) {
  console.log(
    tests.length < concerned.length
      ? `The ${tests.length} nearest of ${concerned.length} test files that the change concerns:`
      : `Test files that the change concerns: ${tests.length}`,
  );
  const { code } = await run(
    packageProgram('jest'),
    ['--testSequencer=./scripts/jest/as_listed.js', '--runTestsByPath', ...tests],
    // What a broken view never shows is not waited for as long as on a machine that runs all tests.
    { env: { LONGEST_WAIT: '25000' } },
  );
  checks.push({ failed: code === 0 ? 0 : 1 });
}

const failed = checks.filter((check) => check.failed > 0).length;
console.log(failed === 0 ? 'All fine.' : `${failed} of ${checks.length} checks failed.`);
process.exit(failed === 0 ? 0 : 1);
