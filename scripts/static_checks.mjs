import { packageProgram, run } from './machine.mjs';

/** What can be known without running the code: name → the program that tells, and its arguments. */
const CHECKS = {
  Types: ['tsc', ['--noEmit']],
  'Types on phones': ['tsc', ['--noEmit', '--project', 'tsconfig.phone.json']],
  'Pages for developers': ['tsx', ['scripts/docs.mjs']],
  'Views for the React Compiler': ['tsx', ['scripts/compiled_views.mjs']],
  'Lint and format': ['biome', ['check', '--error-on-warnings', '--no-errors-on-unmatched']],
};

/**
 * Runs them side by side, and says of each as it ends what it has found. Our lint rules take half of
 * the time, and look at one file at a time: a quick check names only those that have changed.
 */
export const runStaticChecks = (linted = ['.']) =>
  Promise.all(
    Object.entries(CHECKS).map(async ([name, [program, args]]) => {
      const files = program === 'biome' ? linted : [];
      const { code, output } = await run(packageProgram(program), [...args, ...files], {
        shown: false,
      });
      console.log(code === 0 ? `${name}: fine` : `${name}:\n${output}`);
      return code === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };
    }),
  );
