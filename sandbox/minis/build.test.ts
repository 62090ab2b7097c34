/*
 * Builds one mini and checks the text itself: that it requires just the four listed modules and
 * keeps no `let` or `const`, and that the Hermes compiler accepts it.
 */
import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildMini } from './build';

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

const text = buildMini('coin_toss');

it('builds a text that asks only for what the app has for minis', () => {
  const asked = new Set([...text.matchAll(/require\("([^"]+)"\)/g)].map(([, name]) => name));
  expect([...asked].sort()).toEqual([
    'react',
    'react-native',
    'react/jsx-runtime',
    'tavolen-minis',
  ]);
  expect(text).not.toMatch(/\b(let|const) /);
});

it("builds a text that the phone's engine compiles", () => {
  const file = join(tmpdir(), `coin_toss_${process.pid}.js`);
  writeFileSync(file, `(function (require, exports) {${text}\n})`);
  const compiler = join('node_modules/hermes-compiler/hermesc', COMPILERS[process.platform]!);
  // No expectation is needed: a compiler that exits with an error makes `execFileSync` throw,
  // which fails the test.
  execFileSync(compiler, ['-O', '-emit-binary', '-out', `${file}.hbc`, file]);
});
