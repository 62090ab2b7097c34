/*
 * Shows whether an entry can still be cancelled, lists the three criteria as met or not, and sends
 * the cancellation on confirmation. The data is read once from the store when the sheet opens, and
 * the countdown's end switches the same state to the refused view. Title, description, icons and
 * buttons all follow from that one state. A successful request closes the sheet with a toast, and
 * a failed one closes it too but shows the error.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppStore } from '@/core/store';
import { cancelParlay } from '@/state/dfs';
import { FlatButton, OutlineButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row, SafeAreaBottomContainer } from '@/ui/layout';
import { AppText, BALANCED } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { CancelContestEntryTimer } from './cancel_contest_entry_timer';
import { readCancelData } from './open_cancel';

interface CancelContestEntryModalProps {
  parlayId: string;
  onClose: () => void;
}

/**
 * Each key names a boolean in the data from readCancelData, and as const keeps the keys literal so
 * that data[key] type-checks. The description says "all 3 criteria" in words, so a change in
 * length must be made there as well.
 */
const CRITERIA = [
  { key: 'isCreatedWithinLastFiveMinutes', text: 'created within the last 5 minutes' },
  { key: 'hasNoInPlayLines', text: 'does not contain in-play picks' },
  { key: 'hasNoLinesStartedPlaying', text: 'no players from games that have started' },
] as const;

/** Takes an entry back while that is allowed, and otherwise says what stands against it. */
export function CancelContestEntryModal({ parlayId, onClose }: CancelContestEntryModalProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // Reads the store through getState rather than a selector, so later store updates do not alter
  // an open sheet. What it shows can therefore be out of date, and the answer to the request
  // decides whether the entry is really cancelled.
  const [data, setData] = useState(() => readCancelData(store.getState().dfs.parlaysMap[parlayId]));
  const { loading, send } = useSending();
  const { isAllowCancel, cancelSecondsLeft = 0 } = data;
  // Runs when the countdown finishes. The spread keeps the other two criteria as they were, so an
  // entry without in-play picks still shows that check mark while the five-minute line turns to a
  // cross. Clearing isAllowCancel also removes the timer and CONFIRM, leaving BACK TO ENTRY as the
  // single button.
  const end = () =>
    setData({
      ...data,
      isAllowCancel: false,
      isCreatedWithinLastFiveMinutes: false,
      cancelSecondsLeft: 0,
    });
  // While the request runs, loading disables the outline button and puts CONFIRM in its loading
  // state.
  const confirm = () =>
    send({
      request: () => dispatch(cancelParlay(parlayId)),
      onSuccess: onClose,
      toast: { icon: 'success', text: 'Successfully canceled entry' },
      // Takes only the first error text. The sheet closes before the toast is shown, since the
      // refusal may mean that its view is out of date, as when the time ran out on the server
      // first.
      onErrors: ([text]) => {
        onClose();
        showToast({ icon: 'error', text });
      },
    });
  // The lilac is fitted to backgroundDark, the colour the sheet itself is painted with, so the two
  // must change together.
  const outline = {
    borderColor: ColorsV2.SQUADS_PURPLE,
    height: 48,
    textStyles: { color: toLegible(theme.lilac, theme.backgroundDark) },
  };

  return (
    <SafeAreaBottomContainer style={styles.sheet}>
      <View style={styles.grip} />
      <Row style={styles.title}>
        <AppText role="heading" style={styles.titleText}>
          {isAllowCancel ? 'Cancel entry within ' : 'Cannot cancel this entry'}
        </AppText>
        {isAllowCancel && (
          <CancelContestEntryTimer
            onTimerDone={end}
            secondsLeft={cancelSecondsLeft}
            textStyle={styles.clock}
          />
        )}
      </Row>
      <AppText {...BALANCED} style={styles.description}>
        {isAllowCancel
          ? 'Your entry will be refunded. Entries can be canceled if they meet all 3 criteria:'
          : 'This entry cannot be canceled because it does not meet all the following criteria:'}
      </AppText>
      <View style={styles.criteria}>
        {CRITERIA.map(({ key, text }) => (
          <Row
            accessibilityLabel={`${data[key] ? 'Met' : 'Not met'}: ${text}`}
            accessible
            key={key}
            style={styles.criterion}
          >
            <Icon
              color={data[key] ? theme.mint : theme.salmon}
              name={data[key] ? 'checkmark-circle' : 'close-circle'}
              size={20}
            />
            <AppText style={styles.criterionText}>{text}</AppText>
          </Row>
        ))}
      </View>
      <AppText style={styles.footnote}>
        *Refunded entry fees will be returned as non-withdrawable play-through credit.
      </AppText>
      <Row style={styles.buttons}>
        <OutlineButton
          {...outline}
          disable={loading}
          onPress={onClose}
          style={styles.button}
          text={isAllowCancel ? 'NOT NOW' : 'BACK TO ENTRY'}
        />
        {isAllowCancel && (
          <FlatButton
            backgroundColor="#BC65FF"
            borderRadius={24}
            height={48}
            loading={loading}
            onPress={confirm}
            style={styles.button}
            text="CONFIRM"
            textColor={ColorsV2.APP_NAVY}
          />
        )}
      </Row>
    </SafeAreaBottomContainer>
  );
}

/**
 * The title row has a minimum height of 32 and may wrap, as the timer sits beside the heading only
 * while cancelling is allowed. Both buttons take flex: 1, so they share the row equally and a lone
 * one fills it.
 */
const themed = createThemedStyleSheet((theme) => ({
  sheet: {
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.backgroundDark,
  },
  grip: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    borderRadius: 2,
    backgroundColor: '#606F8C',
  },
  title: { flexWrap: 'wrap', justifyContent: 'center', minHeight: 32, marginTop: 16 },
  titleText: { ...Fonts.Styles.H4, textAlign: 'center', color: theme.white },
  clock: { fontFamily: Fonts.INTER_BOLD, fontSize: 20, color: theme.white },
  description: {
    ...Fonts.Styles.Body2,
    // Both texts have two lines, so that the sheet keeps its height when the time runs out.
    minHeight: 40,
    marginTop: 4,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.primaryText,
  },
  criteria: {
    gap: 12,
    marginTop: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  criterion: { gap: 12 },
  criterionText: { ...Fonts.Styles.Body2, flex: 1, color: theme.primaryText },
  footnote: { ...Fonts.Styles.Body3, marginTop: 12, color: theme.secondaryText },
  buttons: { gap: 12, marginTop: 16 },
  button: { flex: 1 },
}));
