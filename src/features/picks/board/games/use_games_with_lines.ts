import { weakMapMemoize } from 'reselect';
import type { LineGroup, SportLines } from '@/rules/picks';
import type { ById } from '@/utils/records';
import { keepSameItems } from '../../lines/keep_items';
import { useLinesForSport } from '../../lines/line_queries';

const listGames = weakMapMemoize((groups: ById<LineGroup>): readonly string[] => {
  const games = new Set<string>();
  for (const key in groups) if (groups[key].status !== 'closed') games.add(groups[key].game_id);
  return [...games];
});

/** The games that can be picked from. Lines that only move don't draw the caller anew. */
export const useGamesWithLines = (sport: string) =>
  useLinesForSport({
    sport,
    queryConfig: {
      select: ({ data }: { data: SportLines }) => listGames(data.lineGroupsMap),
      structuralSharing: keepSameItems,
    },
  });
