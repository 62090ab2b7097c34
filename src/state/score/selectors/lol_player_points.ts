/*
 * Scores a League of Legends roster player over the matches of a week. The matches are walked in
 * the order of play, and each is joined with its games, which are scored from the statistics of
 * whoever played in the player's group. Pick and ban carry over from one match to the next, so the
 * defaults that come in at the first start also hold for the later ones. Sums run from games to
 * matches to the week, and the finished games are also listed apart for the best-two rule.
 */
import { weakMapMemoize } from 'reselect';
import type { Player, PlayerStatLine } from '@/core/services';
import type { RootState } from '@/core/store';
import { byStartTime, getTeamsOfGame, isCalledOff } from '@/rules/games';
import {
  type GamePoints,
  getPointsForBestTwoGames,
  getStatsForGame,
  hasFastFive,
  listGamesOfMatch,
  type MatchGamesMap,
  scoreGame,
} from '@/rules/lol';
import { getNow } from '@/utils/dates';
import { sumBy } from '@/utils/numbers';
import { createTimedSelector, sameList } from '@/utils/selectors';
import { getServerTime } from '@/utils/server_time';
import { findGamesOfWeek } from '../held_games';
import { getWeekOfGame } from '../keys';
import type { Game } from '../types';

/** A matchup shows ten cards, and the next matchup may be drawn beside it. */
const REMEMBERED_CARDS = 40;

/** The League of Legends matches of a team in a week, in the order of play. */
export const getMatchesForTeam = (
  { score }: Pick<RootState, 'score'>,
  team: string | null | undefined,
  season: string,
  week: number,
  sport: string,
) =>
  sameList(
    ['regular', 'post']
      .flatMap((seasonType) => findGamesOfWeek(score, { sport, season, seasonType, week }))
      .filter(
        (game) => game.metadata?.type === 'match' && getTeamsOfGame(game).includes(team ?? ''),
      )
      .sort(byStartTime),
  );

/** Which of a group of players, who stand in for each other, took part in a game. */
export const findPlayingId = ({ metadata }: Game, group: readonly string[] = []) =>
  Object.keys(metadata?.hero_map ?? {}).find((playerId) => group.includes(playerId));

export interface PlayerInMatches {
  matches: readonly Game[];
  player: Pick<Player, 'player_id'>;
  leagueId: string;
  week: number;
  pick?: string;
  /**
   * The other side's choice: getLolSide takes it from the opponent's leg, at the same position.
   */
  ban?: string;
  defaultPick?: string;
  defaultBan?: string;
  /** His position's list in his team's depth chart, with himself in it. */
  subPlayerIds?: readonly string[];
}

interface Scored {
  baseScore: number;
  adjustedScore: number;
}

export interface ScoredGame extends Game, Scored {
  /** Whose statistics count: the player's own, or those of his `substitute`. */
  playingId: string;
  /**
   * Undefined when the player himself counts, but also while the other one's record isn't in
   * `playerInfoMap`; compare `playingId` to tell the two apart.
   */
  substitute?: Player;
  stats: PlayerStatLine['stats'];
  heroId?: string;
}

export interface ScoredMatch extends Game, Scored {
  games: ScoredGame[];
}

const addUp = (parts: readonly Scored[]): Scored => ({
  baseScore: sumBy(parts, (part) => part.baseScore),
  adjustedScore: sumBy(parts, (part) => part.adjustedScore),
});

/**
 * Only the slices that are read, so that getLolSide can call scoreMatches without the whole state.
 */
type Slices = Pick<RootState, 'score' | 'player' | 'league'>;

function readGame(
  { league, player: held }: Slices,
  game: Game,
  wanted: PlayerInMatches,
): ScoredGame {
  const { player, leagueId, pick, ban, subPlayerIds } = wanted;
  const rules = league.leaguesMap[leagueId];
  // When nobody of the group is in the game's hero map, or no group is given, the player's own id
  // is used, and his own line is looked up.
  const playingId = findPlayingId(game, subPlayerIds) ?? player.player_id;
  const stats = getStatsForGame(
    held.scoreAndProjectionMap,
    league.leaguesMap,
    game.game_id,
    leagueId,
    playingId,
  );
  const heroId = game.metadata?.hero_map?.[playingId]?.hero_id;
  const { basePoints, adjustedPoints } = scoreGame(stats, heroId, {
    pick,
    ban,
    scoring: rules?.scoring_settings,
    hasFastFive: !!rules && hasFastFive(rules),
  });
  return {
    ...game,
    playingId,
    substitute:
      playingId === player.player_id ? undefined : held.playerInfoMap[game.sport]?.[playingId],
    stats,
    heroId,
    baseScore: basePoints,
    adjustedScore: adjustedPoints,
  };
}

/**
 * Leaves out running games, which the totals of scoreMatches do include. With one game complete
 * and one in progress, the total covers both and this map holds one.
 */
const listFinished = ({ games }: ScoredMatch): Record<string, GamePoints> =>
  Object.fromEntries(
    games
      .filter(({ status }) => status === 'complete')
      .map((game) => [
        game.game_id,
        { basePoints: game.baseScore, adjustedPoints: game.adjustedScore },
      ]),
  );

const isLive = ({ status }: Game) => status === 'in_game';

/** A roster player's points over a week's matches. From the first start on, the defaults count. */
export function scoreMatches(state: Slices, wanted: PlayerInMatches) {
  const { matches, leagueId, defaultPick, defaultBan } = wanted;
  // Only the value 1 turns the defaults off; a league that isn't held counts as having them.
  const hasAutoPicks = state.league.leaguesMap[leagueId]?.settings.disable_auto_picks !== 1;
  let { pick, ban } = wanted;
  let matchHasStarted = false;

  const newMatches = matches.map((match): ScoredMatch => {
    // Once true, it stays true for the matches that follow, so `matches` must come in the order of
    // play. A match that is called off doesn't set it, and one still marked `pre_game` does as
    // soon as its start time has passed.
    matchHasStarted ||=
      !isCalledOff(match) &&
      ((match.status ?? 'pre_game') !== 'pre_game' || getServerTime() > match.start_time);
    // The player's own choice goes first, and an empty one gives way to the default. If the first
    // of three matches is called off and the second is running, the first is scored with the
    // choices as given, and the second and third with the defaults filled in.
    if (matchHasStarted && hasAutoPicks) [pick, ban] = [pick || defaultPick, ban || defaultBan];
    const ofWeek = findGamesOfWeek(state.score, getWeekOfGame(match));
    const games = listGamesOfMatch(ofWeek, match.game_id).map((game) =>
      readGame(state, game, { ...wanted, pick, ban }),
    );
    return { ...match, games, ...addUp(games) };
  });

  const games = newMatches.flatMap((match) => match.games);
  const liveGame = games.findLast(isLive);
  // The last match that is complete or falls on the present day. With Saturday's complete and
  // Sunday's ahead, that is Saturday's until Sunday comes; if none qualifies, the first match is
  // taken below.
  const shownFirst = matches.findLast(
    ({ status, start_time }) => status === 'complete' || getNow().isSame(start_time, 'day'),
  );
  // Adds up the matches' sums, so running games count and no best-two rule is applied here.
  const { baseScore, adjustedScore } = addUp(newMatches);
  return {
    totalBaseScore: baseScore,
    totalAdjustedScore: adjustedScore,
    currentLiveMatchId: liveGame?.metadata?.match_id ?? '',
    currentLiveMatchStats: liveGame?.stats ?? {},
    playerGamesMap: Object.fromEntries(
      newMatches.map((match) => [match.game_id, listFinished(match)]),
    ),
    defaultMatchId: (shownFirst ?? matches[0])?.game_id ?? '',
    substitute: games.findLast((game) => game.substitute)?.substitute,
    matchHasStarted,
    newMatches,
    resolvedPick: pick,
    resolvedBan: ban,
  };
}

/** The same, for views that read a single player: an answer equal to a held one is that one. */
export const lolGetGamesDataFromMatches = createTimedSelector(scoreMatches, REMEMBERED_CARDS);

/**
 * Remembers by the map's reference. scoreMatches builds a new map on each call, so a hit needs the
 * map from an answer that was held.
 */
const rememberBestTwo = weakMapMemoize(getPointsForBestTwoGames);

export const getPointsForBestTwoGamesSelector = (
  _state: RootState,
  playerGamesMap: MatchGamesMap,
) => rememberBestTwo(playerGamesMap);
