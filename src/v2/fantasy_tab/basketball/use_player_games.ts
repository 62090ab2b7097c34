import { type RootState, useAppSelectorDeepEqual } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getPickShares } from '@/rules/basketball/game_choice';
import { isWeekOver } from '@/rules/basketball/shown_game';
import { getGameStart, getTodayIndex, NBA_DEFAULT_WEEK_GAMES, seeGameFrom } from '@/rules/games';
import { getPlayerGames, type PlayerInWeek, type WeekGame } from '@/state/league';
import { getNbaLockInModeDataForPlayer, getNbaPlayerScoreIdsByWeekForTeam } from '@/state/player';
import { areGamesHeld, batchGetScoresByWeek, getNbaWeekKey } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';
import { getServerTime } from '@/utils/server_time';

export const SPORT = 'nba';

export interface ShownGame extends WeekGame {
  /** Missing until the game's record is here. */
  opponent?: string;
  isHome: boolean;
  /** Its time has come; the scoreboard may lag behind that. */
  isDue: boolean;
}

export interface WeekDay {
  day: string;
  game?: ShownGame;
}

function readWeek(state: RootState, asked: PlayerInWeek, ignoresPreseason: boolean) {
  const { leagueId, week } = asked;
  const { player_id: playerId, team } = asked.player;
  const { season = '' } = state.league.leaguesMap[leagueId] ?? {};
  const show = (game: WeekGame): ShownGame => {
    const record = state.score.scoresMap[game.gameId];
    const { opponent, side } = record ? seeGameFrom(record, game.team) : NO_PAIRING;
    const isDue = !!record && getGameStart(record) < getServerTime();
    return { ...game, opponent, isHome: side === 'home', isDue };
  };
  const held = getPlayerGames(state, asked);
  const games = held.games.map(show);
  const gameIds = games.map(({ gameId }) => gameId);
  const weekKey = getNbaWeekKey(season, week);
  const ofTeam =
    state.score.nbaScoreIdsByWeekForTeam[weekKey]?.[team ?? ''] ?? NBA_DEFAULT_WEEK_GAMES;
  const days = getNbaPlayerScoreIdsByWeekForTeam(state, week, season, playerId, ofTeam).map(
    ({ day, game_id }): WeekDay => ({ day, game: games[gameIds.indexOf(game_id)] }),
  );
  const counts = state.player.playerMatchupPicks[SPORT]?.[weekKey]?.[playerId];
  return {
    season,
    games,
    /** The week's games are still to come. */
    isAwaited:
      games.length === 0 &&
      !areGamesHeld(state, { sport: SPORT, season, seasonType: REGULAR_SEASON, week }),
    days,
    picked: held.picked && show(held.picked),
    isLockIn: held.isLockIn,
    isOver: isWeekOver(state.sportInfo[SPORT], { season, week }, ignoresPreseason),
    lockIn: getNbaLockInModeDataForPlayer(state, leagueId, playerId, gameIds),
    shares: held.isLockIn ? undefined : getPickShares(counts),
    /** Monday is 0. Read here, the first change after midnight brings the new day. */
    todayIndex: getTodayIndex(gameIds[0]),
  };
}

const NO_PAIRING = { opponent: undefined, side: undefined };

export type PlayerGamesView = ReturnType<typeof readWeek>;

/** All that a view shows of a basketball player's week. It asks for the games if it finds none. */
export function usePlayerGames(
  asked: PlayerInWeek,
  { ignoresPreseason = false } = {},
): PlayerGamesView {
  const { week } = asked;
  const view = useAppSelectorDeepEqual((state) => readWeek(state, asked, ignoresPreseason));
  const { season } = view;
  useLoadWhenMissing(
    `basketball games ${season} ${week}`,
    (dispatch) => dispatch(batchGetScoresByWeek(SPORT, REGULAR_SEASON, season, week)),
    !!season && view.games.length === 0,
  );
  return view;
}

/** "vs BOS" or "@BOS". */
export const describeOpponent = ({ isHome, opponent = '' }: ShownGame) =>
  `${isHome ? 'vs ' : '@'}${opponent}`;
