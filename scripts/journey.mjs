// npm run journey -- [lineup] [-g "part of a title"]: builds what has changed, and runs journeys.
import { installBrowser, packageProgram, run } from './machine.mjs';
import { buildWeb } from './web_build.mjs';

const browser = await installBrowser();
await buildWeb();
const { code } = await run(
  packageProgram('playwright'),
  ['test', '--config', 'e2e/playwright.config.ts', ...process.argv.slice(2)],
  { env: { BROWSER_PATH: browser } },
);
process.exit(code);
