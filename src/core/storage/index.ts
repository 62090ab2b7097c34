export { ACCOUNT_PREFIX, accountCache } from './account_cache';
export { ChunkedStorage } from './chunked_storage';
export { LocalCache } from './local_cache';
