// npm run shot -- [route] [name=value …] [--as ada] [--size 412x915] [--press text …] [--out shot.png]
// A picture of any screen, signed in. It builds what has changed, and needs no running server.
import { parseArgs } from 'node:util';
import { fail } from './machine.mjs';
import { fillSignIn, people } from './sign_in.mjs';
import { openStage } from './stage.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string', default: 'ada' },
    size: { type: 'string', default: '412x915' },
    press: { type: 'string', multiple: true, default: [] },
    out: { type: 'string', default: 'shot.png' },
  },
});
const [route, ...pairs] = positionals;
const params = Object.fromEntries(pairs.map((pair) => pair.split(/=(.*)/s)));
const [width, height] = values.size.split('x').map(Number);
const { as: person } = values;
if (person !== 'nobody' && !people[person]) fail(`Nobody called "${person}" can sign in.`);

const stage = await openStage();
const page = await stage.browser.newPage({ viewport: { width, height } });
page.on('pageerror', (error) => console.error(error));
await page.goto(stage.address);

async function settle() {
  await page.waitForLoadState('networkidle');
  // Screens slide in; a picture of one on its way would be of no use.
  await page.waitForTimeout(600);
}

if (person !== 'nobody') {
  await fillSignIn(page, people[person]);
  await page.getByRole('tablist').first().waitFor();
}
if (route) {
  await page.evaluate(([to, given]) => globalThis.openScreen(to, given), [route, params]);
}
await settle();
// A page of the kit gallery is taken in its whole height.
if (route === 'KitGallery') {
  const wholePage = page.getByTestId('whole-page');
  const hidden = await wholePage.evaluate((view) => view.scrollHeight - view.clientHeight);
  await page.setViewportSize({ width, height: height + hidden });
  await page.waitForTimeout(300);
}
for (const text of values.press) {
  const exact = { exact: true };
  // What lies on top comes last in the page.
  const target = page
    .getByLabel(text, exact)
    .or(page.getByText(text, exact))
    .filter({ visible: true })
    .last();
  await target.click({ timeout: 5000 }).catch(() => console.error(`"${text}" cannot be pressed.`));
  await settle();
}
await page.screenshot({ path: values.out });
await stage.close();
console.log(values.out);
