/*
 * Gathers what other modules use of the mini slice: approvals, the bundle gate, the content host
 * switches and the fetches, besides a few plain actions made here. Of the reducer only types are
 * passed on.
 */
import { storeAction } from '@/core/store';
import type { MiniClientData } from './reducer';

export { getApprovedEntitlements, setEntitlements } from './approvals';
export { isBundleEnabled } from './bundle_gate';
export * from './environment';
export * from './reads';
export type { Entitlements, Mini, MiniClientData, MiniUser } from './reducer';
export { useEnvironment } from './use_environment';

export const setHostIP = (hostIP: string) => storeAction({ type: 'mini/SET_HOST_IP', hostIP });

/**
 * Replaces the connection data as a whole; null clears it.
 */
export const setClientData = (clientData: MiniClientData | null) =>
  storeAction({ type: 'mini/SET_CLIENT_DATA', clientData });

/**
 * Flips whatever the store holds, so dispatching it twice restores the first state.
 */
export const toggleOverlayVisible = () => storeAction({ type: 'mini/TOGGLE_OVERLAY_VISIBLE' });

export const setDropdownLeagueId = (leagueId: string | null) =>
  storeAction({ type: 'mini/SET_DROPDOWN_LEAGUE_ID', leagueId });

/** Keeps it at hand, or lets it go. */
export const saveMini = (miniId: string, isSaved: boolean) =>
  storeAction({ type: 'mini/SAVE_MINI', miniId, isSaved });
