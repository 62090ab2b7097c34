import { ApiClient, readAnonymously } from '@/core/api';
import {
  type BundleUrlOptions,
  getContainerFile,
  getMiniUrl,
  type MiniManifest,
  MinisService,
} from '@/core/services';
import { appStore } from '@/core/store';
import { sha256 } from '@/platform/cryptography';
import { getAppVersion, getPlatformName, isLiteBuild } from '@/platform/device_info';
import { updateService } from '@/platform/updates';
import { getEnvironment, type MiniClientData } from '@/state/mini';
import { toHex } from '@/utils/text';
import { readFromMachine } from '../developer/read_from_machine';
import { HOST_CONTAINER, hasHostModule, importHostModule } from './host_container';
import { runScript, type ScriptExports } from './run_script';
import { createTableOfUser } from './table_of_user';

const getScripts = createTableOfUser<Promise<ScriptExports>>();

/** Every script is fetched and run anew when it is next needed. */
export const forgetScripts = (): void => getScripts().clear();

type FindScript = (scriptId: string) => Promise<string>;

let findHostScript: FindScript | undefined;

/** A mini that runs outside the app has to fetch the app's scripts too, and is told from where. */
export const fetchHostScripts = (find: FindScript): void => {
  findHostScript = find;
};

/**
 * A module of the app itself or of a mini. Only who asks for one in development gets what a
 * developer's machine serves under that name: it has no part in what the published mini may do.
 */
export async function importModule<Module>(
  container: string,
  module: string,
  isInDevelopment = false,
): Promise<Module> {
  if (container === HOST_CONTAINER && (hasHostModule(module) || !findHostScript)) {
    return importHostModule(module as 'index') as Promise<Module>;
  }
  const scripts = getScripts();
  const developer = isInDevelopment ? findDeveloper(container) : undefined;
  const key = developer ? `${container} from ${developer.ip}` : container;
  let script = scripts.get(key);
  if (!script) {
    script = loadScript(container, developer);
    scripts.set(key, script);
    // What has failed may be tried again.
    script.catch(() => scripts.delete(key));
  }
  const load = (await script)[module];
  if (!load) throw new Error(`The mini "${container}" has no module "${module}"`);
  return load() as Module;
}

/** The machine that serves this mini, if a developer has connected one. */
function findDeveloper(container: string): MiniClientData | undefined {
  const { clientData } = appStore.getState().mini;
  return clientData?.mini?.name === container ? clientData : undefined;
}

async function loadScript(container: string, developer?: MiniClientData): Promise<ScriptExports> {
  const text = await readScript(container, developer);
  const { requireForMini } = await import('./host_modules');
  return runScript(text, getContainerFile(container), requireForMini);
}

async function readScript(container: string, developer?: MiniClientData): Promise<string> {
  if (container === HOST_CONTAINER && findHostScript)
    return fetchText(await findHostScript(container));
  const environment = await getEnvironment();
  const manifest = developer ? undefined : await findManifest(container, environment.isMiniTestCDN);
  const address = getMiniUrl(container, undefined, {
    ...environment,
    ...(await describeBuild()),
    miniName: container,
    externalBundleVersion: manifest?.version,
    clientData: developer,
  });
  // A developer changes his mini all the time; the user has agreed to his machine.
  if (!manifest) return readFromMachine(address);
  const text = await fetchText(address);
  const file = getContainerFile(container);
  if (manifest.checksums?.[file] !== toHex(await sha256(text))) {
    throw new Error(`${file} is not the file that was published`);
  }
  return text;
}

async function fetchText(address: string): Promise<string> {
  const { data: text, errors } = await readAnonymously<string>(address);
  if (typeof text !== 'string') throw new Error(`${address} can't be had: ${errors}`);
  return text;
}

async function findManifest(id: string, isTestHost: boolean): Promise<MiniManifest> {
  const query = MinisService.Hooks.QueryGenerators.getVersionMapQuery(isTestHost);
  const { data } = await ApiClient.query(query);
  const manifest = data && Object.hasOwn(data, id) && data[id];
  if (!manifest) throw new Error(`There is no mini "${id}"`);
  return manifest;
}

/** Which build of the app this is. */
export async function describeBuild(): Promise<
  Pick<BundleUrlOptions, 'platform' | 'binaryVersion' | 'dist' | 'internalBundleVersion'>
> {
  const update = await updateService.getRunning().catch(() => undefined);
  const binaryVersion = getAppVersion();
  return {
    platform: `${getPlatformName()}-${isLiteBuild() ? 'lite' : 'full'}`,
    binaryVersion,
    dist: update?.label ?? '0',
    internalBundleVersion: binaryVersion,
  };
}
