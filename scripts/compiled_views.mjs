// Whether the React Compiler takes every view and hook. It says nothing of one that it can't follow, and
// leaves it as written: whenever that is drawn, so is all beneath it.
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { appendFileSync, existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads';
import { fail, root } from './machine.mjs';

const require = createRequire(import.meta.url);
const { version } = require('babel-plugin-react-compiler/package.json');

/**
 * What was taken before, by what stood in it, for every clone of the project that this user has: all files
 * together take a minute.
 */
const RECORD = join(tmpdir(), ['tavolen-compiled-views', version, process.getuid?.()].join('-'));

/** The functions of a file that the compiler gives up, but for those that are marked as left out. */
function findGivenUp({ file, code }) {
  const givenUp = new Map();
  const logEvent = (_, { fnLoc, detail, data }) => {
    const reason = detail?.reason ?? data;
    if (!reason || code.slice(fnLoc?.start.index, fnLoc?.end.index).includes("'use no memo'"))
      return;
    const place = detail?.primaryLocation?.() ?? detail?.loc ?? fnLoc;
    // What follows in the same function mostly has the same cause.
    if (!givenUp.has(fnLoc)) givenUp.set(fnLoc, `${file}:${place?.start?.line ?? 1} ${reason}`);
  };
  try {
    require('@babel/core').transformSync(code, {
      filename: join(root, file),
      configFile: false,
      babelrc: false,
      code: false,
      highlightCode: false,
      parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
      plugins: [['react-compiler', { noEmit: true, logger: { logEvent } }]],
    });
  } catch (error) {
    return [error.message.replace(`${root}/`, '')];
  }
  return [...givenUp.values()];
}

/** Those that were not taken before: each has its file's name and code, and a mark for the record. */
function listUnknown() {
  const known = new Set(existsSync(RECORD) ? readFileSync(RECORD, 'utf8').split('\n') : []);
  const list = ['ls-files', '-co', '--exclude-standard', 'src'];
  return execFileSync('git', list, { cwd: root, encoding: 'utf8' })
    .split('\n')
    .filter((file) => /^src\/(?!test\/).*(?<!\.test)\.tsx?$/.test(file))
    .filter((file) => existsSync(join(root, file)))
    .map((file) => {
      const code = readFileSync(join(root, file), 'utf8');
      return { file, code, mark: createHash('sha1').update(code).digest('hex') };
    })
    .filter(({ mark }) => !known.has(mark));
}

/** Each thread takes its share. One is enough for what somebody changes in an hour. */
async function checkViews() {
  const unknown = listUnknown();
  const threads = Math.min(Math.ceil(unknown.length / 100), availableParallelism());
  const shares = Array.from({ length: threads }, (_, thread) =>
    unknown.filter((_, at) => at % threads === thread),
  );
  const found = await Promise.all(
    shares.map(
      (share) =>
        new Promise((resolve, reject) => {
          const worker = new Worker(fileURLToPath(import.meta.url), { workerData: share });
          worker.once('message', resolve).once('error', reject);
          worker.once('exit', (code) => reject(Error(`a thread ended with code ${code}`)));
        }),
    ),
  );
  return found.flat();
}

if (!isMainThread) {
  parentPort.postMessage(
    workerData.flatMap((view) => {
      const found = findGivenUp(view);
      if (found.length === 0) appendFileSync(RECORD, `${view.mark}\n`);
      return found;
    }),
  );
} else {
  const givenUp = await checkViews().catch((error) =>
    fail(`The views could not be checked: ${error.message}`),
  );
  if (givenUp.length > 0) {
    console.log(`${givenUp.join('\n')}

The React Compiler gives these up. Write them in a way that it follows, or begin the function with
'use no memo' and the reason.`);
    process.exit(1);
  }
}
