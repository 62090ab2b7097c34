/*
 * Gathers from the patches each Expo module whose android or ios folder they change, and expects
 * package.json to list it under buildFromSource for that system if a compiled copy is installed.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';

/**
 * The m flag lets ^ match at each line of the joined patches; a path with
 * node_modules/expo-video/ios/ yields "expo-video" and "ios".
 */
const NATIVE_CODE = /^diff .*node_modules\/(expo-[\w-]+)\/(android|ios)\//gm;

/** Where a module lies that comes compiled. */
const COMPILED = { android: 'local-maven-repo', ios: 'prebuilds' };

test('an Expo module whose native code is mended is built from it, not taken as it was published', () => {
  const { expo } = JSON.parse(readFileSync('package.json', 'utf8'));
  const patches = readdirSync('patches').map((file) => readFileSync(`patches/${file}`, 'utf8'));
  for (const [, name, system] of patches.join('').matchAll(NATIVE_CODE)) {
    const platform = system as keyof typeof COMPILED;
    if (existsSync(`node_modules/${name}/${COMPILED[platform]}`))
      expect(expo.autolinking[platform].buildFromSource).toContain(name);
  }
});
