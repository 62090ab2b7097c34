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

module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/src/test/setup.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@sandbox/(.*)$': '<rootDir>/sandbox/$1' },
  transformIgnorePatterns: [`node_modules/(?!(.pnpm|${transformed.join('|')}))`],
};
