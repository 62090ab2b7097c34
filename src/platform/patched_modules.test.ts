import { readdirSync, readFileSync } from 'node:fs';

const NATIVE_CODE = /^diff .*node_modules\/(expo-[\w-]+)\/(android|ios)\//gm;

test('an Expo module whose native code is mended is built from it, not taken as it was published', () => {
  const { expo } = JSON.parse(readFileSync('package.json', 'utf8'));
  const patches = readdirSync('patches').map((file) => readFileSync(`patches/${file}`, 'utf8'));
  for (const [, name, platform] of patches.join('').matchAll(NATIVE_CODE))
    expect(expo.autolinking[platform].buildFromSource).toContain(name);
});
