import { weakMapMemoize } from 'reselect';
import type { PlayerStatLine } from '@/core/services';
import type { RootState } from '@/core/store';
import type { HeroMap } from '@/rules/lol';
import { getHeroNameFromId } from '@/state/hero';
import { sameList } from '@/utils/selectors';
import { findGamesOfSeason } from '../held_games';
import type { Game } from '../types';

/** A player's line of a game, or as much of it as names the two. */
type PlayerInGame = Pick<PlayerStatLine, 'game_id' | 'player_id'>;

const getGame = ({ score }: RootState, gameId: PlayerInGame['game_id']): Game | undefined =>
  score.scoresMap[gameId ?? ''];

const withName = weakMapMemoize((played: HeroMap[string], name?: string) => ({ ...played, name }));

/** The champion (`hero_id`, `name`) that a player played in a game, his `role` and his `team`. */
export function getHeroAndPositionPlayedInGame(state: RootState, line: PlayerInGame) {
  const game = getGame(state, line.game_id);
  const played = game?.metadata?.hero_map?.[line.player_id];
  return played && withName(played, getHeroNameFromId(state, game.sport, played.hero_id));
}

/** The same of whoever played his role for the other team. */
export function getOpponentHeroAndPositionPlayedInGame(state: RootState, line: PlayerInGame) {
  const heroMap = getGame(state, line.game_id)?.metadata?.hero_map ?? {};
  const own = heroMap[line.player_id];
  const opponentId = Object.keys(heroMap).find(
    (id) => own && heroMap[id].role === own.role && heroMap[id].team !== own.team,
  );
  return getHeroAndPositionPlayedInGame(state, { ...line, player_id: opponentId ?? '' });
}

export const getGameWinner = (state: RootState, line: Pick<PlayerInGame, 'game_id'>) =>
  getGame(state, line.game_id)?.metadata?.winner_team;

/** Player → champion → in how many games, the most played first. */
function countChampions(games: readonly Game[]) {
  const counts: Record<string, Record<string, number>> = {};
  for (const { metadata } of games) {
    for (const [playerId, { hero_id: heroId }] of Object.entries(metadata?.hero_map ?? {})) {
      counts[playerId] ??= {};
      counts[playerId][heroId] = (counts[playerId][heroId] ?? 0) + 1;
    }
  }
  for (const [playerId, played] of Object.entries(counts)) {
    counts[playerId] = Object.fromEntries(Object.entries(played).sort(([, a], [, b]) => b - a));
  }
  return counts;
}

const mapChampions = weakMapMemoize((games: readonly Game[], week?: number) => ({
  seasonPlayerChampionMap: countChampions(games),
  weeklyPlayerChampionMap: countChampions(games.filter((game) => game.week === week)),
}));

const listSeason = weakMapMemoize((score: RootState['score'], sport: string, season: string) =>
  sameList(findGamesOfSeason(score, sport, season)),
);

/** The champions that each player has used, in the present season and week unless others are named. */
export function getChampionsPlayerMapFromScore(
  { score, sportInfo }: RootState,
  { sport, season, week }: { sport: string; season?: string; week?: number },
) {
  const calendar = sportInfo[sport];
  return mapChampions(listSeason(score, sport, season ?? calendar?.season), week ?? calendar?.week);
}
