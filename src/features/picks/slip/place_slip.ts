import { AnalyticsTracker, logEvent } from '@/core/analytics';
import { ApiClient, type Failure, type Location, toReasons } from '@/core/api';
import { logException } from '@/core/crash';
import { messageStream } from '@/core/message_bus';
import { leadToSettings } from '@/core/prompts';
import type { Operation } from '@/core/store';
import { preparePayment } from '@/features/wallet/road/prepare_payment';
import { type ContestLocation, getContestEventData, type Parlay } from '@/rules/picks';
import { getEligiblePromosForUser, type NewParlay, placeParlay } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';
import { myCurrencies } from '@/state/wallet';
import { PicksService } from '../lines/picks_service';
import { type Attempt, entrySlip, type Slip, withoutLines } from './entry_slip';
import { priceSlip, type SlipLine } from './use_slip_lines';

/** What stood on the slip when the button was pressed. */
export interface SeenEntry {
  lines: readonly SlipLine[];
  amount: number;
  promoLineIds?: Readonly<Record<string, boolean>>;
  /** Nothing has to be done before it can be placed. */
  isReady: boolean;
}

const { getActivePromoLinesKey, getLinesForSportKey, getMyPromoLinesMapKey } =
  PicksService.Cache.Keys;

const askAnew = (queryKey: readonly unknown[]) =>
  ApiClient.Client.invalidateQueries({ queryKey, exact: true });

const OUTDATED = ['parlay_line_expired', 'parlay_line_suspended', 'parlay_price_changed'];

function reloadPromotedLines(): void {
  askAnew(getMyPromoLinesMapKey());
  askAnew(getActivePromoLinesKey());
}

/** The platform knows the lines otherwise: with them, the slip shows what has changed. */
function reloadLines(lines: readonly SlipLine[]): void {
  messageStream.onNext({ type: 'solo_over_under', action: 'fetch_in_game_line_groups' });
  for (const sport of new Set(lines.map(({ held }) => held.sport))) {
    askAnew(getLinesForSportKey(sport));
  }
  reloadPromotedLines();
}

function tellAnalytics(
  parlay: Parlay,
  slip: Slip,
  place: ContestLocation,
  promoLineIds: SeenEntry['promoLineIds'],
): void {
  const { copyParlayId, promoId } = slip;
  const contest = getContestEventData(parlay, !!copyParlayId, promoLineIds, promoId, place);
  AnalyticsTracker.trackDfsEnterContest(contest);
  for (const sport of contest.sports) logEvent(`dfs_enter_contest_${sport}`, contest);
}

/** How long a sheet takes to close: it shouldn't be seen to lose its lines. */
const CLOSING_TIME = 300;

function empty(slipId: string, keys: readonly string[], contestAnalytics: ContestLocation): void {
  const { resetStateContext, setSlipState } = entrySlip.read();
  const isPresent = () => entrySlip.attempt.slipId === slipId;
  if (!isPresent()) return;
  entrySlip.changeAttempt(slipId, { phase: 'placed' });
  setSlipState({ contestAnalytics });
  setTimeout(() => {
    if (!isPresent()) return;
    // What was picked while the answer was on its way is for the next entry.
    const others = withoutLines(entrySlip.read(), keys);
    resetStateContext();
    setSlipState({ ...others, contestAnalytics });
  }, CLOSING_TIME);
}

/** The user's permission, his place and his limits; nothing when one of them stops the entry. */
const clearTheWay =
  (
    amount: number,
    change: (changes: Partial<Attempt>) => void,
  ): Operation<Promise<Location | undefined>> =>
  async (dispatch, getState) => {
    const { isWithoutPermission } = entrySlip.attempt;
    change({ phase: 'placing', error: undefined, isWithoutPermission: false });
    const { location, error, gate } = await dispatch(preparePayment('entry', amount));
    if (location) return location;
    const text = error ?? (gate && 'Unable to determine your location');
    change({ phase: 'idle', error: text, isWithoutPermission: gate === 'permission' });
    const isBlocked = getState().location.hasPermission === 'no';
    // The system no longer asks, however often "Allow location" is pressed.
    if (isWithoutPermission && isBlocked) await leadToSettings();
    return undefined;
  };

type Place = Required<Pick<Location, 'country' | 'region'>>;

/** From here on the entry is paid: nothing that goes wrong may look like a failure of it. */
function finish(parlay: Parlay, seen: SeenEntry, slip: Slip, place: Place): void {
  try {
    reloadPromotedLines();
    tellAnalytics(parlay, slip, place, seen.promoLineIds);
  } catch (failure) {
    logException(failure);
  }
}

const tryToPlace =
  (seen: SeenEntry): Operation<Promise<Parlay | undefined>> =>
  async (dispatch, getState) => {
    const { lines, amount, isReady } = seen;
    const slip = entrySlip.read();
    const { slipId, clientId, isUnanswered: isLastUnknown, error: lastError } = entrySlip.attempt;
    const change = entrySlip.changeAttempt.bind(entrySlip, slipId);
    const picks = lines.map(({ option }) => option);
    let isStopped = false;
    const stop = () => {
      isStopped = true;
      change({ phase: 'idle', isUnanswered: false });
      return { errors: [] };
    };

    const prepare = async (): Promise<NewParlay | Failure> => {
      if (!isReady) return stop();
      const location = await dispatch(clearTheWay(amount, change));
      // Nothing has been asked for yet: what the user has changed meanwhile waits for a press of its own.
      const { lineIdsMap, wagerAmount } = entrySlip.read();
      const isChanged = lineIdsMap !== slip.lineIdsMap || wagerAmount !== slip.wagerAmount;
      if (!location || isChanged) return stop();
      return {
        amount,
        lineIds: picks.map(({ line_id }) => line_id),
        location,
        expectedPayout: priceSlip(lines, amount).payout,
        promoId: slip.promoId,
        copyParlayId: slip.copyParlayId,
        entryName: slip.customEntryName,
        clientId,
      };
    };
    change({ phase: 'placing', error: undefined });
    const { parlay, errors, errors_with_code, isLost, isDeclined } = await dispatch(
      placeParlay({ amount, picks, isLastUnknown }, prepare, () => change({ phase: 'checking' })),
    );
    if (isStopped) return undefined;
    slip.addRecentWagerAmount(amount);
    const { state, country } = getCachedUserLocation(getState());
    const place = { region: state ?? '', country: country ?? '' };
    const userId = getState().auth.user?.user_id;
    // It is spent now, or was before, on another device.
    if (slip.promoId && userId) dispatch(getEligiblePromosForUser(userId, place));

    if (!parlay) {
      if (OUTDATED.includes(errors_with_code?.[0]?.code ?? '')) reloadLines(lines);
      // Perhaps there is less money than was shown.
      else dispatch(myCurrencies());
      const text = toReasons(errors ?? [])[0] ?? 'Unexpected error';
      change({ phase: 'idle', error: isDeclined ? lastError : text, isUnanswered: !!isLost });
      return undefined;
    }
    finish(parlay, seen, slip, place);
    const keys = lines.map(({ key }) => key);
    empty(slipId, keys, place);
    return parlay;
  };

/**
 * Places the entry that the user has seen, at the price that he has seen, once. Gives the entry, and
 * empties the slip; whatever stops it stands in the slip's attempt, and the slip keeps its lines.
 * After a lost answer it first looks whether the entry is in.
 */
export const placeSlip =
  (seen: SeenEntry): Operation<Promise<Parlay | undefined>> =>
  async (dispatch) => {
    const { slipId, phase } = entrySlip.attempt;
    if (phase !== 'idle') return undefined;
    try {
      return await dispatch(tryToPlace(seen));
    } catch (failure) {
      logException(failure);
      // Nobody knows how far it has come.
      const error = 'Unexpected error';
      entrySlip.changeAttempt(slipId, { phase: 'idle', error, isUnanswered: true });
      return undefined;
    }
  };
