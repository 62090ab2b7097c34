import { packageProgram, run } from './machine.mjs';

/** What can be known without running the code: name → the program that tells, and its arguments. */
const CHECKS = {
  Types: ['tsc', ['--noEmit']],
  'Types on phones': ['tsc', ['--noEmit', '--project', 'tsconfig.phone.json']],
  'Pages for developers': ['tsx', ['scripts/docs.mjs']],
  'Lint and format': ['biome', ['check', '--error-on-warnings', '.']],
};

/** Runs them side by side, and says of each as it ends what it has found. */
export const runStaticChecks = () =>
  Promise.all(
    Object.entries(CHECKS).map(async ([name, [program, args]]) => {
      const { code, output } = await run(packageProgram(program), args, { shown: false });
      console.log(code === 0 ? `${name}: fine` : `${name}:\n${output}`);
      return code === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };
    }),
  );
