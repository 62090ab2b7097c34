// Whether the pages for developers still tell of the code as it is: what they quote, link to and name.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { root } from './machine.mjs';

const read = (file) => readFileSync(join(root, file), 'utf8');
const list = (...args) =>
  execFileSync('git', ['ls-files', '-co', '--exclude-standard', ...args], {
    cwd: root,
    encoding: 'utf8',
  })
    .split('\n')
    .filter((file) => file && existsSync(join(root, file)));

const files = list();
const paths = `\n${files.join('\n')}\n`;
const pages = files.filter((file) => /^(ARCHITECTURE|docs\/.*)\.md$/.test(file));
const words = new Set(
  files
    .filter(
      (file) =>
        /\.([cm]?[jt]sx?|graphql|json|grit)$/.test(file) &&
        !/^(patches|public|package-lock)/.test(file),
    )
    .flatMap((file) => read(file).match(/\w+/g) ?? []),
);

const trim = (text) => text.replace(/^\s+|\s+$/gm, '');

/** ```ts path: the code stands in that file; a line with … leaves something out. */
function* findStaleCode(text) {
  for (const [, path, code] of text.matchAll(/^```\w+ (\S+)\n([\s\S]*?)^```$/gm)) {
    const source = existsSync(join(root, path)) ? trim(read(path)) : '';
    for (const part of code.split(/^…$/m)) {
      if (!source.includes(trim(part))) yield `${path} no longer holds:\n${part.trimEnd()}`;
    }
  }
}

function* findLostLinks(text, page) {
  for (const [, target] of text.matchAll(/\]\(([^)#:]+)(?:#[^)]*)?\)/g)) {
    if (!existsSync(join(root, dirname(page), target))) yield `there is no ${target}`;
  }
}

function* findLostNames(text) {
  for (const [, name] of text.replace(/^```[\s\S]*?^```$/gm, '').matchAll(/`([^`\n]+)`/g)) {
    const isPath = /^[\w.@-]+(\/[\w.@-]+)*\/?$/.test(name) && /\/|\.(tsx?|mjs|js|md)$/.test(name);
    const path = name.replace(/^@\//, 'src/').replace(/\/$/, '');
    if (
      isPath &&
      !paths.includes(`${path}\n`) &&
      !paths.includes(`${path}/`) &&
      !paths.includes(`${path}.`)
    )
      yield `there is no ${name}`;
    else if (/^\w{4,}$/.test(name) && !words.has(name)) yield `nothing is called ${name}`;
  }
}

const faults = pages.flatMap((page) => {
  const text = read(page);
  return [...findStaleCode(text), ...findLostLinks(text, page), ...findLostNames(text)].map(
    (fault) => `${page}: ${fault}`,
  );
});
if (faults.length > 0) console.error(faults.join('\n'));
process.exit(faults.length > 0 ? 1 : 0);
