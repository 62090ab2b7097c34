import { useEffect, useRef } from 'react';
import { createSelector } from 'reselect';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { syncMyLeaguesCache } from '@/state/bootstrap';
import { sportInfo } from '@/state/sport_info';
import { Duration } from '@/utils/duration';

/** The leagues of a sport hear of a new week one after another. */
const ALL_HAVE_HEARD = Duration.seconds(2);

const PLAYING = ['in_season', 'post_season'];

/** "<sport> <week>" for each sport whose calendar, or whose leagues, are still in an earlier week. */
const listLaggards = createSelector(
  [({ league }: RootState) => league.leaguesMap, ({ sportInfo }: RootState) => sportInfo],
  (leagues, calendars) => {
    const calendarsBehind = new Set<string>();
    const leaguesBehind = new Set<string>();
    for (const { sport, season, status, settings } of Object.values(leagues)) {
      const calendar = calendars[sport];
      if (!calendar || calendar.season !== season || !settings) continue;
      // A league that is over stays in its last week.
      const week = Math.max(settings.leg ?? 0, (settings.last_scored_leg ?? 0) + 1);
      if (week > Math.max(calendar.leg, 1)) calendarsBehind.add(`${sport} ${week}`);
      if (week < calendar.leg && PLAYING.includes(status))
        leaguesBehind.add(`${sport} ${calendar.leg}`);
    }
    return {
      calendarsBehind: [...calendarsBehind].join(),
      leaguesBehind: [...leaguesBehind].join(),
    };
  },
);

/** The played sports, once every league's topic is joined: from then on a new week is heard of. */
const listHeardSports = ({ league }: RootState) =>
  league.sortedActiveLeagues.every((id) => league.topicJoins[id])
    ? [...new Set(league.sortedActiveLeagues.map((id) => league.leaguesMap[id]?.sport))].join()
    : '';

/**
 * Keeps the sports' calendars and the leagues in the same week. Only leagues tell of a new one, and
 * one that began between the start's answer and the joining of their topics is told by nobody. So
 * the leagues themselves are then loaded again, too, with their last messages and all else.
 */
export function usePresentWeeks(): void {
  const dispatch = useAppDispatch();
  const isHeard = useRef(false);
  const heardSports = useAppSelector(listHeardSports);
  const calendarsBehind = useAppSelector((state) => listLaggards(state).calendarsBehind);
  const leaguesBehind = useAppSelector((state) => listLaggards(state).leaguesBehind);

  useEffect(() => {
    for (const sport of heardSports.split(',').filter(Boolean)) dispatch(sportInfo(sport));
  }, [dispatch, heardSports]);

  useEffect(() => {
    if (!heardSports || isHeard.current) return;
    isHeard.current = true;
    dispatch(syncMyLeaguesCache());
  }, [dispatch, heardSports]);

  useEffect(() => {
    for (const turn of calendarsBehind.split(',').filter(Boolean))
      dispatch(sportInfo(turn.split(' ')[0]));
  }, [dispatch, calendarsBehind]);

  useEffect(() => {
    if (!leaguesBehind) return;
    const timer = setTimeout(() => dispatch(syncMyLeaguesCache()), ALL_HAVE_HEARD);
    return () => clearTimeout(timer);
  }, [dispatch, leaguesBehind]);
}
