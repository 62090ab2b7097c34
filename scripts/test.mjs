// npm test: types, lint and format, unit and component tests, the browser build and its journeys.
// `npx jest <path>` runs some unit tests, `npm run journey -- <name>` some journeys.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { readArguments } from './arguments.mjs';
import { installPackages, packageProgram, run } from './machine.mjs';
import { runStaticChecks } from './static_checks.mjs';

readArguments();
const started = Date.now();
await installPackages();
const reports = mkdtempSync(join(tmpdir(), 'tavolen-test-'));

const readReport = (name) => {
  try {
    return JSON.parse(readFileSync(join(reports, name), 'utf8'));
  } catch {
    return undefined;
  }
};

/** A test runner that writes a report; without a report the run itself counts as one failure. */
async function testRun(program, args, env, readCounts) {
  const { code } = await run(program, args, { env });
  const counts = readCounts();
  if (!counts) return { passed: 0, failed: 1 };
  return { passed: counts.passed, failed: Math.max(counts.failed, code === 0 ? 0 : 1) };
}

/** A worker grows with each file. A new one costs seconds: it loads and warms up the sandbox anew. */
const RENEW_WORKERS = '--workerIdleMemoryLimit=800MB';

const unitTests = () =>
  testRun(
    packageProgram('jest'),
    [RENEW_WORKERS, '--json', `--outputFile=${join(reports, 'unit.json')}`],
    {},
    () => {
      const report = readReport('unit.json');
      return (
        report && {
          passed: report.numPassedTests,
          failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
        }
      );
    },
  );

const journeys = () =>
  testRun(
    process.execPath,
    ['scripts/journey.mjs', '--reporter=list,json'],
    { PLAYWRIGHT_JSON_OUTPUT_NAME: join(reports, 'journeys.json') },
    () => {
      const stats = readReport('journeys.json')?.stats;
      return stats && { passed: stats.expected + stats.flaky, failed: stats.unexpected };
    },
  );

const results = await runStaticChecks();
results.push(await unitTests());
results.push(await journeys());

rmSync(reports, { recursive: true, force: true });
const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`\nDone in ${Math.round((Date.now() - started) / 1000)} s`);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') === 0 ? 0 : 1);
