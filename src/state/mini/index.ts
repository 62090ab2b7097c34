import { storeAction } from '@/core/store';
import type { Entitlements, MiniClientData } from './reducer';

export * from './environment';
export * from './reads';
export type { Entitlements, Mini, MiniClientData, MiniState, MiniUser } from './reducer';
export { useEnvironment } from './use_environment';

export const setHostIP = (hostIP: string) => storeAction({ type: 'mini/SET_HOST_IP', hostIP });

export const setClientData = (clientData: MiniClientData | null) =>
  storeAction({ type: 'mini/SET_CLIENT_DATA', clientData });

export const toggleOverlayVisible = () => storeAction({ type: 'mini/TOGGLE_OVERLAY_VISIBLE' });

export const setDropdownLeagueId = (leagueId: string | null) =>
  storeAction({ type: 'mini/SET_DROPDOWN_LEAGUE_ID', leagueId });

/** Replaces all that the user has granted that mini. */
export const setEntitlements = (miniId: string, entitlements: Entitlements) =>
  storeAction({ type: 'mini/SET_ENTITLEMENTS', miniId, entitlements });
