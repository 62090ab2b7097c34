import { ApiClient, ApiClientError, getBaseApiUrl } from '@/core/api';
import type { GetState, Operation } from '@/core/store';
import { Duration } from '@/utils/duration';
import { gatherFor } from '@/utils/time_windows';
import type { Game, GameWeek } from '../types';

const gatherWeeks = gatherFor<GameWeek>(Duration.milliseconds(500), { isFixed: true });

/** Asks for a week's games. Many views ask for the same weeks at once: they share a request. */
export function batchGetScoresByWeek(
  sport: string,
  seasonType: string,
  season: string,
  week: number,
): Operation<void> {
  return (dispatch, getState) =>
    gatherWeeks({ sport, seasonType, season, week }, async (requests) => {
      const answers = await Promise.allSettled(
        groupBySeason(requests).map((weeks) => fetchWeeks(weeks, getState)),
      );
      const scores = answers.flatMap((answer) =>
        answer.status === 'fulfilled' ? (answer.value.data ?? []) : [],
      );
      const errors = answers.flatMap((answer) =>
        answer.status === 'rejected' ? describeFailure(answer.reason) : [],
      );
      dispatch(
        scores.length === 0 && errors.length > 0
          ? { type: 'score/BATCH_GET_SCORES_BY_WEEK_ERRORS', errors }
          : { type: 'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED', scores },
      );
    });
}

interface SeasonWeeks extends Omit<GameWeek, 'week'> {
  weeks: number[];
}

function groupBySeason(requests: readonly GameWeek[]): SeasonWeeks[] {
  const groups = new Map<string, SeasonWeeks>();
  for (const { week, ...season } of requests) {
    const key = [season.sport, season.season, season.seasonType].join('::');
    const group = groups.get(key) ?? { ...season, weeks: [] };
    if (!group.weeks.includes(week)) group.weeks.push(week);
    groups.set(key, group);
  }
  return [...groups.values()];
}

function fetchWeeks({ sport, season, seasonType, weeks }: SeasonWeeks, getState: GetState) {
  const calendar = getState().sportInfo[sport];
  const isCurrent =
    calendar?.season === season &&
    calendar.season_type === seasonType &&
    weeks.includes(calendar.week);
  const params = {
    sport,
    season_type: seasonType,
    season,
    weeks: weeks.sort((first, second) => first - second),
  };
  return ApiClient.get<Game[]>(
    `${getBaseApiUrl()}/scores`,
    { params },
    isCurrent
      ? { staleTime: Duration.seconds(15), cacheTime: Duration.minutes(5) }
      : { staleTime: Duration.minutes(30), cacheTime: Duration.minutes(35) },
  );
}

function describeFailure(reason: unknown): string {
  if (reason instanceof ApiClientError) return reason.error.message;
  return (reason instanceof Error && reason.message) || 'Unknown error';
}
