// What can be known without running the code: name → the program that tells, and its arguments.
export const staticChecks = {
  Types: ['tsc', ['--noEmit']],
  'Types on phones': ['tsc', ['--noEmit', '--project', 'tsconfig.phone.json']],
  'Lint and format': ['biome', ['check', '--error-on-warnings', '.']],
};
