import { STATES_MAP } from '@/constants/us_states';
import type { Changes } from '@/core/store';
import type { AppInfo } from '@/state/preference';
import type { ById } from '@/utils/records';

export interface EligibilityState {
  /** Country → region's code → its name, wherever paid picks are offered. */
  dfsRegions: ById<ById<string>>;
  /** Whether the server has taken note of the user's region. */
  isLocationKnown: boolean;
}

declare module '@/core/store/types' {
  interface ActionPayloads {
    'dfs/UPDATE_SQUAD_WAITLIST_ELIGIBILITY_COMPLETED': { isUpdated: boolean };
  }
}

export const initialEligibility: EligibilityState = { dfsRegions: {}, isLocationKnown: false };

const nameRegion = (country: string, code: string) =>
  (country === 'US' && STATES_MAP[code]) || code;

function takeRegions(_: EligibilityState, { appInfo }: { appInfo?: AppInfo | null }) {
  const lists = appInfo?.dfs_regions;
  if (!lists) return undefined;
  const dfsRegions = Object.fromEntries(
    Object.entries(lists).map(([country, codes]) => [
      country,
      Object.fromEntries(codes.map((code) => [code, nameRegion(country, code)])),
    ]),
  );
  return { dfsRegions };
}

export const eligibilityChanges: Changes<EligibilityState> = {
  'preference/GET_APP_INFO_COMPLETE': takeRegions,
  'bootstrap/INITIALIZE_APP_COMPLETED': takeRegions,
  'bootstrap/REFRESH_APP_COMPLETED': takeRegions,
  'bootstrap/INITIALIZE_APP_CACHE': takeRegions,
  'dfs/UPDATE_SQUAD_WAITLIST_ELIGIBILITY_COMPLETED': (_, { isUpdated }) => ({
    isLocationKnown: isUpdated,
  }),
};
