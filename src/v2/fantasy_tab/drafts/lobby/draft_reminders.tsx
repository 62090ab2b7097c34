import { useEffect, useRef } from 'react';
import {
  type Operation,
  useAppDispatch,
  useAppSelector,
  useAppSelectorShallowEqual,
} from '@/core/store';
import { getCurrentMainRouteData } from '@/navigation';
import { type Draft, waitsForCommish } from '@/rules/draft';
import { getDraftsByLeagueId, getUserDraftSettings, selectDraft } from '@/state/draft';
import { getLeagueDraft, getSortedActiveLeagues, selectLeague } from '@/state/league';
import { triggerSlideDownNotification } from '@/state/native_ui';
import { getsPushes } from '@/state/notification';
import { getUserPreferencesItem } from '@/state/preference';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { withinMoment } from '@/utils/within_time';

/** Time enough to sit down and to look over the queue. */
const AHEAD = Duration.minutes(10);
/** Whoever comes later is not called any more. */
const LATEST_CALL = Duration.hours(1);
/** All wait for the commissioner, who may have been away for a day. */
const LATEST_CALL_TO_START = Duration.days(3);
/** A push tells an open app of what happens now. Whoever comes later may not have seen it. */
const PUSHED_FOR = Duration.minutes(1);
/** The app is started anew before then, and longer timers don't work. */
const LONGEST_WAIT = Duration.days(20);

/** What there is to tell of a draft now. The app may have been asleep when its time came. */
function getStage(
  draft: Draft,
  startTime: number,
  now: number,
  isCommish: boolean,
): 'soon' | 'due' | 'begun' | undefined {
  if (draft.status === 'pre_draft' && startTime > now) return 'soon';
  const waits = waitsForCommish(draft);
  const latest = waits && isCommish ? LATEST_CALL_TO_START : LATEST_CALL;
  if (now - startTime > latest) return undefined;
  if (draft.status === 'drafting') return 'begun';
  return waits ? 'due' : undefined;
}

/** The user may have turned off the pushes of this draft, or all of them. */
const isToldByPush =
  (draftId: string): Operation<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (getUserPreferencesItem(getState(), 'allow_pn')?.value === 'off') return false;
    if (!(await dispatch(getsPushes()))) return false;
    await withinMoment(dispatch(getUserDraftSettings(draftId)));
    return !!selectDraft(getState(), draftId)?.user_settings?.allow_pn;
  };

const remind =
  (leagueId: string, wasSeenComing: boolean): Operation<Promise<void>> =>
  async (dispatch, getState) => {
    const league = selectLeague(getState(), leagueId);
    const draft = getLeagueDraft(getState(), leagueId);
    if (!league || !draft?.start_time) return;
    const { draft_id: draftId, start_time: startTime } = draft;
    const isCommish = draft.creators?.includes(getState().auth.user?.user_id ?? '') ?? false;
    const stage = getStage(draft, startTime, getServerTime(), isCommish);
    if (!stage) return;
    const isNow = stage !== 'soon' && getServerTime() - startTime < PUSHED_FOR;
    if (isNow && wasSeenComing && (await dispatch(isToldByPush(draftId)))) return;
    const { routeName, params } = getCurrentMainRouteData();
    if (routeName === 'DraftboardScreen' && params.draftId === draftId) return;
    const about = { draftId, startTime, sport: league.sport, leagueName: league.name };
    const payload = { ...about, stage, isCommish };
    dispatch(triggerSlideDownNotification({ notificationType: 'draft_reminder', payload }));
  };

function DraftReminder({ leagueId }: { leagueId: string }) {
  const dispatch = useAppDispatch();
  const startTime = useAppSelector((state) => getLeagueDraft(state, leagueId)?.start_time);
  const isAhead = useAppSelector(
    (state) => getLeagueDraft(state, leagueId)?.status === 'pre_draft',
  );
  useLoadWhenMissing(`drafts of league ${leagueId}`, (load) => load(getDraftsByLeagueId(leagueId)));
  const wasAhead = useRef(false);
  // Its beginning is told, too, but no end of a pause.
  useEffect(() => {
    const wait = (startTime ?? 0) - getServerTime();
    const wasSeenComing = wasAhead.current || wait > 0;
    wasAhead.current = isAhead;
    if (!startTime || wait > LONGEST_WAIT) return;
    const call = () => dispatch(remind(leagueId, wasSeenComing));
    const timers = [setTimeout(call, Math.max(0, wait - AHEAD))];
    if (wait > 0) timers.push(setTimeout(call, wait));
    return () => timers.forEach(clearTimeout);
  }, [dispatch, leagueId, startTime, isAhead]);
  return null;
}

/** Draws nothing. Calls the user in the minutes before a league drafts, when it should, and when it does. */
export function DraftReminders() {
  const leagueIds = useAppSelectorShallowEqual((state) =>
    getSortedActiveLeagues(state)
      .filter(({ draft_id, status }) => draft_id && ['pre_draft', 'drafting'].includes(status))
      .map(({ league_id }) => league_id),
  );
  return leagueIds.map((leagueId) => <DraftReminder key={leagueId} leagueId={leagueId} />);
}
