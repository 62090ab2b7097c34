import type { RootState } from '@/core/store';
import { getHeroNameFromId } from '@/state/hero';
import { createSelectorCustomCache } from '@/utils/selectors';
import { averageStats } from './played_games';
import { getAllGamesWithPoints, type PlayerSeason } from './season_averages';

export interface ChampionAverages {
  heroId: string;
  heroName?: string;
  /** By the game, except `gp`, which counts them; `win` is the share that was won. */
  stats: Record<string, number>;
}

/** The champion of each game that a player has finished, as far as the games' records are held. */
function getChampionsPlayed(state: RootState, wanted: PlayerSeason) {
  return getAllGamesWithPoints(state, wanted).map(({ game_id: gameId }) => {
    const game = state.score.scoresMap[gameId ?? ''];
    const heroId = game?.metadata?.hero_map?.[wanted.playerId]?.hero_id;
    // One that is being played is not lost yet.
    return heroId && game.status !== 'in_game'
      ? { heroId, heroName: getHeroNameFromId(state, wanted.sport, heroId) }
      : undefined;
  });
}

/** Champion → how a League of Legends player has done with it in a season. */
export const getAverageStatsByHero = createSelectorCustomCache(4)(
  [getAllGamesWithPoints, getChampionsPlayed],
  (games, champions) => {
    const averages: Record<string, ChampionAverages> = {};
    for (const champion of champions) {
      if (!champion || averages[champion.heroId]) continue;
      const played = games.filter((_game, index) => champions[index]?.heroId === champion.heroId);
      const stats = {
        kill: 0,
        death: 0,
        assist: 0,
        win: 0,
        ...averageStats(played.map((game) => game.stats)),
      };
      averages[champion.heroId] = { ...champion, stats: { ...stats, gp: played.length } };
    }
    return averages;
  },
);
