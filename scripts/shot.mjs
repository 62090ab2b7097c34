// npm run shot -- [route] [name=value …] [--as ada] [--size 412x915] [--out shot.png]
// A picture of any screen of the running app (npm start or npm run dev), signed in.
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { fail, findBrowser, ports, root } from './machine.mjs';
import { fillSignIn, people } from './sign_in.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string', default: 'ada' },
    size: { type: 'string', default: '412x915' },
    out: { type: 'string', default: 'shot.png' },
  },
});
const [route, ...pairs] = positionals;
const params = Object.fromEntries(pairs.map((pair) => pair.split(/=(.*)/s)));
const [width, height] = values.size.split('x').map(Number);
const { as: person } = values;
if (person !== 'nobody' && !people[person]) fail(`Nobody called "${person}" can sign in.`);

// Each person keeps a browser of their own, and so stays signed in between pictures.
const context = await chromium.launchPersistentContext(join(root, '.cache', 'browsers', person), {
  executablePath: findBrowser(),
  viewport: { width, height },
});
const page = context.pages()[0] ?? (await context.newPage());
await page
  .goto(`http://localhost:${ports.app}`)
  .catch(() => fail('The app is not running: start it with "npm start" or "npm run dev".'));

const name = page.getByRole('textbox', { name: 'Email or username' });
const home = page.getByRole('tablist').first();
await name.or(home).first().waitFor();
if (person !== 'nobody' && (await name.isVisible())) {
  await fillSignIn(page, people[person]);
  await home.waitFor();
}
if (route) {
  await page.evaluate(([to, given]) => globalThis.openScreen(to, given), [route, params]);
}
await page.waitForLoadState('networkidle');
// Screens slide in; a picture of one on its way would be of no use.
await page.waitForTimeout(600);
// A page of the kit gallery is taken in its whole height.
if (route === 'KitGallery') {
  const wholePage = page.getByTestId('whole-page');
  const hidden = await wholePage.evaluate((view) => view.scrollHeight - view.clientHeight);
  await page.setViewportSize({ width, height: height + hidden });
  await page.waitForTimeout(300);
}
await page.screenshot({ path: values.out });
await context.close();
console.log(values.out);
