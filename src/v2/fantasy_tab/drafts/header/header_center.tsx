import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { playTimerCountdown, stopTimerCountdown } from '@/core/sounds';
import { useAppSelector } from '@/core/store';
import { callToStart, getDraftName, waitsForCommish } from '@/rules/draft';
import { getIsAudioEnabled } from '@/state/audio';
import { selectDraft } from '@/state/draft';
import { Avatar } from '@/ui/avatars';
import { Pill } from '@/ui/buttons';
import { useDidUpdateEffect } from '@/ui/hooks';
import { useSecondsUntil } from '@/ui/indicators';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible } from '@/ui/theme';
import { formatMoment } from '@/utils/dates';
import { useIsOwnTurn, useRoom } from '../room';
import { DraftboardTimer } from './draftboard_timer';
import { useClock } from './use_clock';
import { useDraftActions } from './use_draft_actions';
import { useOnTheClock, useTurnsUntilOwn } from './use_on_the_clock';

/** What the header is about: the start, who is on the clock, or the end. */
export function HeaderCenter({ title }: { title?: string }) {
  const { draftId, isReady, isCommish } = useRoom();
  const status = useAppSelector((state) => selectDraft(state, draftId)?.status);
  if (isReady && (status === 'drafting' || status === 'paused')) return <CurrentTurn />;
  if (isReady && status === 'pre_draft' && isCommish) return <StartButton />;
  return <DraftTitle title={title} />;
}

function DraftTitle({ title }: { title?: string }) {
  const styles = themed.useThemedStyles();
  const { draftId } = useRoom();
  const name = useAppSelector((state) => getDraftName(selectDraft(state, draftId)));
  const isOver = useAppSelector((state) => selectDraft(state, draftId)?.status === 'complete');
  const startTime = useAppSelector((state) => selectDraft(state, draftId)?.start_time);
  const isDue = useSecondsUntil(startTime) === 0;
  const waits = useAppSelector((state) => {
    const draft = selectDraft(state, draftId);
    return !!draft && waitsForCommish(draft);
  });
  const time = isDue && waits ? callToStart(false) : startTime && formatMoment(startTime);
  const note = isOver ? localize(KEYS.draftboard.message.draftEnd) : time;
  return (
    <Center>
      <AppText accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title || name}
      </AppText>
      {!!note && (
        <AppText numberOfLines={1} style={styles.note}>
          {note}
        </AppText>
      )}
    </Center>
  );
}

function StartButton() {
  const styles = themed.useThemedStyles();
  const { draftId } = useRoom();
  const { start, isBusy } = useDraftActions();
  const isOfLeague = useAppSelector((state) => !!selectDraft(state, draftId)?.league_id);
  const text = localize(KEYS.draftboard.header.startButton, {
    type: isOfLeague ? 'League' : 'Mock',
  });
  return (
    <Pill disabled={isBusy} height={32} onPress={start} style={styles.start}>
      <AppText numberOfLines={1} style={styles.startText}>
        {text.toUpperCase()}
      </AppText>
    </Pill>
  );
}

function CurrentTurn() {
  const styles = themed.useThemedStyles();
  const { displayName, avatar } = useOnTheClock();
  const hasSound = useAppSelector(getIsAudioEnabled);
  const { hasLimit, total: _, ...clock } = useClock();
  useDidUpdateEffect(() => {
    if (!hasSound) stopTimerCountdown();
  }, [hasSound]);
  return (
    <Row style={styles.turn}>
      <Avatar avatar={avatar} displayName={displayName} noBorder width={32} />
      <View>
        {hasLimit && (
          <DraftboardTimer
            {...clock}
            onPlayCountDownSound={() => hasSound && playTimerCountdown()}
            stopCountDownSound={stopTimerCountdown}
          />
        )}
        <TurnTracker isCompact={hasLimit} />
      </View>
    </Row>
  );
}

/** How long it is to the user's own turn. */
function TurnTracker({ isCompact }: { isCompact: boolean }) {
  const styles = themed.useThemedStyles();
  const isOwnTurn = useIsOwnTurn();
  const turns = useTurnsUntilOwn();
  if (!isOwnTurn && turns === undefined) return null;
  // It is the user's turn in a pause, too, but nothing can be done about it.
  const text =
    isOwnTurn || !turns
      ? localize(KEYS.draftboard.box.onTheClock).toUpperCase()
      : localize(KEYS.draftboard.header.auctionTurnTracker, { turns });
  return (
    <Center style={[styles.pill, !isCompact && styles.tallPill, isOwnTurn && styles.ownPill]}>
      <AppText
        numberOfLines={1}
        style={[styles.pillText, !isCompact && styles.tallPillText, isOwnTurn && styles.ownText]}
      >
        {text}
      </AppText>
    </Center>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  note: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  start: { paddingHorizontal: 16, backgroundColor: toLegible(theme.mint, theme.white) },
  startText: { ...Fonts.Styles.ButtonSmall, color: theme.white },
  turn: { gap: 8 },
  pill: { width: 120, height: 18, borderRadius: 9, backgroundColor: '#4a5870' },
  tallPill: { height: 27, borderRadius: 14 },
  ownPill: { backgroundColor: theme.mint },
  pillText: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 11, color: theme.white },
  tallPillText: { fontSize: 13 },
  ownText: { fontFamily: Fonts.INTER_BOLD, color: theme.dark },
}));
