export { AppService } from './app_service';
export {
  IapService,
  ITEM_FIELDS,
  ITEM_TYPE_FIELDS,
  type MascotItem,
  type MascotItemType,
} from './iap_service';
export {
  API_LEVEL,
  type BundleUrlOptions,
  type BundleVersionMap,
  fetchFirstAvailable,
  fetchMainVersionMap,
  getChunkFile,
  getContainerFile,
  getHostFolder,
  getMainUrl,
  getMiniUrl,
  getMiniVersionMapURL,
  type HostBuild,
} from './mini_addresses';
export {
  MiniCategory,
  type MiniEntitlement,
  type MiniManifest,
  type MiniVersionMap,
} from './mini_manifest';
export { getMiniAppImageSource, MinisService } from './minis_service';
export type { FieldPosition, Play, PlayDetails } from './play_record';
export { PlayService } from './play_service';
export type * from './player_records';
export { PlayerService } from './player_service';
export {
  type AllRequests,
  type FriendRequest,
  REQUEST_FIELDS,
  RequestService,
} from './request_service';
export { ScheduleService } from './schedule_service';
export type { Score } from './score_queries';
export { ScoreService } from './score_service';
export {
  type DataOptions,
  describeQuery,
  type FreshnessRules,
  inMinutes,
  type QueryOptions,
  type ServiceQuery,
  sumUpRequests,
  useServiceData,
  useServiceQuery,
  wholeAnswer,
} from './service_query';
export { StatService } from './stat_service';
export { type Team, TeamService } from './team_service';
export { type WalletCurrency, WalletService } from './wallet_service';
