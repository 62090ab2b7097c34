// npm start: everything that a person needs to try the app in a browser.
import { readArguments } from './arguments.mjs';
import { packageProgram, prepareServers, startTogether } from './machine.mjs';
import { buildWeb } from './web_build.mjs';

readArguments();
await prepareServers();
// It has its world ready by the time that the app is built.
startTogether([{ program: packageProgram('tsx'), args: ['sandbox/main.ts'] }]);
await buildWeb();
startTogether([{ program: process.execPath, args: ['scripts/web_server.mjs'] }]);
