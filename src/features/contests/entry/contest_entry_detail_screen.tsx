/*
 * Shows one entry looked up by its id: a copy already in the store is drawn at once while a
 * request runs, and whichever copy is used passes through useEntriesNow first. Two answers worked
 * out here steer the parts below: whether the entry is the viewer's own, which opens the ways to
 * cancel, and whether it can be copied, which produces the plan. That plan feeds both the notes on
 * the picks in Entry and the sum in Foot, so the two agree. Pressing COPY doesn't hand the plan
 * on; copyEntry loads the lines again and makes its own.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsSources } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ContestEntryCard } from '@/features/picks/entries/contest_entry_card';
import { EntriesSkeleton } from '@/features/picks/entries/entries_skeleton';
import { EntryGamesFollower, useEntriesNow } from '@/features/picks/entries/follow_entries';
import type { PickNote } from '@/features/picks/entries/parlay_active_leg_item_container';
import { PreGameOverUnderDataHandler } from '@/features/picks/lines/pre_game_over_under_data_handler';
import { useAppNavigation } from '@/navigation';
import { copyToClipboard } from '@/platform/clipboard';
import { isValidParlayNumLegs, isValidParlayNumTeams, type Parlay } from '@/rules/picks';
import { getCopyStatusForParlay, getParlay } from '@/state/dfs';
import { getUsersInLeague } from '@/state/league';
import { type MenuOption, openPopUpMenu } from '@/state/native_ui';
import { GradientButton, IconButton, OutlineButton } from '@/ui/buttons';
import { FailedView } from '@/ui/feedback';
import { READING_COLUMN, useHasBeen, useLoadWhenMissing, useReturns, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { PageFoot, Row } from '@/ui/layout';
import { AppText, TightText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { getTimeInTimezone } from '@/utils/time_zones';
import { copyEntry } from './copy_entry';
import { openCancel, readCancelData } from './open_cancel';
import { type CopiedPick, sumUpCopy } from './plan_copy';
import { useCopyPlan } from './use_copy_plan';

/**
 * Carries no full stop, so that each message can end in its own way.
 */
const REFUNDED = 'Entry has been refunded to your wallet';

/** Why an entry was canceled. */
function getCancelReason(parlay: Parlay): string {
  // The flag is the text 'true', not a boolean. It is read first, so an entry its owner took back
  // isn't explained by its number of picks or teams.
  if (parlay.display_data?.user_canceled === 'true') return `Canceled: ${REFUNDED}`;
  // Comes before the check on teams: an entry that fails both is told only about the number of
  // selections.
  if (!isValidParlayNumLegs(parlay)) {
    return `Canceled: There must be at least 2 selections in the contest. ${REFUNDED}.`;
  }
  if (!isValidParlayNumTeams(parlay)) {
    return `Canceled: There must be players from two or more teams in the contest. ${REFUNDED}.`;
  }
  // Neither rule explains the cancelation, so only the refund is mentioned.
  return `Canceled: ${REFUNDED}.`;
}

/** One entry by itself. Somebody else's can be copied from here. */
export function ContestEntryDetailScreen({ parlayId }: { parlayId: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // Undefined as long as the store doesn't hold this entry, for instance when the screen is opened
  // by id alone.
  const held = useAppSelector(({ dfs }) => dfs.parlaysMap[parlayId]);
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id);
  // What is held shows at once, and is replaced by what the platform has now.
  const { loading, hasFailed, result, retry } = useLoadWhenMissing(
    `entry ${parlayId} ${useReturns()}`,
    (dispatch) => dispatch(getParlay(parlayId)),
  );
  // The store's copy wins over the request's answer, so later changes in the store reach the
  // screen. The answer serves for an entry that the store doesn't hold.
  const known = held ?? result?.parlay;
  // A hook has to run on every render, so an unknown entry goes in as an empty list instead of
  // skipping the call. Taking the first of an empty list gives undefined, which the cast admits.
  const [parlay] = useEntriesNow(known ? [known] : []) as [Parlay | undefined];
  const leagueId = parlay?.league_id ?? '';
  // The last argument is false until an entry with a league is known. The call itself can't be
  // made conditional, since it is a hook.
  useLoadWhenMissing(
    `members of league ${leagueId}`,
    (dispatch) => dispatch(getUsersInLeague(leagueId)),
    !!leagueId,
  );
  // With no entry and nobody signed in, undefined equals undefined and this is true. So it means
  // something only together with a known entry, which canCopy, the menu and Entry each make sure
  // of.
  const isOwn = parlay?.user_id === ownId;
  // False for one's own entry whatever its copy status says. It decides on the plan, the COPY
  // button and the data handler alike, so they come and go together.
  const canCopy = useAppSelector(
    (state) => !!parlay && !isOwn && getCopyStatusForParlay(state, parlay).canCopyParlay,
  );
  // Undefined for an entry that can't be copied. Entry then puts no notes on the picks, and Foot,
  // without a parlay, leaves out the sum.
  const plan = useCopyPlan(canCopy ? parlay : undefined);
  // Only a lost connection is worth a retry button. Other failures fall through to the text that
  // the details are gone.
  const isOffline = hasFailed && !!result?.errors?.includes('Network Error');

  // The order of the choices in the body matters: a known entry stays visible while it reloads and
  // even when that fails. The skeleton, the retry and the closing text are only for when there is
  // nothing to show.
  return (
    <View style={styles.page}>
      <TopBar isOwn={isOwn} parlay={parlay} parlayId={parlayId} />
      <ScrollView
        contentContainerStyle={styles.body}
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
      >
        {parlay ? (
          <Entry isOwn={isOwn} parlay={parlay} plan={plan} />
        ) : loading ? (
          <EntriesSkeleton legs={[4]} />
        ) : isOffline ? (
          <FailedView onRetry={retry} />
        ) : (
          <AppText style={styles.gone}>Contest details no longer available</AppText>
        )}
      </ScrollView>
      <Foot onClose={() => navigation.goBack()} parlay={canCopy ? parlay : undefined} plan={plan} />
      {canCopy && <PreGameOverUnderDataHandler />}
    </View>
  );
}

interface TopBarProps {
  parlayId: string;
  parlay?: Parlay;
  isOwn: boolean;
}

/**
 * The number comes from the id, so it can be shown and copied before the entry is loaded or when
 * it can't be. Only the time waits for the entry.
 */
function TopBar({ parlayId, parlay, isOwn }: TopBarProps) {
  const styles = themed.useThemedStyles();
  const { top } = useSafeAreaInsets();
  const { white } = useAppTheme();
  const dispatch = useAppDispatch();

  const copyNumber = async () => {
    // The clipboard can refuse, so the toast waits for its answer instead of assuming success.
    const isCopied = await copyToClipboard(parlayId);
    showToast(
      isCopied
        ? { icon: 'success', text: 'Copied to clipboard' }
        : { icon: 'error', text: 'This device didn’t let the number be copied' },
    );
  };
  const openMenu = () => {
    const options: MenuOption[] = [
      { title: 'Copy Entry #', icon: 'copy-outline', onPress: copyNumber },
    ];
    // Worked out when the menu is opened, not when the bar is drawn, so the server's clock is read
    // at that moment. A menu opened after the time has run out doesn't offer to cancel, even if
    // the bar was drawn before.
    if (isOwn && parlay?.status === 'pending' && readCancelData(parlay).isAllowCancel) {
      options.push({
        title: 'Cancel Entry',
        icon: 'create-outline',
        onPress: () => openCancel(parlayId),
      });
    }
    dispatch(openPopUpMenu(options));
  };
  return (
    <Row style={[styles.bar, { marginTop: top }]}>
      <AppText accessibilityRole="header" allowFontScaling={false} style={styles.logo}>
        VUZER
      </AppText>
      <View style={styles.facts}>
        <TightText style={styles.number}>{`#${parlayId}`}</TightText>
        {parlay && (
          <AppText numberOfLines={1} style={styles.time}>
            {getTimeInTimezone(parlay.created).format('M/D/YY h:mmA z')}
          </AppText>
        )}
      </View>
      <IconButton color={white} label="More" name="ellipsis-vertical" onPress={openMenu} />
    </Row>
  );
}

/**
 * Takes the entry as required, since it is drawn only once one is known; the plan may come later.
 */
interface EntryProps {
  parlay: Parlay;
  isOwn: boolean;
  plan?: readonly CopiedPick[];
}

function Entry({ parlay, isOwn, plan }: EntryProps) {
  const styles = themed.useThemedStyles();
  const { salmon, yellow } = useAppTheme();
  // Asked again beside wasAllowed for showCancel: once the entry is no longer pending the foot
  // goes, although it was allowed before.
  const isOpen = isOwn && parlay.status === 'pending';
  // Can turn from true to false while the screen is open, as it depends on the time. That is why
  // the card isn't given this value directly.
  const isAllowed = isOpen && !!readCancelData(parlay).isAllowCancel;
  // The foot stays when the time has run out, and says so.
  const wasAllowed = useHasBeen(isAllowed);

  // Keyed by the line id in the entry, not by that of the present line, because the card shows the
  // entry's own legs.
  const notes: Record<string, PickNote> = {};
  // A pick without an option gets the red note, also when this app doesn't know its kind of line.
  // One picked at 20.5 that now stands at 22.5 reads "Now 22.5". A pick whose value is unchanged,
  // or whose line was closed already in the entry, gets no note.
  for (const { lineId, option, hasMoved } of plan ?? []) {
    if (!option) notes[lineId] = { text: 'No longer available', color: salmon, isGone: true };
    else if (hasMoved) notes[lineId] = { text: `Now ${option.outcome_value}`, color: yellow };
  }
  return (
    <>
      <ContestEntryCard
        disableHeaderNavigation
        hideDefaultFooter
        notes={notes}
        parlay={parlay}
        showCancel={isOpen && wasAllowed}
      />
      {parlay.status === 'canceled' && (
        <AppText style={styles.reason}>{getCancelReason(parlay)}</AppText>
      )}
      <EntryGamesFollower parlays={[parlay]} />
    </>
  );
}

interface FootProps {
  /** Only one that can be copied. */
  parlay?: Parlay;
  plan?: readonly CopiedPick[];
  onClose: () => void;
}

/**
 * Without a parlay only CLOSE is left, and it takes the whole width because the widths are shares
 * of the row.
 */
function Foot({ parlay, plan, onClose }: FootProps) {
  const styles = themed.useThemedStyles();
  const { lilac, backgroundDark, gradients } = useAppTheme();
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  // The border keeps the plain lilac; text and icon use a shade adjusted to be readable on the
  // dark background.
  const accent = toLegible(lilac, backgroundDark);
  // Travels with copyEntry and is reported with each pick that is added, to tell where the copy
  // was started.
  const { Entries } = AnalyticsSources.ContestEntryAddPlayerSource;
  return (
    <PageFoot>
      {parlay && <Sum plan={plan} />}
      <Row style={styles.buttons}>
        <OutlineButton
          borderColor={lilac}
          height={48}
          iconComponent={<Icon color={accent} name="close" size={18} />}
          onPress={onClose}
          style={styles.close}
          text="CLOSE"
          textStyles={{ color: accent }}
        />
        {parlay && (
          <GradientButton
            gradient={gradients.lilac}
            iconComponent={<Icon color={ColorsV2.APP_NAVY} name="copy-outline" size={18} />}
            loading={loading}
            onPress={() => send({ request: () => dispatch(copyEntry(parlay, Entries)) })}
            shadowHeight={0}
            style={styles.copy}
            text="COPY"
          />
        )}
      </Row>
    </PageFoot>
  );
}

/** What copying would bring. The line has its room before that is known. */
function Sum({ plan }: { plan?: readonly CopiedPick[] }) {
  const styles = themed.useThemedStyles();
  // An unknown plan is summed as an empty list to keep the code below simple, but the fragment
  // isn't drawn without a plan. If one of three picks is gone and the others pay 2 and 1.5, the
  // line reads "2 of 3 picks can be copied • 3.0X now". With a count of 0 the multiplier would say
  // nothing, so it is left out.
  const { count, multiplier } = sumUpCopy(plan ?? []);
  return (
    <AppText numberOfLines={1} style={styles.sum}>
      {plan && (
        <>
          <AppText inheritStyles style={styles.figure}>{`${count} of ${plan.length}`}</AppText>
          {' picks can be copied'}
          {count > 0 && ' • '}
          {count > 0 && (
            <AppText inheritStyles style={styles.figure}>{`${multiplier.toFixed(1)}X`}</AppText>
          )}
          {count > 0 && ' now'}
        </>
      )}
    </AppText>
  );
}

/**
 * The minHeight of sum keeps the foot from jumping when the plan arrives. The flex values of close
 * and copy split the row 2 to 3 when both buttons are there.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, backgroundColor: theme.backgroundDark },
  bar: { height: 64, gap: 4, paddingLeft: 16, paddingRight: 4 },
  logo: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 24, color: theme.white },
  facts: { flex: 1, alignItems: 'flex-end', gap: 2 },
  number: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 12,
    fontVariant: ['tabular-nums'],
    color: theme.white,
  },
  time: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  scroller: { flex: 1 },
  body: { ...READING_COLUMN, flexGrow: 1, paddingTop: 20, paddingBottom: 60 },
  gone: {
    ...Fonts.Styles.Body2,
    paddingHorizontal: 24,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  reason: { ...Fonts.Styles.Body3, margin: 16, marginTop: 8, color: theme.secondaryText },
  sum: {
    ...Fonts.Styles.Body2,
    minHeight: 20,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: theme.secondaryText,
  },
  figure: { fontFamily: Fonts.INTER_BOLD, color: theme.white },
  buttons: { gap: 12 },
  close: { flex: 2, paddingHorizontal: 8 },
  copy: { flex: 3 },
}));
