import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getDefensePointsAgainstStats } from '@/state/player';
import { getFiguresSeason } from '@/state/sport_info';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';

/** Team → position, "overall" or "pace" → the rank of its defence in a season. */
export function useDefenseRanks(sport: string, season: string) {
  const ranks = useAppSelector(({ player }) => player.defenseRankMap[sport]?.[season]);
  useLoadWhenMissing(`defense ranks ${sport} ${season} ${useReturns()}`, (dispatch) =>
    dispatch(getDefensePointsAgainstStats(sport, season)),
  );
  return ranks;
}

interface OpponentRank {
  sport: string;
  season: string;
  /** Without them, no rank is wanted. */
  opponent?: string;
  position?: string | null;
}

function RanksLoader({ sport, season }: { sport: string; season: string }) {
  useDefenseRanks(sport, season);
  return null;
}

/**
 * How well an opponent defends against a position. For rows: there are many of them, so only while
 * the ranks are missing has each a `loader` to draw.
 */
export function useOpponentRank({ sport, season, opponent, position }: OpponentRank) {
  const { rank, missingSeason } = useAppSelectorShallowEqual((state) => {
    if (!opponent || !position) return {};
    const rankSeason = getFiguresSeason(state, sport, season);
    const ranks = state.player.defenseRankMap[sport]?.[rankSeason];
    return { rank: ranks?.[opponent]?.[position], missingSeason: ranks ? undefined : rankSeason };
  });
  return { rank, loader: !!missingSeason && <RanksLoader season={missingSeason} sport={sport} /> };
}
