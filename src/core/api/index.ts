export { buildApiUrl, getBaseApiUrl, pathOf, type QueryParams } from './addresses';
export { ApiClient, type CacheTimes, type Query } from './api_client';
export { cachedQuery } from './cached_query';
export { cachedRead } from './cached_read';
export { scanDocument } from './document_scan';
export {
  ApiClientError,
  getQueryErrors,
  NETWORK_ERROR,
  parseApiErrorMessage,
  toReasons,
} from './failures';
export { getGeocodeUrl, getGeolocateUrl, parseGooglePlacesGeoResponse } from './geocoding';
export { locateByNetwork } from './geolocation';
export { get, read, readAnonymously } from './get';
export { graphql } from './graphql';
export { setApiHooks } from './hooks';
export { setApiDistHeader } from './identification';
export { verifyPosition } from './location_verification';
export type {
  BankInfoInput,
  ContactInfo,
  Location,
  OfflineWithdrawalAchInfo,
  OfflineWithdrawalPaperCheckInfo,
  PaymentMethodInput,
} from './operation_text';
export {
  type AddressSuggestion,
  lookUpAddress,
  type ParsedAddress,
  suggestAddresses,
} from './places';
export { getPublicIpV4 } from './public_address';
export { clearQueryCache, type ServiceCacheEntry, setQueryCachePresence } from './query_cache';
export {
  type Answered,
  field,
  mutation,
  type PreparedOperation,
  prepareQuery,
  query,
  sendingOnce,
  sendQuery,
} from './request';
export {
  abandonRequests,
  RequestFailure,
  requestTimeLimits,
  watchForAbandonment,
} from './request_client';
export {
  AnonymousRequestClient,
  addRequestInterceptors,
  addResponseInterceptors,
  LegacyRequestClient,
  StrictRequestClient,
} from './request_clients';
export { detectText } from './text_detection';
export type { ApiResponse, Failure, HttpAnswer } from './types';
export { upload } from './upload';
