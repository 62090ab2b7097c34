import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getHeroes } from '@/state/hero';
import {
  type ChampionAverages,
  getAllGamesWithPoints,
  getAverageStatsByHero,
  getDepthChart,
  getPlayerHighlights,
  getPlayerSeasonKey,
  getPlayerStats,
} from '@/state/player';
import { getAllScores } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useLolScoring } from './lol_scoring';

export interface LolPlayerOfSeason {
  sport: string;
  playerId: string;
  leagueId?: string;
  season: string;
}

interface LolPlayerProps {
  sport: string;
  playerId: string;
  team?: string;
  /** Asks only for what the store lacks. Without it, the games are loaded anew. */
  isHeldEnough?: boolean;
}

/** Loads what a League of Legends player's season is drawn from, and that of the split before. */
export function useLolPlayer({ sport, playerId, team, isHeldEnough }: LolPlayerProps) {
  const { season, previous } = useAppSelectorShallowEqual(({ sportInfo }) => ({
    season: sportInfo[sport]?.season ?? '',
    previous: sportInfo[sport]?.previous_season,
  }));
  const lacksGames = useAppSelector(
    ({ player }) => !player.playerStats[getPlayerSeasonKey(playerId, season)],
  );
  const lacksChampions = useAppSelector(({ hero }) => !hero.heroesMap[sport]);
  const lacksChart = useAppSelector(({ player }) => !player.depthCharts[sport]?.[team ?? '']);
  useLoadWhenMissing(`heroes ${sport}`, (dispatch) => dispatch(getHeroes(sport)), lacksChampions);
  useLoadWhenMissing(
    `depth chart of ${sport} ${team}`,
    (dispatch) => dispatch(getDepthChart(team ?? '', sport)),
    lacksChart && !!team,
  );
  useLoadWhenMissing(
    `highlights ${sport} ${playerId}`,
    (dispatch) => dispatch(getPlayerHighlights(sport, playerId)),
    !isHeldEnough,
  );
  return useLoadWhenMissing(
    `splits ${sport} ${playerId} ${season}`,
    (dispatch) =>
      Promise.all(
        [season, previous]
          .filter((one) => !!one)
          .flatMap((one = '') => [
            dispatch(getPlayerStats(playerId, sport, one, 'stat', 'regular')),
            dispatch(getAllScores(sport, 'regular', one)),
          ]),
      ),
    !!season && (lacksGames || !isHeldEnough),
  );
}

/** A player's games of a season in the order of play, with their points as `pts`. */
export function useLolGames({ leagueId, ...of }: LolPlayerOfSeason) {
  const scoringSettings = useLolScoring(leagueId);
  return useAppSelector((state) => getAllGamesWithPoints(state, { ...of, scoringSettings }));
}

/** The most played first; of two that were played as often, the one that came later. */
const byGames = (averages: Record<string, ChampionAverages>) =>
  Object.values(averages)
    .toReversed()
    .sort((one, other) => other.stats.gp - one.stats.gp);

/** The champions that a player has played in a season. */
export function useLolChampions({ leagueId, ...of }: LolPlayerOfSeason) {
  const scoringSettings = useLolScoring(leagueId);
  return byGames(
    useAppSelector((state) => getAverageStatsByHero(state, { ...of, scoringSettings })),
  );
}
