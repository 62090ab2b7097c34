import { useEffect } from 'react';
import {
  type Operation,
  useAppDispatch,
  useAppSelector,
  useAppSelectorShallowEqual,
} from '@/core/store';
import { getCurrentMainRouteData } from '@/navigation';
import { getDraftsByLeagueId } from '@/state/draft';
import { getLeagueDraft, getSortedActiveLeagues, selectLeague } from '@/state/league';
import { triggerSlideDownNotification } from '@/state/native_ui';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';

/** Time enough to sit down and to look over the queue. */
const AHEAD = Duration.minutes(10);
/** The app is started anew before then, and longer timers don't work. */
const LONGEST_WAIT = Duration.days(20);

const remind =
  (leagueId: string): Operation<void> =>
  (dispatch, getState) => {
    const league = selectLeague(getState(), leagueId);
    const {
      draft_id: draftId,
      status,
      start_time: startTime,
    } = getLeagueDraft(getState(), leagueId) ?? {};
    // The app may have been asleep when the time came.
    if (!league || !draftId || status !== 'pre_draft') return;
    if (!startTime || startTime < getServerTime()) return;
    const { routeName, params } = getCurrentMainRouteData();
    if (routeName === 'DraftboardScreen' && params.draftId === draftId) return;
    const payload = { draftId, startTime, sport: league.sport, leagueName: league.name };
    dispatch(triggerSlideDownNotification({ notificationType: 'draft_reminder', payload }));
  };

function DraftReminder({ leagueId }: { leagueId: string }) {
  const dispatch = useAppDispatch();
  const startTime = useAppSelector((state) => getLeagueDraft(state, leagueId)?.start_time);
  useLoadWhenMissing(`drafts of league ${leagueId}`, (load) => load(getDraftsByLeagueId(leagueId)));
  useEffect(() => {
    const wait = (startTime ?? 0) - AHEAD - getServerTime();
    if (!startTime || wait > LONGEST_WAIT) return;
    const timer = setTimeout(() => dispatch(remind(leagueId)), Math.max(0, wait));
    return () => clearTimeout(timer);
  }, [dispatch, leagueId, startTime]);
  return null;
}

/** Draws nothing. Knows when the user's leagues draft, and calls them in the minutes before. */
export function DraftReminders() {
  const leagueIds = useAppSelectorShallowEqual((state) =>
    getSortedActiveLeagues(state)
      .filter(({ draft_id, status }) => draft_id && status === 'pre_draft')
      .map(({ league_id }) => league_id),
  );
  return leagueIds.map((leagueId) => <DraftReminder key={leagueId} leagueId={leagueId} />);
}
