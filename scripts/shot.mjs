// npm run shot -- [Name [param=value …] …] [--all] [--only pattern] [--as ada] [--size 412x915 …]
//                 [--text 130] [--language ko] [--notch] [--press text …] [--steps] [--check] [--changes]
//                 [--out shot.png]
// Pictures of screens and sheets, opened with their samples' params; several come on contact sheets.
// --text is the size of all texts, in percent; --notch covers the window's edges as an iPhone does;
// --steps takes one before each press too; --check takes none, but tells which texts are cut, broken,
// covered or pushed aside; --changes takes none either, but shows how what the screens say differs
// from the last commit. It builds what has changed, and needs no running server.
import { writeFileSync } from 'node:fs';
import { readArguments, refuseArguments } from './arguments.mjs';
import { showChanges } from './changes.mjs';
import { writeContactSheets } from './contact_sheets.mjs';
import { fail, installPackages } from './machine.mjs';
import { people } from './sign_in.mjs';
import { findTextFaults } from './text_faults.mjs';
import { furnish, Guide } from './tour.mjs';

const { values, positionals } = readArguments({
  allowPositionals: true,
  options: {
    all: { type: 'boolean' },
    only: { type: 'string' },
    as: { type: 'string', default: 'ada' },
    size: { type: 'string', multiple: true, default: [] },
    text: { type: 'string', default: '100' },
    language: { type: 'string', default: 'en' },
    notch: { type: 'boolean' },
    press: { type: 'string', multiple: true, default: [] },
    steps: { type: 'boolean' },
    check: { type: 'boolean' },
    changes: { type: 'boolean' },
    out: { type: 'string', default: 'shot.png' },
  },
});
if (values.as !== 'nobody' && !people[values.as]) {
  refuseArguments(
    `Nobody called "${values.as}" can sign in: ${Object.keys(people).join(', ')} or nobody.`,
  );
}
/** Sizes may follow each other; all other words name screens and their params. */
const isSize = (word) => /^[1-9]\d*x[1-9]\d*$/.test(word);
const words = positionals.filter((word) => !isSize(word));
const sizes = [...values.size, ...positionals.filter(isSize)];
const viewports = (sizes.length > 0 ? sizes : ['390x844']).map((size) => {
  if (!isSize(size)) refuseArguments(`"${size}" is no size such as 412x915.`);
  const [width, height] = size.split('x').map(Number);
  return { width, height };
});
if (!(values.text > 0)) refuseArguments(`"${values.text}" is no size of texts in percent.`);

/** The stops that the command line asks for, each with the params that follow its name. */
function chooseVisits(stops) {
  if (values.all || values.only) {
    const pattern = new RegExp(values.only ?? '', 'i');
    return stops.filter(({ title }) => pattern.test(title)).map((stop) => ({ stop }));
  }
  const visits = [];
  for (const word of words) {
    const [name, value] = word.split(/=(.*)/s);
    if (value !== undefined) {
      Object.assign(visits.at(-1)?.params ?? {}, { [name]: value });
      continue;
    }
    const stop = stops.find((each) =>
      [each.title, each.name, each.name.split(':')[0]].includes(name),
    );
    if (!stop) console.error(`There is no screen or sheet called "${name}".`);
    else visits.push({ stop, params: {} });
  }
  if (words.length > 0) return visits;
  return [{ stop: stops.find(({ isSignedIn }) => isSignedIn === (values.as !== 'nobody')) }];
}

async function press(page, text) {
  const exact = { exact: true };
  // What lies on top comes last in the page.
  const target = page.getByLabel(text, exact).or(page.getByText(text, exact));
  await target.filter({ visible: true }).last().click({ timeout: 5000 });
}

/** A page of the kit gallery is taken in its whole height. */
async function unfold(guide, { width, height }) {
  const wholePage = guide.page.getByTestId('whole-page');
  if ((await wholePage.count()) === 0) return;
  const hidden = await wholePage.evaluate((view) => view.scrollHeight - view.clientHeight);
  await guide.page.setViewportSize({ width, height: height + hidden });
  await guide.settle();
}

/** Of what is on show, or of what it says; but what is left on a timer is never the same. */
async function capture(page) {
  if (!values.changes) return { image: await page.screenshot(), ...page.viewportSize() };
  const sheet = page.locator('[aria-modal]').filter({ visible: true }).last();
  const front = (await sheet.count()) > 0 ? sheet : page.locator('body');
  const text = await front.ariaSnapshot();
  return { text: text.replace(/(?<=- timer: .*)\d/g, '0') };
}

async function takePictures(guide, { stop, params }, viewport) {
  const pictures = [];
  const problems = await guide.visit(stop, params);
  await unfold(guide, viewport);
  const take = async (title) => {
    problems.push(...guide.takeErrors());
    pictures.push({ title, ...(await capture(guide.page)), hasProblems: problems.length > 0 });
  };
  let title = [stop.title, ...Object.values(params ?? {})].join(' ');
  for (const text of values.press) {
    if (values.steps) await take(title);
    await press(guide.page, text).catch(() => problems.push(`"${text}" cannot be pressed`));
    await guide.settle();
    title = values.steps ? `→ ${text}` : title;
  }
  await take(title);
  await guide.page.setViewportSize(viewport);
  for (const problem of problems) console.error(`${stop.title}: ${problem}`);
  return pictures;
}

/** Tells what can't be read at which width. Opening a stop takes longer than all of them. */
async function checkTexts(guide, { stop, params }) {
  const problems = [...(await guide.visit(stop, params)), ...guide.jumps];
  const widths = new Map(problems.map((problem) => [problem, []]));
  for (const viewport of viewports) {
    await guide.page.setViewportSize(viewport);
    await guide.settle();
    for (const fault of await findTextFaults(guide.page)) {
      widths.set(fault, [...(widths.get(fault) ?? []), viewport.width]);
    }
  }
  for (const [problem, found] of widths) {
    console.error(`${stop.title}: ${problem} ${found.join(', ')}`);
  }
  return widths.size;
}

// Requests that views share leave half a second late, and a picture should show their answers.
const calmTime = values.check ? 200 : 600;
await installPackages();
const { openStage } = await import('./stage.mjs');
const stage = await openStage();
let faults = 0;

/** Goes through all visits, in each size unless one will do. */
async function takeAll(address) {
  const pictures = [];
  const isOnce = values.check || values.changes;
  for (const viewport of isOnce ? viewports.slice(0, 1) : viewports) {
    const guide = new Guide(stage.browser, {
      address,
      viewport,
      person: values.as,
      calmTime,
      textSize: Number(values.text),
      language: values.language,
      hasNotch: values.notch,
      isRepeatable: values.changes,
    });
    for (const visit of chooseVisits(await guide.listStops())) {
      if (values.check) faults += await checkTexts(guide, visit);
      else pictures.push(...(await takePictures(guide, visit, viewport)));
    }
    await guide.close();
  }
  return pictures;
}

if (values.changes) {
  const BEGINNING = 600_000;
  const now = Date.now();
  await showChanges(stage, async (address) => {
    // Both find the same world, whose clock stands still at the same moment, however long it took to begin.
    await stage.platform.reset({ now: now - BEGINNING });
    await stage.platform.control('play', { speed: 0 });
    await stage.platform.control('clock', { now });
    await furnish(stage.platform);
    return takeAll(address);
  });
  await stage.close();
  process.exit();
}
await furnish(stage.platform);
const pictures = await takeAll(stage.address);
if (pictures.length === 1) writeFileSync(values.out, pictures[0].image);
const files =
  pictures.length > 1
    ? await writeContactSheets(stage.browser, pictures, values.out)
    : [values.out];
await stage.close();
if (values.check) process.exit(faults > 0 ? 1 : 0);
if (pictures.length === 0) fail('There was nothing to take a picture of.');
console.log(files.join('\n'));
