import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { transformSync } from '@babel/core';

const MINIS = join(__dirname, '../../src/minis/examples');

/** The phone's engine runs fetched text without block scope. Browsers and Node run the same text. */
const COMPILER = {
  babelrc: false,
  configFile: false,
  envName: 'production',
  compact: true,
  comments: false,
  presets: [['babel-preset-expo', { enableBabelRuntime: false }]],
  caller: { name: 'minis', platform: 'android', engine: 'hermes' },
};

function compile(file: string): string {
  const result = transformSync(readFileSync(file, 'utf8'), { ...COMPILER, filename: file });
  return result?.code ?? '';
}

function findFile(path: string): string {
  const file = ['.tsx', '.ts'].map((ending) => path + ending).find((name) => existsSync(name));
  if (!file) throw new Error(`There is no file ${path}`);
  return file;
}

/**
 * A mini as one text that offers its module "app". Each of its files is a function, and they ask for
 * each other by number; every other name is the app's to answer.
 */
export function buildMini(id: string): string {
  const files: string[] = [];
  const functions: string[] = [];
  function add(file: string): number {
    if (files.includes(file)) return files.indexOf(file);
    const number = files.push(file) - 1;
    const code = compile(file).replace(
      /\brequire\("(\.[^"]+)"\)/g,
      (_, path: string) => `load(${add(findFile(join(dirname(file), path)))})`,
    );
    functions[number] = `function(exports){${code}}`;
    return number;
  }
  add(findFile(join(MINIS, id, 'app')));
  return [
    `var files=[${functions.join(',\n')}],loaded=[];`,
    'function load(number){',
    'if(!loaded[number])files[number](loaded[number]={});',
    'return loaded[number]}',
    'exports.app=function(){return load(0)};',
  ].join('\n');
}
