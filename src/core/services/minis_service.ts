/*
 * Gives the address of a mini's icon and describes the request for the version map. The test host
 * and the other one have cache entries of their own.
 */
import { ApiClient } from '@/core/api';
import { API_LEVEL, getMiniFolder, getMiniVersionMapURL } from './mini_addresses';
import type { MiniManifest, MiniVersionMap } from './mini_manifest';
import { inMinutes, type ServiceQuery } from './service_query';

/** The address of a mini's icon. */
export const getMiniAppImageSource = (mini: MiniManifest & { id: string }, isTestHost: boolean) =>
  mini._icon ?? `${getMiniFolder(mini.id, mini.version, isTestHost)}/icon.png`;

const getVersionMapKey = (apiLevel: number, isTestHost: boolean) => [
  'minis',
  'version_map',
  apiLevel,
  String(isTestHost),
];

/**
 * The time in the parameters gives each request a new address, so no HTTP cache answers with an
 * old map.
 */
const getVersionMapQuery = (isTestHost: boolean): ServiceQuery<MiniVersionMap> => ({
  ...ApiClient.QueryBuilder.get<MiniVersionMap>(
    getMiniVersionMapURL(isTestHost),
    { params: { nocache: Date.now() } },
    { queryKey: getVersionMapKey(API_LEVEL, isTestHost) },
  ),
  options: inMinutes(5),
});

/** Which minis the content host has. */
export const MinisService = {
  Cache: { Keys: { getVersionMapKey } },
  Hooks: { QueryGenerators: { getVersionMapQuery } },
};
