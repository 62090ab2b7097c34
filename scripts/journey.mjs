// npm run journey -- [lineup] [-g "part of a title"]: builds what has changed, and runs journeys.
// It takes the options of `playwright test`, too.
import { readArguments } from './arguments.mjs';
import { installBrowser, installPackages, packageProgram, run } from './machine.mjs';
import { buildWeb } from './web_build.mjs';

readArguments({ allowPositionals: true, strict: false });
await installPackages();
const browser = await installBrowser();
await buildWeb();
const { code } = await run(
  packageProgram('playwright'),
  ['test', '--config', 'e2e/playwright.config.ts', ...process.argv.slice(2)],
  { env: { BROWSER_PATH: browser } },
);
process.exit(code);
