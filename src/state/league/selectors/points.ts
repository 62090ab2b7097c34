import type { RootState } from '@/core/store';
import { findCountedGame } from '@/rules/basketball/counted_game';
import { gameTimeRemaining } from '@/rules/games';
import { BENCH, EMPTY_SLOT, fillBestLineup, RESERVE, TAXI } from '@/rules/league';
import { calcScore, dynamicProjection, getPlayerStatLookUpKey } from '@/rules/scoring';
import { getPlayerVariance } from '@/rules/win_chance';
import type { Player, StatCategory } from '@/state/player';
import { getTeamGame } from '@/state/score/selectors/weeks';
import { sumBy } from '@/utils/numbers';
import type { League, Roster } from '../types';
import { selectLeague } from './inputs';
import { getMatchupsInLeague } from './matchups';
import { getPlayerGames } from './player_games';

/** These follow every live statistic and are not memoised: read them with `useAppSelectorDeepEqual`. */

/** Of a basketball player's games of a week, the one that counts. */
function findCountedGameId(state: RootState, leagueId: string, week: number, playerId: string) {
  const leg = getMatchupsInLeague(state, leagueId, week).find((one) => one.player_map?.[playerId]);
  const player = leg?.player_map?.[playerId] ?? state.player.playerInfoMap.nba?.[playerId];
  return player && findCountedGame(getPlayerGames(state, { leagueId, week, player }))?.gameId;
}

/** Gives players' points of a week by the league's scoring; nothing for one who has no line. */
function readPoints(state: RootState, league: League, week: number, category: StatCategory) {
  const { league_id, sport, season, scoring_settings } = league;
  return (playerId: string): number | undefined => {
    const key = getPlayerStatLookUpKey({
      playerId,
      sport,
      season,
      seasonType: 'regular',
      week,
      gameId: sport === 'nba' ? findCountedGameId(state, league_id, week, playerId) : undefined,
      category,
    });
    const line = state.player.scoreAndProjectionMap[key];
    return line && calcScore(sport, line.stats, scoring_settings, category === 'proj', week);
  };
}

/** What some starters are expected to score together, before their games. */
export function getRosterTotalProjection(
  state: RootState,
  leagueId: string,
  starters: Roster['starters'],
  week: number,
): number {
  const league = selectLeague(state, leagueId);
  return league ? sumBy(starters ?? [], readPoints(state, league, week, 'proj')) : 0;
}

export interface BestballItem {
  playerId: string;
  player?: Player;
  slotPosition: string;
  /** What he has scored, and what he is now expected to end with. */
  statValue: number;
  projValue: number;
  hasStats: boolean;
  secondsRemaining: number;
}

const NOBODY = {
  playerId: EMPTY_SLOT,
  statValue: 0,
  projValue: 0,
  hasStats: false,
  secondsRemaining: 0,
};

const WHOLE_GAME = 3600;

type Squad = Pick<Roster, 'players' | 'reserve' | 'taxi' | 'player_map'>;

function ratePlayers(
  state: RootState,
  league: League,
  { players, player_map }: Squad,
  week: number,
): BestballItem[] {
  const { sport, season } = league;
  const scored = readPoints(state, league, week, 'stat');
  const projected = readPoints(state, league, week, 'proj');
  return (players ?? []).map((playerId) => {
    const player = player_map?.[playerId];
    const [points, projection = 0] = [scored(playerId), projected(playerId)];
    const gameWeek = { sport, season, seasonType: 'regular', week };
    const game = getTeamGame(state, gameWeek, player?.team ?? '');
    // Without a game and without a projection it is his free week.
    const unplayed = projection ? WHOLE_GAME : 0;
    // The scoreboard of a finished game need not name a quarter, and would read as not begun.
    const onClock = game?.status === 'complete' ? 0 : gameTimeRemaining(sport, game?.metadata);
    const secondsRemaining = game ? onClock : unplayed;
    const statValue = points ?? 0;
    return {
      playerId,
      player,
      slotPosition: BENCH,
      statValue,
      projValue: secondsRemaining
        ? dynamicProjection(
            statValue,
            projection,
            secondsRemaining,
            sport,
            player?.position === 'DEF',
          )
        : statValue,
      hasStats: points !== undefined,
      secondsRemaining,
    };
  });
}

/** Who counts in a best-ball week: those with the most points, and while they are level the more promising. */
export function getSortedBestballRoster(
  state: RootState,
  leagueId: string,
  squad: Squad,
  week: number,
) {
  const league = selectLeague(state, leagueId);
  const rated = league ? ratePlayers(state, league, squad, week) : [];
  const listed = (ids: Roster['reserve'], slotPosition: string) =>
    rated
      .filter(({ playerId }) => ids?.includes(playerId))
      .map((item) => ({ ...item, slotPosition }));
  const [reserve, taxi] = [listed(squad.reserve, RESERVE), listed(squad.taxi, TAXI)];
  const without = (items: readonly BestballItem[], others: readonly BestballItem[]) =>
    items.filter(({ playerId }) => !others.some((other) => other.playerId === playerId));
  const fill = (ranked: readonly BestballItem[]): BestballItem[] =>
    fillBestLineup(
      league?.roster_positions ?? [],
      ranked,
      ({ player }) => player?.fantasy_positions ?? player?.position,
    ).map(({ slot, chosen = NOBODY }) => ({ ...chosen, slotPosition: slot }));

  const byProjection = without(rated, [...reserve, ...taxi]).sort(
    (a, b) => b.projValue - a.projValue,
  );
  const byPoints = [...byProjection].sort((a, b) => b.statValue - a.statValue);
  const starters = fill(byPoints);
  // The outlook is that of the lineup expected to count in the end, players yet to play included.
  const expected = fill(byProjection);
  return {
    starters,
    bench: without(byPoints, starters),
    reserve,
    taxi,
    hasPlayerStats: rated.some(({ hasStats }) => hasStats),
    startersScoreTotal: sumBy(starters, (item) => item.statValue),
    startersProjectionTotal: sumBy(expected, (item) => item.projValue),
    startersVariance: sumBy(expected, (item) =>
      getPlayerVariance(item.projValue, item.player?.position, item.secondsRemaining),
    ),
    startersTotalSecondsRemaining: sumBy(expected, (item) => item.secondsRemaining),
  };
}
