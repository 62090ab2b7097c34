/*
 * Turns many separate wishes for a week of games into one request for each season. A call leaves
 * its wish with a gatherer shared by the whole module; when the window of half a second closes,
 * the wishes are grouped by sport, season and season type, the groups are fetched side by side,
 * and a single action reports them together. Only after that dispatch is each caller's promise
 * settled, with the outcome of its own group.
 */
import { ApiClient, ApiClientError, getBaseApiUrl } from '@/core/api';
import type { GetState, Operation } from '@/core/store';
import { Duration } from '@/utils/duration';
import { gatherFor } from '@/utils/time_windows';
import type { Game, GameWeek } from '../types';

/** What became of one week of a shared request. */
interface WeekOutcome {
  /**
   * Left out when the week's group was answered. The promise resolves in either case, so callers
   * must look here for a failure.
   */
  errors?: string[];
}

interface Wish {
  week: GameWeek;
  settle: (outcome: WeekOutcome) => void;
}

const gatherWishes = gatherFor<Wish>(Duration.milliseconds(500), { isFixed: true });

/** Asks for a week's games. Many views ask for the same weeks at once: they share a request. */
export function batchGetScoresByWeek(
  sport: string,
  seasonType: string,
  season: string,
  week: number,
): Operation<Promise<WeekOutcome>> {
  return (dispatch, getState) =>
    new Promise((settle) => {
      const wish = { week: { sport, seasonType, season, week }, settle };
      gatherWishes(wish, async (wishes) => {
        const seasons = groupBySeason(wishes.map((one) => one.week));
        // fetchWeeks returns a failed request as errors, so one failed season does not reject the
        // others. The answers keep the order of seasons, on which the lookups by index below
        // depend.
        const answers = await Promise.all(seasons.map((weeks) => fetchWeeks(weeks, getState)));
        const scores = answers.flatMap((answer) => answer.scores ?? []);
        const errors = answers.flatMap((answer) => answer.errors ?? []);
        // Weeks of a failed group are left out, so that the reducer does not mark them as held.
        const weeks = seasons.flatMap(({ weeks: numbers, ...place }, index) =>
          answers[index].errors ? [] : numbers.map((number) => ({ ...place, week: number })),
        );
        // If one season brings games and another fails, the completed action goes out and the
        // errors reach only the callers concerned.
        dispatch(
          scores.length === 0 && errors.length > 0
            ? { type: 'score/BATCH_GET_SCORES_BY_WEEK_ERRORS', errors }
            : { type: 'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED', scores, weeks },
        );
        for (const one of wishes) {
          const index = seasons.findIndex((place) => isSameSeason(place, one.week));
          one.settle(answers[index].errors ? { errors: answers[index].errors } : {});
        }
      });
    });
}

interface SeasonWeeks extends Omit<GameWeek, 'week'> {
  weeks: number[];
}

const isSameSeason = (one: Omit<GameWeek, 'week'>, other: Omit<GameWeek, 'week'>) =>
  one.sport === other.sport && one.season === other.season && one.seasonType === other.seasonType;

/**
 * Weeks 3, 1, 2, 3 of one season become a single group with the weeks 3, 1, 2; fetchWeeks then
 * sorts that array in place.
 */
function groupBySeason(weeks: readonly GameWeek[]): SeasonWeeks[] {
  const groups: SeasonWeeks[] = [];
  for (const { week, ...season } of weeks) {
    const group = groups.find((one) => isSameSeason(one, season));
    if (!group) groups.push({ ...season, weeks: [week] });
    else if (!group.weeks.includes(week)) group.weeks.push(week);
  }
  return groups;
}

async function fetchWeeks(
  { sport, season, seasonType, weeks }: SeasonWeeks,
  getState: GetState,
): Promise<{ scores?: Game[]; errors?: string[] }> {
  const calendar = getState().sportInfo[sport];
  // One current week puts its whole group on the short stale time: weeks 8 and 9 asked together in
  // week 9 are stale after 15 seconds, not 30 minutes.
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
  try {
    const { data } = await ApiClient.get<Game[]>(
      `${getBaseApiUrl()}/scores`,
      { params },
      isCurrent
        ? { staleTime: Duration.seconds(15), cacheTime: Duration.minutes(5) }
        : { staleTime: Duration.minutes(30), cacheTime: Duration.minutes(35) },
    );
    // Whoever waits for the week must hear of it.
    if (data && !Array.isArray(data)) throw new Error('The answer holds no list of games.');
    return { scores: data ?? [] };
  } catch (failure) {
    return { errors: [describeFailure(failure)] };
  }
}

function describeFailure(reason: unknown): string {
  if (reason instanceof ApiClientError) return reason.error.message;
  // An error with an empty message gets the fixed text too, so a failure is never described by
  // nothing.
  return (reason instanceof Error && reason.message) || 'Unknown error';
}
