// npm start: everything that a person needs to try the app in a browser.
import { packageProgram, prepareServers, startTogether } from './machine.mjs';
import { buildWeb } from './web_build.mjs';

await prepareServers();
await buildWeb();
startTogether([
  { program: packageProgram('tsx'), args: ['sandbox/main.ts'] },
  { program: process.execPath, args: ['scripts/web_server.mjs'] },
]);
