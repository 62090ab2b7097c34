/*
 * Fetches what `buildPool` needs in one round of parallel requests. Projections are asked for each
 * time, last season's stats only for League of Legends, and the list of teams only where there is
 * a pool key. Errors are passed on from the projections alone.
 */
import { isLeagueOfLegends } from '@/constants/sports';
import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { getPreviousLolSeasons } from '@/rules/lol/seasons';
import { getDailyDraftPlayerPoolTeams, getSeasonStats, getWeeklyStats } from '@/state/draft';
import { getPlayerNewsUpdated, NEWS_HOURS, type PlayerStatLine } from '@/state/player';
import type { PoolLines } from './build_pool';

export interface PoolQuestion {
  draftId: string;
  leagueId?: string;
  sport: string;
  seasonType: string;
  season: string;
  orderBy: string;
  positions: readonly string[];
  /** Of a daily draft, like "nfl_regular_2026_9". */
  period?: string;
  playerPoolKey?: string;
}

function getProjections({
  period,
  ...asked
}: PoolQuestion): Operation<Promise<{ stats?: readonly PlayerStatLine[] } & Partial<Failure>>> {
  const { sport, seasonType, season, orderBy, positions, leagueId, draftId } = asked;
  if (!period) {
    return getSeasonStats('proj', sport, seasonType, season, orderBy, positions, leagueId, draftId);
  }
  // "nfl_regular_2026_9" gives nfl, regular, 2026 and week 9. These parts replace the question's
  // own sport, type and season, and neither league nor draft is passed along.
  const [ofSport, ofType, ofSeason, week] = period.split('_');
  return getWeeklyStats({
    category: 'projections',
    sport: ofSport,
    seasonType: ofType,
    season: ofSeason,
    week: Number(week),
    orderBy,
    positions,
  });
}

/** Only without the projections there is no pool. */
export const loadPool =
  (question: PoolQuestion): Operation<Promise<PoolLines & Partial<Failure>>> =>
  async (dispatch) => {
    const { sport, seasonType, season, orderBy, positions, playerPoolKey } = question;
    const lastSeason = isLeagueOfLegends(sport) ? getPreviousLolSeasons(season, 2)[1] : undefined;
    // Started but not awaited, so the pool does not wait for the news.
    dispatch(getPlayerNewsUpdated(sport, NEWS_HOURS));
    const [{ stats, errors }, last, offered] = await Promise.all([
      dispatch(getProjections(question)),
      lastSeason
        ? dispatch(getSeasonStats('stat', sport, seasonType, lastSeason, orderBy, positions))
        : undefined,
      playerPoolKey ? dispatch(getDailyDraftPlayerPoolTeams({ playerPoolKey })) : undefined,
    ]);
    // What was not requested is undefined here. `buildPool` takes that as no past numbers, and as
    // every team being offered.
    return { lines: stats, errors, lastSeason: last?.stats, teams: offered?.playerPool };
  };
