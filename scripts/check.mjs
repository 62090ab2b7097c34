// npm run check: within seconds, whether types, lint and the tests near the change hold.
import { installPackages, packageProgram, run } from './machine.mjs';
import { staticChecks } from './static_checks.mjs';

await installPackages();
const nearTests = ['jest', ['--changedSince=HEAD', '--passWithNoTests']];
const checks = await Promise.all(
  [...Object.values(staticChecks), nearTests].map(([program, args]) =>
    run(packageProgram(program), args, { shown: false }),
  ),
);
const failed = checks.filter(({ code }) => code !== 0);
for (const { output } of failed) console.log(output);
console.log(
  failed.length === 0 ? 'All fine.' : `${failed.length} of ${checks.length} checks failed.`,
);
process.exit(failed.length === 0 ? 0 : 1);
