import { type Sandbox, startSandbox } from '../sandbox';
import usualPorts from '../scripts/ports.json';

const SERVERS = ['api', 'socket', 'presence', 'content'] as const;

/** What Chromium draws unseen, for its address bar and for the next site. It would cost each journey seconds. */
const UNSEEN_PAGES = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'SpareRendererForSitePerProcess',
];

/** What Playwright turns off in Chromium, from its `chromiumSwitches.ts`: of two such lists, only the last counts. */
const PLAYWRIGHTS_CHOICE = [
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'HttpsFirstBalancedModeAutoEnable',
  'LensOverlay',
  'MediaRouter',
  'PaintHolding',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'TcpPortRandomizationWin',
  'OptimizationHints',
  'NetworkTimeServiceQuerying',
  'AimEnabled',
  'PreconnectToSearch',
];

/** A sandbox on free ports, for one browser; it can be stopped, and started again on the same. */
export class Platform {
  private running?: Sandbox;
  private readonly ports = { api: 0, socket: 0, presence: 0, content: 0 };

  async start() {
    this.running ??= await startSandbox({ ports: this.ports, quiet: true });
    for (const server of SERVERS) {
      this.ports[server] = Number(new URL(this.running.urls[server]).port);
    }
    return this.running;
  }

  async stop() {
    await this.running?.stop();
    this.running = undefined;
  }

  /**
   * Begins afresh. The leagues would be made only when somebody reads them, which on a busy machine
   * takes longer than the app waits for an answer.
   */
  async reset(setup: object) {
    await this.control('reset', setup);
    const { world } = await this.start();
    if (world.leagues.size === 0) throw new Error('There are no leagues');
  }

  /** Runs one of the sandbox's commands, such as "refuse" or "clock", and gives its answer. */
  async control<Answer = unknown>(command: string, body: object = {}): Promise<Answer> {
    const { urls } = await this.start();
    const response = await fetch(`${urls.api}/control/${command}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${command}: ${await response.text()}`);
    return response.json();
  }

  /** Every build asks at the usual ports; this leads a Chromium from those to this sandbox. */
  get browserArguments() {
    const rules = SERVERS.map(
      (server) => `MAP localhost:${usualPorts[server]} 127.0.0.1:${this.ports[server]}`,
    );
    return [
      `--host-resolver-rules=${rules.join(',')}`,
      `--disable-features=${[...PLAYWRIGHTS_CHOICE, ...UNSEEN_PAGES].join(',')}`,
      '--use-fake-device-for-media-stream',
      // Browsers that talk to each other may have no other network here.
      '--allow-loopback-in-peer-connection',
    ];
  }
}
