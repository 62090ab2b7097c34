const transformed = [
  '((jest-)?react-native|@react-native(-community)?)',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  '@shopify/flash-list',
  'react-redux',
  '@noble/.*',
  'phoenix',
];

/** As the app is built, with the React Compiler: a view that keeps something too long fails its test. */
const caller = {
  name: 'metro',
  bundler: 'jest',
  platform: 'android',
  engine: 'hermes',
  supportsReactCompiler: true,
};

/** What is complained of on the console fails its test. */
const guard = '<rootDir>/src/test/console_guard.ts';

const shared = {
  setupFilesAfterEnv: [guard],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^tavolen-minis$': '<rootDir>/src/minis/sdk',
    '^stacktrace-js$': '<rootDir>/scripts/jest/callers.js',
  },
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  transform: { '\\.[jt]sx?$': ['<rootDir>/scripts/jest/transformer.js', { caller }] },
  transformIgnorePatterns: [`node_modules/(?!(.pnpm|${transformed.join('|')}))`],
};

/** Their tests need no React Native, and so do not wait for it. */
const plainFolders = ['sandbox', 'src/constants', 'src/utils'];

module.exports = {
  // Modules are compiled when a test first uses them, on a machine that may be busy.
  testTimeout: 240_000,
  projects: [
    {
      ...shared,
      displayName: 'plain',
      testMatch: plainFolders.map((folder) => `<rootDir>/${folder}/**/*.test.ts`),
    },
    {
      ...shared,
      displayName: 'phone',
      preset: 'jest-expo/android',
      testEnvironment: '<rootDir>/scripts/jest/environment.js',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: plainFolders.map((folder) => `<rootDir>/${folder}/`),
      setupFilesAfterEnv: [guard, '<rootDir>/src/test/setup.ts'],
    },
  ],
};
