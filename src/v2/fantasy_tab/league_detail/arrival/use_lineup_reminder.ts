/*
 * Raises a slide-down notice when the user's lineup has empty starting slots that a coming game
 * could still fill. The hook waits until findOwnWeek has the leg and the games, takes one look,
 * and leaves the decision to the remind operation, which reads the store afresh. The mark in
 * nativePopup keeps the notice from coming back in the same week.
 */
import { useEffect, useState } from 'react';
import { type Operation, type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { getGameStart, hasStarted, isCalledOff } from '@/rules/games';
import { checkIsBeforeSeason, EMPTY_SLOT } from '@/rules/league';
import { getMyRosterId } from '@/state/league';
import { setHasSeenLineupReminder } from '@/state/native_popup';
import { triggerSlideDownNotification } from '@/state/native_ui';
import { getScoresForRound } from '@/state/score';
import { getServerTime } from '@/utils/server_time';
import { getShownLeg } from '../../rosters/roster_sections';

/** The user's lineup and the games of the league's week, once both are known. */
function findOwnWeek(state: RootState, leagueId: string) {
  const league = state.league.leaguesMap[leagueId];
  const rosterId = getMyRosterId(state, leagueId);
  const week = league?.settings.leg;
  // A missing league ends here too, since its week is then undefined; the lines below can rely on
  // the record.
  if (!week || !rosterId || league.settings.best_ball) return undefined;
  if (checkIsBeforeSeason(league) || league.status === 'complete') return undefined;
  const leg = getShownLeg(state, { leagueId, rosterId, week });
  const games = getScoresForRound(state, { sport: league.sport, season: league.season, week });
  return leg?.matchup_id && games.length > 0 ? { week, leg, games } : undefined;
}

const remind =
  (leagueId: string): Operation<void> =>
  (dispatch, getState) => {
    const found = findOwnWeek(getState(), leagueId);
    if (!found) return;
    const { week, leg, games } = found;
    // League 12 in week 5 gives 12_5, so an empty slot in week 6 is told of again.
    const key = `${leagueId}_${week}`;
    const emptySlots = leg.starters?.filter((id) => id === EMPTY_SLOT).length;
    // One game that is still to start is enough. The start is compared with the server's time, so
    // a wrong clock on the device doesn't matter.
    const canBeFilled = games.some(
      (game) => !isCalledOff(game) && !hasStarted(game) && getGameStart(game) > getServerTime(),
    );
    if (!emptySlots || !canBeFilled || getState().nativePopup.hasSeenLineupReminder[key]) return;
    const payload = { leagueId, week, emptySlots };
    // The week is marked when the notice appears, not when it is requested.
    const onShow = () => dispatch(setHasSeenLineupReminder(key));
    dispatch(
      triggerSlideDownNotification({ notificationType: 'lineup_reminder', payload, onShow }),
    );
  };

/**
 * Points out empty starting slots, once a week. It looks only as the league opens: a slot that is
 * emptied later belongs to a lineup that the user is working on.
 */
export function useLineupReminder(leagueId: string, isAllowed: boolean) {
  const dispatch = useAppDispatch();
  const [hasLooked, setHasLooked] = useState(false);
  // findOwnWeek builds a new object at each call; reduced to a boolean, it redraws the component
  // only when the answer changes.
  const isDue = useAppSelector(
    (state) => isAllowed && !hasLooked && !!findOwnWeek(state, leagueId),
  );
  useEffect(() => {
    if (!isDue) return;
    // This is set even if remind finds nothing to say, which is what keeps a slot emptied later
    // from raising the notice.
    setHasLooked(true);
    dispatch(remind(leagueId));
  }, [dispatch, isDue, leagueId]);
}
