// Which tests a change concerns, the nearest first. Whoever imports a name through a folder's `index.ts`
// depends on the file that makes it, and not on all that the folder offers.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { root } from './machine.mjs';

const git = (...args) =>
  execFileSync('git', args, { cwd: root, encoding: 'utf8' }).split('\0').filter(Boolean);

const isCode = (file) => /^(src|sandbox)\/.*\.tsx?$/.test(file);
/**
 * Through these tables a test of the whole app reaches every screen, and hardly ever finds what is
 * wrong with one. Only a test that imports the table itself counts.
 */
const isScreenTable = (file) => /screens\.ts$/.test(file);
const isTest = (file) => /\.test\.tsx?$/.test(file);

const FROM = /^(import|export)\s+(type\s)?([^;'"]*?)\s*from '([^']+)';/gm;
const WHOLE = /^import '([^']+)';|\b(?:import|require|requireActual|mock)\(\s*'([^']+)'/gm;
const OWN_NAMES =
  /^export (?:default |async |abstract )*(?:function\*?|const|let|class|enum) (\w+)/gm;

/** "a, type B, c as d" → [["a", "a"], ["c", "d"]]: types don't exist when a test runs. */
const readNames = (clause) =>
  (clause.match(/{([^}]*)}/)?.[1] ?? '')
    .split(',')
    .map((part) => part.trim())
    .filter((part) => part && !part.startsWith('type '))
    .map((part) => part.split(' as '))
    .map(([name, alias = name]) => [name, alias]);

function findFile(name, from, files) {
  const path = /^\.\.?(\/|$)/.test(name)
    ? join(dirname(from), name)
    : name.replace(/^@\//, 'src/').replace(/^@sandbox\//, 'sandbox/');
  return ['', '.ts', '.tsx', '/index.ts', '/index.tsx']
    .map((ending) => path + ending)
    .find((file) => files.has(file));
}

function readModule(file, files) {
  const text = readFileSync(join(root, file), 'utf8');
  const module = { uses: [], opens: [], passesOn: new Map(), passesAll: [], own: new Set() };
  for (const [, name] of text.matchAll(OWN_NAMES)) module.own.add(name);
  for (const [, verb, isType, clause, source] of text.matchAll(FROM)) {
    const target = !isType && findFile(source, file, files);
    if (!target) continue;
    const names = readNames(clause);
    if (verb === 'import')
      module.uses.push({
        target,
        names: names.map(([name]) => name),
        isWhole: clause.includes('*'),
      });
    else if (clause.startsWith('*')) module.passesAll.push(target);
    else for (const [name, alias] of names) module.passesOn.set(alias, { target, name });
  }
  for (const [, imported, called] of text.matchAll(WHOLE)) {
    const target = findFile(imported ?? called, file, files);
    if (!target) continue;
    if (called && isScreenTable(file)) module.opens.push(target);
    else module.uses.push({ target, names: [] });
  }
  return module;
}

/** The file that makes a name which another one offers. */
function findMaker(modules, file, name) {
  const { own, passesOn, passesAll } = modules.get(file);
  if (own.has(name)) return file;
  const passed = passesOn.get(name);
  if (passed) return findMaker(modules, passed.target, passed.name) ?? passed.target;
  for (const target of passesAll) {
    const maker = findMaker(modules, target, name);
    if (maker) return maker;
  }
  return undefined;
}

/** All that a folder's door offers, for whoever imports it as a whole. */
function listBehind(modules, file, found = new Set()) {
  if (found.has(file)) return found;
  found.add(file);
  const { passesOn, passesAll } = modules.get(file);
  for (const target of passesAll) listBehind(modules, target, found);
  for (const { target, name } of passesOn.values())
    found.add(findMaker(modules, target, name) ?? target);
  return found;
}

function listUsers(modules) {
  const users = new Map([...modules.keys()].map((file) => [file, new Set()]));
  for (const [file, { uses, passesAll }] of modules) {
    for (const target of passesAll) users.get(target).add(file);
    for (const { target, names, isWhole } of uses) {
      users.get(target).add(file);
      if (isWhole) for (const behind of listBehind(modules, target)) users.get(behind).add(file);
      for (const name of names) users.get(findMaker(modules, target, name) ?? target).add(file);
    }
  }
  // A test that takes a feature's own table draws its screens.
  for (const [table, { opens }] of modules) {
    const tests = [...users.get(table)].filter(isTest);
    for (const opened of opens) for (const test of tests) users.get(opened).add(test);
  }
  return users;
}

/** The files that are not committed as they are now, also those that are gone. */
export const listChanges = () => [
  ...git('diff', '-z', '--name-only', 'HEAD'),
  ...git('ls-files', '-z', '--others', '--exclude-standard'),
];

/** A schema or a picture is read by the `index.ts` beside it. */
const standIn = (file) => (isCode(file) ? file : join(dirname(file), 'index.ts'));

const sharedFolders = (one, other) => {
  const folders = dirname(other).split('/');
  return dirname(one)
    .split('/')
    .filter((_, depth, own) => own.slice(0, depth + 1).every((name, at) => name === folders[at]))
    .length;
};

/** Whether a test seeds a world and signs in to it, by itself or with the tests' common helpers. */
const usesSandbox = (modules, file) =>
  modules
    .get(file)
    .uses.some(
      ({ target }) =>
        target.startsWith('sandbox/') ||
        (target.startsWith('src/test/') && usesSandbox(modules, target)),
    );

/**
 * The tests that use what is not committed yet, from those that use it directly to the farthest, as
 * `{ file, usesSandbox }`.
 */
export function findNearestTests() {
  const files = new Set(
    git('ls-files', '-z', '--cached', '--others', '--exclude-standard', 'src', 'sandbox').filter(
      (file) => isCode(file) && existsSync(join(root, file)),
    ),
  );
  const changed = listChanges().map(standIn);
  const modules = new Map([...files].map((file) => [file, readModule(file, files)]));
  const users = listUsers(modules);
  const reached = new Set(changed.filter((file) => files.has(file)));
  const found = [];
  for (let ring = [...reached]; ring.length > 0; ) {
    const nearness = (test) => Math.max(...changed.map((file) => sharedFolders(test, file)));
    found.push(...ring.filter(isTest).sort((one, other) => nearness(other) - nearness(one)));
    ring = [...new Set(ring.flatMap((file) => [...users.get(file)]))].filter(
      (file) => !reached.has(file),
    );
    for (const file of ring) reached.add(file);
  }
  return found.map((file) => ({ file, usesSandbox: usesSandbox(modules, file) }));
}
