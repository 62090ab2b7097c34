import { isLeagueOfLegends } from '@/constants/sports';
import { getSlotPositions } from '@/rules/league/slots';
import type { ById } from '@/utils/records';
import type { DraftPanelPlayer } from '../panel';

export const ALL = 'ALL';
export const ROOKIES = 'ROOKIES';

/** The draft's `player_type`. */
const PLAYER_TYPE = { ROOKIES: 1, VETERANS: 2 };

export interface PlayerFilters {
  sport: string;
  /** A slot, a position, `ALL` or `ROOKIES`. */
  position: string;
  /** Holds over all but `playerType`. */
  search: string;
  playerType?: number;
  showsDrafted: boolean;
  /** Only these, if given. */
  watched?: ById<unknown>;
  drafted: ById<unknown>;
}

const isRookie = ({ player }: DraftPanelPlayer) => player?.years_exp === 0;

function isOffered(entry: DraftPanelPlayer, playerType: number | undefined): boolean {
  if (playerType === PLAYER_TYPE.ROOKIES) return isRookie(entry);
  return playerType !== PLAYER_TYPE.VETERANS || !isRookie(entry);
}

function isNamed({ player }: DraftPanelPlayer, sport: string, search: string): boolean {
  const { first_name, last_name, metadata } = player ?? {};
  const names = isLeagueOfLegends(sport)
    ? [metadata?.username]
    : [first_name, last_name, `${first_name} ${last_name}`];
  return names.some((name) => name?.toLowerCase().startsWith(search));
}

function fits({ player, primaryPosition }: DraftPanelPlayer, sport: string, filter: string) {
  const positions = getSlotPositions(filter);
  const held = {
    nfl: [primaryPosition],
    nba: player?.fantasy_positions ?? [],
  }[sport] ?? [player?.position?.toUpperCase()];
  return held.some((position) => positions.includes(position ?? ''));
}

/** The pool's ids that are to be shown, in the pool's order. */
export function filterPool(
  ids: readonly string[],
  players: ById<DraftPanelPlayer>,
  filters: PlayerFilters,
): string[] {
  const { sport, position, playerType, showsDrafted, watched, drafted } = filters;
  const search = filters.search.toLowerCase();
  return ids.filter((id) => {
    const entry = players[id];
    if (!entry || !isOffered(entry, playerType)) return false;
    if (search) return isNamed(entry, sport, search);
    if (id in drafted && !showsDrafted) return false;
    if (watched && !watched[id]) return false;
    if (position === ALL) return true;
    return position === ROOKIES ? isRookie(entry) : fits(entry, sport, position);
  });
}

/** Average picks ascend, with those who have none at the end; all else descends. */
export function sortPool(
  ids: readonly string[],
  key: string,
  getValue: (id: string) => number | undefined,
): readonly string[] {
  if (!key) return ids;
  const isPick = key.includes('adp');
  const worth = (id: string) => {
    const value = getValue(id) || 0;
    return isPick ? -(value || Number.POSITIVE_INFINITY) : value;
  };
  return [...ids]
    .map((id) => ({ id, worth: worth(id) }))
    .sort((a, b) => (a.worth === b.worth ? 0 : b.worth - a.worth))
    .map(({ id }) => id);
}
