import type { Operation } from '@/core/store';
import { getDefaultPicksAndBans, getHeroes } from '@/state/hero';
import type { League } from '@/state/league';
import { getDepthCharts } from '@/state/player';

/**
 * What a League of Legends week needs beside its legs, games and lines: the champions, those that
 * count for whoever has chosen none, and who stands in for whom in the clubs of its players.
 */
export const loadChampions =
  (
    { league_id: leagueId, sport, season }: League,
    week: number,
    legs: Promise<unknown>,
  ): Operation<Promise<{ errors?: readonly string[] }>> =>
  async (dispatch, getState) => {
    const champions = [
      dispatch(getHeroes(sport)),
      dispatch(getDefaultPicksAndBans(sport, 'regular', season, week)),
    ];
    await legs;
    const players = Object.values(
      getState().league.matchupsInLeagueMap[leagueId]?.[week] ?? {},
    ).flatMap((leg) => Object.values(leg.player_map ?? {}));
    const teams = new Set(players.flatMap(({ team }) => team ?? []));
    const charts = dispatch(getDepthCharts(sport, [...teams]));
    const answers = await Promise.all([...champions, charts]);
    return { errors: answers.find(({ errors }) => errors)?.errors };
  };
