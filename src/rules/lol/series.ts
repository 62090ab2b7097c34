import type { Score } from '@/core/services';
import { byStartTime } from '@/rules/games';
import { mergeInto } from '@/utils/merge_into';
import { type ById, indexBy } from '@/utils/records';
import { type GamePoints, keepBestTwo, sumPoints } from './champion_points';

/* A score record of these competitions is a "match" between two teams, or one "game" of a match. */

type ScoreItems<Item> = ById<Item> | readonly Item[];

/** Match → game → a player's points. */
export type MatchGamesMap = ById<ById<GamePoints>>;

export const isGameOfMatch = ({ metadata }: Score) => metadata?.type === 'game';

export const sportIsBestOf3 = (sport: string | undefined, seasonType?: string) =>
  seasonType === 'post' || sport === 'lck' || sport === 'vcs';

/** A match's games, in the order of play. */
export const listGamesOfMatch = <Item extends Score>(items: ScoreItems<Item>, matchId: string) =>
  Object.values<Item>(items)
    .filter((item) => isGameOfMatch(item) && item.metadata.match_id === matchId)
    .sort(byStartTime);

/** Copies of them, for whoever writes into them. */
export const gamesForMatchId = <Item extends Score>(items: ScoreItems<Item>, matchId: string) =>
  listGamesOfMatch(items, matchId).map((game) => structuredClone(game));

/** Match → its games in the order of play, each with what only the match's record tells. */
export function mergeBestOf3GamesAndMatches<Item extends Score>(scoreItems: ScoreItems<Item>) {
  const items = Object.values<Item>(scoreItems);
  const matches = indexBy(
    items.filter((item) => !isGameOfMatch(item)),
    ({ game_id }) => game_id,
  );
  const merged: Record<string, Item[]> = {};
  for (const game of items.filter(isGameOfMatch).sort(byStartTime)) {
    const matchId = game.metadata.match_id;
    const record = {} as Item;
    mergeInto(record, structuredClone(matches[matchId] ?? {}), game);
    merged[matchId] = [...(merged[matchId] ?? []), record];
  }
  return merged;
}

const mapValues = <From, To>(map: ById<From>, change: (value: From) => To): ById<To> =>
  Object.fromEntries(Object.entries(map).map(([key, value]) => [key, change(value)]));

function totalsOf(matches: readonly GamePoints[]) {
  const { basePoints, adjustedPoints } = sumPoints(matches);
  return { twoHighestBasePoints: basePoints, twoHighestAdjustedPoints: adjustedPoints };
}

/** A player's points in a league that counts only the two best games of each match. */
export function getPointsForBestTwoGames(matches: MatchGamesMap = {}) {
  const keepGameHash = mapValues(matches, keepBestTwo);
  const matchBestTwoScores = mapValues(keepGameHash, (games) => sumPoints(Object.values(games)));
  return { ...totalsOf(Object.values(matchBestTwoScores)), keepGameHash, matchBestTwoScores };
}

/** The same for all starters of a roster, whose ids are the first level of both maps. */
export function getPointsForTotalScoreBestTwoGames(starters: ById<MatchGamesMap> = {}) {
  const best = mapValues(starters, getPointsForBestTwoGames);
  const matchBestTwoScores = mapValues(best, (points) => points.matchBestTwoScores);
  return {
    ...totalsOf(Object.values(matchBestTwoScores).flatMap(Object.values<GamePoints>)),
    keepGameHash: mapValues(best, (points) => points.keepGameHash),
    matchBestTwoScores,
  };
}
