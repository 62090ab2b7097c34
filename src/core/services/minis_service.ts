import { ApiClient } from '@/core/api';
import config, { buildSettings } from '@/core/config';
import { inMinutes, type ServiceQuery } from './service_query';

/** The level of the interface that this app offers to minis. */
const API_LEVEL = 1;

/** A mini's entry in the version map. */
export interface MiniManifest {
  name: string;
  description?: string;
  category?: string;
  version?: number;
  /** The mini is new to whoever has not seen this one. */
  notificationVersion?: number;
}

/** By mini id, in the order in which they are listed. */
export type MiniVersionMap = Record<string, MiniManifest>;

const getMiniVersionMapURL = (isTestHost: boolean) =>
  isTestHost
    ? `${buildSettings.testAssetUrl}/minis/${API_LEVEL}/version_map.json`
    : `${config.app.asset_url}/minis/version_maps/${API_LEVEL}.json`;

/** The address of a mini's icon. Its record may come from a message, so each piece is encoded. */
export function getMiniAppImageSource(mini: MiniManifest & { id: string }, isTestHost: boolean) {
  const [id, version] = [mini.id, mini.version ?? ''].map(encodeURIComponent);
  return isTestHost
    ? `${buildSettings.testAssetUrl}/minis/${API_LEVEL}/${id}/icon.png`
    : `${config.app.asset_url}/minis/data/${API_LEVEL}/v${version}/${id}/icon.png`;
}

const getVersionMapKey = (apiLevel: number, isTestHost: boolean) => [
  'minis',
  'version_map',
  apiLevel,
  String(isTestHost),
];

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
