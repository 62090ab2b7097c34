// npm run check: within seconds, whether types, lint and the tests near the change hold.
import { installPackages, packageProgram, run } from './machine.mjs';

await installPackages();
const checks = await Promise.all([
  run(packageProgram('tsc'), ['--noEmit'], { shown: false }),
  run(packageProgram('biome'), ['check', '--error-on-warnings', '.'], { shown: false }),
  run(packageProgram('jest'), ['--changedSince=HEAD', '--passWithNoTests'], { shown: false }),
]);
const failed = checks.filter(({ code }) => code !== 0);
for (const { output } of failed) console.log(output);
console.log(failed.length === 0 ? 'All fine.' : `${failed.length} of 3 checks failed.`);
process.exit(failed.length === 0 ? 0 : 1);
