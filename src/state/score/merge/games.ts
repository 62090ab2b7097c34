import { isLeagueOfLegends } from '@/constants/sports';
import { byStartTime, getTeamsOfGame } from '@/rules/games';
import { keepEqual, withEntriesAt, withEntry } from '@/utils/records';
import { StringBuilder } from '@/utils/string_builder';
import { getTeamScoreKey, getWeekKey, getWeekOfGame } from '../keys';
import { getWeekLists, type ScoreState } from '../state';
import type { Game } from '../types';
import { indexBasketballWeeks } from './basketball';
import { indexCollegeTournament } from './college';
import { indexLolPlayoffs } from './lol_playoffs';

/** Gets a state that holds the given games, all of one sport, already, and the one before it. */
type Index = (
  state: ScoreState,
  sport: string,
  games: readonly Game[],
  before: ScoreState,
) => Partial<ScoreState>;

const isOfSeason = (held: Game | undefined, { sport, season }: Game) =>
  held?.sport === sport && held.season === season;

/** The games that bring something new. One that was overtaken by live news brings nothing. */
function findChanges({ scoresMap }: ScoreState, games: readonly Game[]): Record<string, Game> {
  const changed: Record<string, Game> = {};
  for (const game of games) {
    const held = changed[game.game_id] ?? scoresMap[game.game_id];
    const isSameGame = isOfSeason(held, game);
    if (isSameGame && held.last_updated > game.last_updated) continue;
    // Tournaments bear the same ids every year: a look back at an old one changes no coming game.
    if (held?.sport === game.sport && held.season > game.season) continue;
    // The queries' answers bear no time. Without the held one, any old answer could undo them.
    const dated =
      isSameGame && !game.last_updated ? { ...game, last_updated: held.last_updated } : game;
    const next = held ? keepEqual(held, dated) : game;
    if (next !== held) changed[game.game_id] = next;
  }
  return changed;
}

const indexWeeks: Index = (state, sport, games) => {
  const held = getWeekLists(state, sport);
  const longer: Record<string, readonly string[]> = {};
  for (const game of games) {
    const key = getWeekKey(getWeekOfGame(game));
    const gameIds = longer[key] ?? held[key] ?? [];
    if (!gameIds.includes(game.game_id)) longer[key] = [...gameIds, game.game_id];
  }
  return Object.keys(longer).length > 0 ? { [sport]: { ...held, ...longer } } : {};
};

const indexTeams: Index = (state, sport, games) => {
  const ofTeams: [[string, string], string][] = [];
  const statuses: [[string, string, string], string][] = [];
  for (const game of games) {
    const { game_id: gameId, status, date } = game;
    const week = getWeekOfGame(game);
    const dayKey = StringBuilder.Store.Score.ScoreStatusMapKey({ ...week, date });
    for (const team of getTeamsOfGame(game)) {
      ofTeams.push([[sport, getTeamScoreKey(week, team)], gameId]);
      statuses.push(
        [[sport, getWeekKey(week), sport === 'nba' ? gameId : team], status],
        [[sport, dayKey, team], status],
      );
    }
  }
  return {
    teamScoreMap: withEntriesAt(state.teamScoreMap, ofTeams),
    scoreStatusMap: withEntriesAt(state.scoreStatusMap, statuses),
  };
};

/** Only when the next game has itself changed are all the others looked at. */
const indexNextGame: Index = ({ nextGameMap, scoresMap }, sport, games) => {
  const held = scoresMap[nextGameMap[sport] ?? ''];
  const candidates = games.includes(held) ? Object.values(scoresMap) : [held, ...games];
  const [next] = candidates
    .filter((game) => game?.sport === sport && game.status === 'pre_game')
    .sort(byStartTime);
  return { nextGameMap: withEntry(nextGameMap, sport, next?.game_id) };
};

const OWN_INDEXES: Partial<Record<string, Index>> = {
  nba: indexBasketballWeeks,
  cbb: indexCollegeTournament,
};

/**
 * Files games, and every way that leads to them. Answers and live updates both come here. A tournament's
 * games bear the same ids every year, so seasons are filed one after the other, the newest last.
 */
export function indexGames(state: ScoreState, answer: readonly Game[]): ScoreState {
  const seasons = [...new Set(answer.map(({ season }) => season))].sort();
  return seasons.reduce(
    (held, season) =>
      indexSeason(
        held,
        answer.filter((game) => game.season === season),
      ),
    state,
  );
}

function indexSeason(state: ScoreState, answer: readonly Game[]): ScoreState {
  const changed = findChanges(state, answer);
  const next = { ...state };
  if (Object.keys(changed).length > 0) next.scoresMap = { ...state.scoresMap, ...changed };

  // Unchanged games count too: some indexes hold one season only, and follow the latest answer.
  const findHeld = (game: Game) => {
    const held = next.scoresMap[game.game_id];
    return isOfSeason(held, game) ? held : game;
  };
  const games = [...new Set(answer.map(findHeld))];
  for (const sport of new Set(games.map((game) => game.sport))) {
    const ofSport = games.filter((game) => game.sport === sport);
    const own = isLeagueOfLegends(sport) ? indexLolPlayoffs : OWN_INDEXES[sport];
    for (const index of [indexWeeks, indexTeams, indexNextGame, own]) {
      Object.assign(next, index?.(next, sport, ofSport, state));
    }
  }
  return next;
}
