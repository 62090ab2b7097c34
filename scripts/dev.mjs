// npm run dev: the sandbox, and the app with fast refresh in browsers and on phones.
import { readArguments } from './arguments.mjs';
import { packageProgram, ports, prepareServers, startTogether } from './machine.mjs';
import { forwardPortsToPhones } from './phones.mjs';
import { localSettings } from './web_build.mjs';

readArguments();
await prepareServers();
await forwardPortsToPhones();
startTogether([
  { program: packageProgram('tsx'), args: ['watch', '--clear-screen=false', 'sandbox/main.ts'] },
  {
    program: packageProgram('expo'),
    // Phones reach it as "localhost", by the cable that also leads them to the sandbox.
    args: ['start', '--localhost', '--port', String(ports.app)],
    env: localSettings,
    hasKeyboard: true,
  },
]);
