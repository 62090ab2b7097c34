import { ApiClient, type ServiceCacheEntry } from '@/core/api';
import {
  findLine,
  findOption,
  type InGameLineGroupsMap,
  type LineGroup,
  type LineOption,
  priceEntry,
  type SportLines,
} from '@/rules/picks';
import { PicksService } from '../lines/picks_service';
import type { EntrySlip } from './entry_slip';

const { getInGameLineGroupsForGameKey, getLinesForSportKey } = PicksService.Cache.Keys;

const readCache = <Data>(key: readonly unknown[]) =>
  ApiClient.Client.getQueryData<ServiceCacheEntry<Data>>(key)?.data;

const toGame = ({ sport, season, season_type: seasonType, game_id: gameId }: LineGroup) => ({
  sport,
  season,
  seasonType,
  gameId,
});

function findLatest(key: string, group: LineGroup): LineGroup {
  const live = readCache<InGameLineGroupsMap>(getInGameLineGroupsForGameKey(toGame(group)));
  const lines = readCache<SportLines>(getLinesForSportKey(group.sport));
  return live?.[key] ?? lines?.lineGroupsMap[key] ?? group;
}

/** The chosen side as it stands in a newer copy of its group, or else as it was picked. */
export const findPresentOption = (
  held: LineGroup,
  lineId: string,
  latest?: LineGroup,
): LineOption | undefined => {
  const picked = findLine(held, lineId);
  return findOption(latest, picked?.outcome) ?? picked;
};

/** What the slip multiplies its amount by now. Only for a press: it doesn't follow the lines. */
export function readSlipMultiplier({ lineGroupsMap, lineIdsMap }: EntrySlip): number {
  const options = Object.entries(lineGroupsMap).map(([key, group]) =>
    findPresentOption(group, lineIdsMap[key], findLatest(key, group)),
  );
  return priceEntry(
    options.map((option) => option?.payout_multiplier),
    0,
  ).multiplier;
}
