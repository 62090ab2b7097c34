/*
 * Turns a sport's lists of most added and most dropped players into ranked rows with each player's
 * record, leaving out those who have no record or, when a league's slots are known, no position
 * that fits them.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { convertLeagueRosterPositionsToPositionList } from '@/rules/league';
import type { TrendingPlayer } from '../state';
import { NO_ENTRIES, NONE } from './inputs';

type InSport = [state: RootState, leagueId: string | undefined, sport: string];

/** The players that most leagues add and drop; with a league, those for whom it has a slot. */
export const getTrendingPlayersData = createSelector(
  [
    (...[{ league }, , sport]: InSport) => league.trendingUpPlayers[sport] ?? NONE,
    (...[{ league }, , sport]: InSport) => league.trendingDownPlayers[sport] ?? NONE,
    (...[{ player }, , sport]: InSport) => player.playerInfoMap[sport] ?? NO_ENTRIES,
    (...[{ league }, leagueId]: InSport) => league.leaguesMap[leagueId ?? '']?.roster_positions,
    (...[, , sport]: InSport) => sport,
  ],
  (up, down, players, slots, sport) => {
    // Stays undefined without a league or its slots, and then no position is ruled out.
    const positions = slots && convertLeagueRosterPositionsToPositionList(slots, sport);
    const fits = ({ player_id }: TrendingPlayer) =>
      players[player_id] &&
      (!positions ||
        players[player_id].fantasy_positions?.some((held) => positions.includes(held)));
    // Ranks are counted after the filter, so they have no gaps: if the first of three is left out,
    // the others become 1 and 2.
    const rank = (type: 'trendingUp' | 'trendingDown', list: readonly TrendingPlayer[]) =>
      list.filter(fits).map(({ player_id, count }, index) => ({
        type,
        rank: index + 1,
        count,
        player: players[player_id],
      }));
    return {
      trendingUpPlayers: rank('trendingUp', up),
      trendingDownPlayers: rank('trendingDown', down),
    };
  },
);
