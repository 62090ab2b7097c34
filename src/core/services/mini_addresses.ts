import { AnonymousRequestClient, pathOf } from '@/core/api';
import config, { buildSettings } from '@/core/config';
import { Duration } from '@/utils/duration';
import { wait } from '@/utils/wait';

/** The level of the interface that this app offers to minis. */
export const API_LEVEL = 1;

/** File name → the version under which the content host has it. */
export type BundleVersionMap = Readonly<Record<string, string | number>>;

/** An installed app, as its own files are sorted by on the content hosts. */
export interface HostBuild {
  /** The system's name with the flavour: "android-full", "ios-lite". */
  platform: string;
  binaryVersion: string;
  /** The label of the update that is running, "0" without one. */
  dist: string;
}

export interface BundleUrlOptions extends HostBuild {
  /** Whether the app's own files come from the test host. */
  isBundleTestCDN: boolean;
  /** Whether the files of minis do. */
  isMiniTestCDN: boolean;
  /** Under which the content host has the app's own files. */
  internalBundleVersion: string;
  miniName?: string;
  /** That of the mini's manifest. */
  externalBundleVersion?: string | number;
  /** A developer's machine, and the name of the mini that it serves. */
  clientData?: { ip?: string; mini?: { name: string } } | null;
}

const HOST_CONTAINER = 'tavolen';
const DEVELOPER_PORT = 9000;
const RETRY_DELAY = Duration.seconds(5);

const contentHost = () => config.app.asset_url;
const testHost = () => buildSettings.testAssetUrl;

const getSystem = (platform: string) => platform.split('-', 1)[0];

export const getMiniVersionMapURL = (isTestHost: boolean) =>
  isTestHost
    ? `${testHost()}/minis/${API_LEVEL}/version_map.json`
    : `${contentHost()}/minis/version_maps/${API_LEVEL}.json`;

/** A mini's folder, without the slash at its end. Its record may come from a message. */
export const getMiniFolder = (id: string, version: string | number = '', isTestHost = false) =>
  isTestHost
    ? testHost() + pathOf`/minis/${API_LEVEL}/${id}`
    : contentHost() + pathOf`/minis/data/${API_LEVEL}/v${version}/${id}`;

const getBuildFolder = ({ platform, binaryVersion, dist }: HostBuild) =>
  dist === '0' ? pathOf`${platform}/${binaryVersion}/0` : pathOf`${platform}/codepush/${dist}`;

/** Where the app's own files are, without the slash at its end. */
export function getHostFolder(
  options: HostBuild & Pick<BundleUrlOptions, 'isBundleTestCDN' | 'internalBundleVersion'>,
): string {
  if (options.isBundleTestCDN) return `${testHost()}/bundles/${getBuildFolder(options)}`;
  const { platform, internalBundleVersion } = options;
  return contentHost() + pathOf`/bundles/data/${getSystem(platform)}/${internalBundleVersion}`;
}

/** A container's files lie in one folder. The last to claim a name has it. */
function getContainerFolders(options: BundleUrlOptions): Map<string, string> {
  const { miniName, externalBundleVersion, isMiniTestCDN, platform, clientData } = options;
  const folders = new Map([[HOST_CONTAINER, getHostFolder(options)]]);
  if (miniName && miniName !== HOST_CONTAINER) {
    const folder = getMiniFolder(miniName, externalBundleVersion, isMiniTestCDN);
    folders.set(miniName, `${folder}/${getSystem(platform)}`);
  }
  if (clientData?.mini) {
    folders.set(clientData.mini.name, `http://${clientData.ip}:${DEVELOPER_PORT}`);
  }
  return folders;
}

export const getContainerFile = (container: string) => `${container}.container.bundle`;
export const getChunkFile = (chunk: string) => `${chunk}.chunk.bundle`;

/** The address of a container's own script or, for a container that asks, of one of its chunks. */
export function getMiniUrl(
  scriptId: string,
  caller: string | undefined,
  options: BundleUrlOptions,
): string {
  const folder = getContainerFolders(options).get(caller ?? scriptId);
  if (!folder) throw new Error(`There is no container "${caller ?? scriptId}"`);
  const url = folder + pathOf`/${caller ? getChunkFile(scriptId) : getContainerFile(scriptId)}`;
  console.log('[BundleManager] Loading Mini URL:', url);
  return url;
}

type Probe = { method?: 'GET' | 'HEAD' };

/**
 * Asks all addresses at once and takes the first in their order that has the file: its body or, for
 * HEAD, its address. Until one has it, it asks again every few seconds.
 */
export function fetchFirstAvailable(
  request: { method: 'HEAD' },
  ...addresses: string[]
): Promise<{ url: string }>;
export function fetchFirstAvailable<Body>(
  request: { method?: 'GET' },
  ...addresses: string[]
): Promise<Body>;
export async function fetchFirstAvailable({ method = 'GET' }: Probe, ...addresses: string[]) {
  const ask = method === 'HEAD' ? 'head' : 'get';
  for (;;) {
    const answers = await Promise.all(
      addresses.map((address) => AnonymousRequestClient[ask](address).catch(() => undefined)),
    );
    const found = answers.findIndex((answer) => answer?.status === 200);
    if (found >= 0) return method === 'HEAD' ? { url: addresses[found] } : answers[found]?.data;
    await wait(RETRY_DELAY);
  }
}

/** The address of one of the app's own chunks. */
export async function getMainUrl(
  chunkName: string,
  _caller: string | undefined,
  options: BundleUrlOptions,
): Promise<string> {
  const file = pathOf`/${getChunkFile(chunkName)}`;
  if (!options.isBundleTestCDN) return getHostFolder(options) + file;
  const { platform, binaryVersion, dist } = options;
  const { url } = await fetchFirstAvailable(
    { method: 'HEAD' },
    testHost() + pathOf`/bundles/${platform}/${binaryVersion}/${dist}` + file,
    testHost() + pathOf`/bundles/${platform}/codepush/${dist}` + file,
  );
  return url;
}

/** Which versions of the app's own files belong to a build. */
export const fetchMainVersionMap = (platform: string, binaryVersion: string, dist: string) =>
  fetchFirstAvailable<BundleVersionMap>(
    {},
    contentHost() + pathOf`/bundles/version_maps/${platform}/${binaryVersion}/${dist}.json`,
    contentHost() + pathOf`/bundles/version_maps/${platform}/codepush/${dist}.json`,
  );
