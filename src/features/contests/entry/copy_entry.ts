/*
 * Carries an entry from a press on COPY to the slip. The location is settled first, then the right
 * to copy is checked against the current state, the lines are loaded, and one plan made from them
 * supplies the slip, the warning and the analytics. What covers the picks is closed only through
 * the callback given to the slip. A request that fails with an API error ends in a message to the
 * user, not in a rejected promise.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { ApiClient, ApiClientError } from '@/core/api';
import {
  closeGlobalFullModal,
  closeGlobalModal,
  messageStream,
  showReasonIfFailed,
  showToast,
} from '@/core/message_bus';
import type { Operation } from '@/core/store';
import { listLiveGames, readLinesForSport } from '@/features/picks/lines/line_queries';
import { PicksService } from '@/features/picks/lines/picks_service';
import { putOnSlip } from '@/features/picks/slip/put_on_slip';
import { navigateMainNested } from '@/navigation';
import { getLegSport, type Parlay } from '@/rules/picks';
import { getCopyStatusForParlay, getIsLocationBlocked } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';
import { findCopyWarning, type PresentLines, planCopy, toSlipLines } from './plan_copy';

const { getActivePromoLinesQuery, getInGameLineGroupsForGameQuery } = PicksService.QueryGenerators;

/**
 * Each sport once, in the order of the legs, so lines aren't requested twice: legs in nba, nba and
 * nfl give nba and nfl. A leg without a sport is passed over, and an entry without legs gives an
 * empty list.
 */
export const listSports = ({ legs }: Parlay): string[] => [
  ...new Set((legs ?? []).flatMap((leg) => getLegSport(leg) ?? [])),
];

/** From the server, since nobody may have followed the lines meanwhile. */
const loadPresentLines =
  (parlay: Parlay): Operation<Promise<PresentLines>> =>
  async (_, getState) => {
    const sports = listSports(parlay);
    // The three kinds of lines don't depend on each other, so they load side by side. If one
    // request fails the whole load fails, and no plan is made from half the lines.
    const [lines, promoted, live] = await Promise.all([
      Promise.all(sports.map((sport) => readLinesForSport(sport, getState()))),
      ApiClient.query(getActivePromoLinesQuery()),
      Promise.all(
        listLiveGames(parlay).map((game) => ApiClient.query(getInGameLineGroupsForGameQuery(game))),
      ),
    ]);
    // Pairs sports with answers by position, which holds because Promise.all keeps the order of
    // its input. The maps of the live games are merged into one; without live games that is an
    // empty object.
    return {
      bySport: Object.fromEntries(
        sports.map((sport, index) => [sport, lines[index].data.lineGroupsMap]),
      ),
      promoted: promoted.data.lines ?? [],
      live: Object.assign({}, ...live.map(({ data }) => data)),
    };
  };

/** Whatever lies over the picks' tab makes way for the slip. */
function uncoverPicks(): void {
  closeGlobalModal();
  closeGlobalFullModal();
  messageStream.onNext({ type: 'league_chat_modal', action: 'close', data: { isPicks: true } });
}

const copyHere =
  (parlay: Parlay, source: string): Operation<Promise<undefined>> =>
  async (dispatch, getState) => {
    // Checked here although the buttons are hidden for such entries: the state may have changed
    // since they were drawn, or while the location was being checked.
    if (!getCopyStatusForParlay(getState(), parlay).canCopyParlay) {
      showToast({ icon: 'error', text: 'Cannot copy this contest' });
      return;
    }
    // Counts the attempt, before any line is loaded, so it also includes copies that fail or are
    // declined.
    AnalyticsTracker.trackDfsCopyContest();
    try {
      // Made once and used for everything below, so that the slip, the warning and the tracked
      // picks speak of the same lines.
      const picks = planCopy(parlay, await dispatch(loadPresentLines(parlay)));
      const onAgreed = () => {
        uncoverPicks();
        AnalyticsTracker.trackDfsStartContest();
        for (const { group } of picks) {
          // planCopy sets group and option together or not at all, so a pick without a group isn't
          // put on the slip and mustn't be reported as added.
          if (!group) continue;
          AnalyticsTracker.trackDfsModifyPlayer('add', group.game_status, group.sport, source);
        }
      };
      // A warning doesn't stop the copy: the picks that remain go to the slip together with the
      // reason why others are missing.
      await putOnSlip(toSlipLines(picks), {
        warning: findCopyWarning(picks, getCachedUserLocation(getState())),
        copyParlayId: parlay.parlay_id,
        question: {
          title: 'Copy parlay',
          message:
            'You already have lines in your slip. Do you want to clear your slip and copy this parlay?',
          confirm: 'Copy',
        },
        onAgreed,
      });
    } catch (failure) {
      // Only failed requests are explained to the user. Anything else is thrown on, so that a
      // mistake in the code isn't hidden behind a message.
      if (!(failure instanceof ApiClientError)) throw failure;
      showReasonIfFailed(failure.error);
    }
  };

/**
 * Puts an entry's picks on the slip, at the lines of now, and shows it. Whoever isn't where picks
 * may be played is asked for his place first.
 */
export const copyEntry =
  (parlay: Parlay, source: string): Operation<Promise<undefined>> =>
  async (dispatch, getState) => {
    // Kept as a function because it may run now or only after the location check. Either way
    // copyHere reads the state when it runs, not when the button was pressed.
    const copy = () => dispatch(copyHere(parlay, source));
    if (!getIsLocationBlocked(getState())) return copy();
    // Nothing waits for that screen: the promise resolves once it is opened, so the caller's
    // loading state can end before anything is copied.
    navigateMainNested('PicksLocationAvailabilityModal', 'LocationAvailabilityCheckScreen', {
      successCallback: copy,
    });
  };
