/*
 * Wraps a viewed item's kind and id in the action that the search reducer handles.
 */
import { storeAction } from '@/core/store';

export const setRecentActivitySearch = (searchType: string, searchTypeId: string) =>
  storeAction({ type: 'search/SET_RECENT_ACTIVITY_SEARCH', searchType, searchTypeId });
