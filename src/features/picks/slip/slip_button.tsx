import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { LinkWords } from '@/features/wallet/link_words';
import { openDeposit } from '@/features/wallet/open_deposit';
import { navigateMain } from '@/navigation';
import { isPromoLine, type Parlay } from '@/rules/picks';
import { toCents } from '@/rules/wallet';
import { getIsLocationBlocked } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';
import { useWalletBalance } from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import { useFormSending, useIsSeen } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { Duration } from '@/utils/duration';
import { useMinMultiplierForParlay } from '../lines/picks_hooks';
import { PicksService } from '../lines/picks_service';
import { toAmount } from './contest_entry_payment_footer';
import { type Attempt, entrySlip, type Slip, withoutLines } from './entry_slip';
import { findNextStep, type NextStep } from './next_step';
import { tellPicks } from './picks_events';
import { placeSlip } from './place_slip';
import { useAttempt, useSlip } from './slip_context';
import { acceptMoved, priceSlip, useSlipLines } from './use_slip_lines';

const SHEET_DELAY = 100;
/** Between two looks whether a paused line is back. */
const PAUSE = Duration.seconds(3);

const getLabel = (step: NextStep, { error, isUnanswered, isWithoutPermission }: Attempt) => {
  if (isUnanswered) return 'Try again';
  if (step.kind !== 'place' || !error) return step.label;
  return isWithoutPermission ? 'Allow location' : 'Try again';
};

const readAmount = ({ wagerAmount }: Slip) => wagerAmount;

interface SlipButtonProps {
  /** The user wants to choose more players. */
  onAddPlayers: () => void;
  onPlaced?: (parlay: Parlay) => void;
}

/** The slip's one button, which always does what has to be done next. */
export function SlipButton({ onAddPlayers, onPlaced }: SlipButtonProps) {
  const dispatch = useAppDispatch();
  const theme = useAppTheme();
  const lines = useSlipLines();
  const amount = toAmount(useSlip(readAmount));
  const attempt = useAttempt();
  const { send } = useFormSending();
  const balance = useWalletBalance();
  const { data: promotions } = PicksService.Hooks.useMyPromoLinesMap();
  // Live updates tell only of the usual lines, not that one on better terms is back.
  const isSalePaused = lines.some(
    ({ state, latest }) => state === 'suspended' && !!latest && isPromoLine(latest),
  );
  const { data: promoLineIds } = PicksService.Hooks.usePromoLineIdMap({
    refetchInterval: isSalePaused && PAUSE,
  });
  const minMultiplier = useMinMultiplierForParlay(lines.map(({ held }) => held));
  const tier = useAppSelector(({ auth }) => auth.user?.metadata?.betting_tier);
  const place = useAppSelector(getCachedUserLocation);

  const step = findNextStep({
    lines,
    amount,
    balance,
    tier,
    promotions,
    minMultiplier,
    place,
  });
  // Until it is known where the user is, nothing is said about it.
  const isAway = useAppSelector(getIsLocationBlocked) && !!place.country;
  const { multiplier } = priceSlip(lines, amount);
  const label = getLabel(step, attempt);
  // Prices are live, and one may change under the finger.
  const isSeen = useIsSeen(`${label} ${multiplier}`);

  const addFunds = () => {
    const show = () => setTimeout(() => tellPicks('toggle_slip', { isVisible: true }), SHEET_DELAY);
    const minimumDeposit = (toCents(amount) - toCents(balance)) / 100;
    tellPicks('toggle_slip', { isVisible: false });
    setTimeout(
      () =>
        dispatch(
          openDeposit({
            showCloseIcon: true,
            minimumDeposit,
            onClose: show,
            onDepositComplete: show,
          }),
        ),
      SHEET_DELAY,
    );
  };

  const act = async () => {
    const { setSlipState } = entrySlip.read();
    const isReady = step.kind === 'place' && !step.isDisabled;
    // What has become of the last try comes before all else: it may have cost the money that is missing.
    if (isReady || attempt.isUnanswered) {
      // The slip shows its error itself; whoever has closed it reads that in a toast.
      await send({
        async request() {
          const parlay = await dispatch(placeSlip({ lines, amount, promoLineIds, isReady }));
          if (parlay) onPlaced?.(parlay);
          const { error } = entrySlip.attempt;
          return error ? { errors: [error] } : undefined;
        },
      });
      return;
    }
    if (step.kind === 'remove') setSlipState(withoutLines(entrySlip.read(), step.keys));
    if (step.kind === 'accept') setSlipState(acceptMoved(lines));
    if (step.kind === 'add_players') onAddPlayers();
    if (step.kind === 'add_funds') addFunds();
  };

  return (
    <View>
      <Notice
        attempt={attempt}
        isAboutPlace={isAway || step.isAboutPlace}
        isAway={isAway}
        note={isAway ? 'Picks are not offered where you are' : step.note}
      />
      <GradientButton
        disable={step.isDisabled && !attempt.isUnanswered}
        gradient={theme.gradients.lilac}
        isSettling={!isSeen}
        loading={attempt.phase !== 'idle'}
        onPress={act}
        text={label}
      />
    </View>
  );
}

interface NoticeProps {
  attempt: Attempt;
  note?: string;
  /** It may be over as soon as the app knows where the user is now. */
  isAboutPlace?: boolean;
  /** No pick at all is offered there. */
  isAway: boolean;
}

/** What went wrong, or what is being waited for. */
function Notice({ attempt, note, isAboutPlace, isAway }: NoticeProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  if (attempt.phase === 'checking') {
    return (
      <View accessibilityRole="alert" style={styles.notice}>
        <Icon color={theme.yellow} name="time-outline" size={18} />
        <AppText style={[styles.text, { color: theme.yellow }]}>
          No answer yet. Checking if your entry is in.
        </AppText>
      </View>
    );
  }
  if (attempt.error) {
    return (
      <View accessibilityRole="alert" style={[styles.notice, styles.error]}>
        <AppText style={[styles.text, { color: theme.salmon }]}>{attempt.error}</AppText>
      </View>
    );
  }
  const refreshPlace = () =>
    navigateMain(
      'LocationAvailabilityCheckScreen',
      isAway ? undefined : { variant: 'unsupported-line' },
    );
  // Its line is there from the start: a line that pauses must not move the slip.
  return (
    <AppText style={[styles.text, styles.note]}>
      {note ?? ' '}
      {isAboutPlace && (
        <>
          {'. '}
          <LinkWords color={toLegible(theme.lilac, theme.backgroundDark)} onPress={refreshPlace}>
            Refresh location
          </LinkWords>
        </>
      )}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 12 },
  error: {
    marginBottom: 12,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderLeftWidth: 3,
    borderRadius: 3,
    borderColor: theme.salmon,
  },
  text: { ...Fonts.Styles.Body2, flexShrink: 1 },
  note: { ...Fonts.Styles.Body3, paddingBottom: 8, color: theme.secondaryText },
}));
