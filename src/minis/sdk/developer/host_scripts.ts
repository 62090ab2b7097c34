/*
 * Works out where a mini in development loads the app's own scripts from. `learn` takes in what
 * the connected app says of itself and releases every `find` that waits for it; `find` then picks
 * the folder, looks up a version if one is needed and leaves the joining to `getMainUrl`. Both
 * share the last known build and the version map that belongs to it.
 */
import isEqual from 'fast-deep-equal';
import { pathOf } from '@/core/api';
import {
  type BundleVersionMap,
  fetchMainVersionMap,
  getChunkFile,
  getContainerFile,
  getHostFolder,
  type HostBuild,
} from '@/core/services';
import { getPlatformName } from '@/platform/device_info';
import type { HostFacts } from '../../developer/wire';
import type { DevServerConfig } from './app_connection';

const DEVELOPMENT_PORT = 8081;

interface MainUrlOptions extends HostBuild, Pick<DevServerConfig, 'remoteIP' | 'dev'> {
  /** Under which the content host has the file. */
  bundleVersion?: string | number;
  isStaging: boolean;
}

const getFile = (scriptId: string, caller?: string) =>
  caller ? getChunkFile(scriptId) : getContainerFile(scriptId);

/** The address of one of the app's own scripts. */
export function getMainUrl(
  scriptId: string,
  caller: string | undefined,
  { remoteIP, dev, isStaging, bundleVersion = '', ...build }: MainUrlOptions,
): string {
  const folder = dev
    ? `http://${remoteIP}:${DEVELOPMENT_PORT}`
    : getHostFolder({
        ...build,
        isBundleTestCDN: isStaging,
        internalBundleVersion: String(bundleVersion),
      });
  return folder + pathOf`/${getFile(scriptId, caller)}`;
}

/** Finds the scripts of the app that the mini is connected to, as soon as that has said what it is. */
export function createHostScripts({ remoteIP, dev, logsEnabled }: DevServerConfig) {
  let host: HostBuild & { isStaging: boolean };
  let versions: Promise<BundleVersionMap> | undefined;
  let start: () => void;
  // The executor runs at once, so `start` is set before `learn` can be called.
  const started = new Promise<void>((resolve) => {
    start = resolve;
  });

  function learn({ _platform, _binaryVersion, _dist, _isStaging }: HostFacts): void {
    const told = {
      platform: _platform,
      binaryVersion: _binaryVersion,
      dist: _dist,
      isStaging: _isStaging,
    };
    // Facts that come again unchanged keep the map, which saves fetching it anew. The first ones
    // always differ, as `host` is still undefined.
    if (isEqual(told, host)) return;
    host = told;
    // The old map belongs to another build; the next `find` fetches the right one.
    versions = undefined;
    start();
  }

  async function find(scriptId: string, caller?: string): Promise<string> {
    await started;
    // Build and map are both taken before the next wait, so a `learn` during the fetch can't mix
    // two apps in one address.
    const build = host;
    // Only the content host sorts them by version.
    if (!dev && !build.isStaging) {
      versions ??= fetchMainVersionMap(build.platform, build.binaryVersion, build.dist);
    }
    const bundleVersion = (await versions)?.[getFile(scriptId, caller)];
    const address = getMainUrl(scriptId, caller, { ...build, remoteIP, dev, bundleVersion });
    if (logsEnabled) console.log('[Tavolen] load script:', scriptId, caller, address);
    return dev ? `${address}?platform=${getPlatformName()}` : address;
  }

  return { learn, find };
}
