// The app as it is now, with a sandbox and a browser of its own: for pictures and measurements.
import { chromium } from '@playwright/test';
import { require as requireTypeScript } from 'tsx/cjs/api';
import { installBrowser } from './machine.mjs';
import { buildWeb, webFolder } from './web_build.mjs';
import { serveWeb } from './web_server.mjs';

async function startPlatform() {
  const { Platform } = requireTypeScript('../e2e/platform.ts', import.meta.url);
  const platform = new Platform();
  await platform.start();
  return platform;
}

/** Everything is on free ports, so that it runs beside `npm start` and beside another stage. */
export async function openStage() {
  const executablePath = await installBrowser();
  const [, platform] = await Promise.all([buildWeb(), startPlatform()]);
  const servers = [];
  async function serve(folder) {
    const server = await serveWeb(folder, 0);
    servers.push(server);
    return server.address;
  }
  const browser = await chromium.launch({ executablePath, args: platform.browserArguments });
  return {
    address: await serve(webFolder),
    browser,
    platform,
    /** Serves another build for as long as the stage is open; gives its address. */
    serve,
    async close() {
      await browser.close();
      for (const server of servers) server.close();
      await platform.stop();
    },
  };
}
