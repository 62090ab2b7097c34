// npm run bench: each line is a ratio against a yardstick that was measured in the same run.
import {
  fail,
  installBrowser,
  NO_BROWSER,
  packageProgram,
  prepareServers,
  root,
  startProgram,
} from '../scripts/machine.mjs';

await prepareServers([8091, 8092]);
if (!(await installBrowser())) fail(NO_BROWSER);
const { servePages } = await import('./pages.mjs');
const { measureLiveUpdates } = await import('./live_updates.mjs');
const { measurePlayerList } = await import('./player_list.mjs');
const { measureStartUp } = await import('./start_up.mjs');

const servers = await servePages();
const sandbox = startProgram(packageProgram('tsx'), ['sandbox/main.ts'], { cwd: root });
await new Promise((resolve) => sandbox.stdout.once('data', resolve));
try {
  for (const measure of [measureStartUp, measurePlayerList, measureLiveUpdates]) {
    for (const { name, ratio, aim } of await measure()) {
      console.log(`${name}: ${ratio.toFixed(2)} × (aim: under ${aim} ×)`);
    }
  }
} finally {
  sandbox.kill('SIGTERM');
  for (const server of servers) server.close();
}
