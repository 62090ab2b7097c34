/*
 * Takes a short taunt and sends it with the mood of the user's mascot for that week. The text and
 * the focus together decide what is shown: the counter and the send button appear while either is
 * present. The keyboard's send key and the button both end in `submit`, which trims the text,
 * settles the mood and passes the request to `send`. Only success clears the field and tells the
 * parent.
 */
import { useRef, useState } from 'react';
import { LayoutAnimation, type TextInput, View } from 'react-native';
import { stickerImages } from '@/assets/catalogues/stickers';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppStore } from '@/core/store';
import { getOwnMascotMood, updateLeagueMascotMessage } from '@/state/league';
import { LoadingDots, Pill, Touchable } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppTextInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface MascotTauntEntryProps {
  leg: number;
  leagueId: string;
  onMessageSent?: () => void;
  /**
   * Called with true on focus and with false on blur.
   */
  onFocus?: (isFocused: boolean) => void;
}

/**
 * Limits the typed text, spaces at the ends included. What is sent is trimmed and may be shorter
 * than the counter says.
 */
const LONGEST_TAUNT = 75;

/** What the user's mascot says to the week's opponent. */
export function MascotTauntEntry({ leg, leagueId, onMessageSent, onFocus }: MascotTauntEntryProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText, mint } = useAppTheme();
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { loading, send } = useSending();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  // What was refused stays in sight, and can be sent again.
  const isWriting = isFocused || !!text;

  // The animation has to be set up before the state changes, since it applies to the next layout.
  const changeFocus = (isNowFocused: boolean) => {
    LayoutAnimation.easeInEaseOut();
    setIsFocused(isNowFocused);
    onFocus?.(isNowFocused);
  };
  const submit = () => {
    const taunt = text.trim();
    // A text of spaces only is cleared, and nothing is sent.
    if (!taunt) return setText('');
    // Read at the moment of sending, so a mood chosen while the text was being written counts, and
    // the entry needn't render again for it.
    const state = getState();
    // Whoever only says something keeps the mood that he chose before this start.
    const emotion =
      state.league.mascotEmotionSelector || getOwnMascotMood(state, leagueId, leg) || 'idle';
    send({
      // The tracking sits inside the request, so a blank text, which returns earlier, isn't
      // tracked.
      request: () => {
        AnalyticsTracker.trackMascotMessage('send', emotion);
        return dispatch(updateLeagueMascotMessage(leagueId, leg, taunt, emotion));
      },
      // The field keeps its focus on the send key because of `submitBehavior`, so the blur is done
      // here. The parent comes last because it may close the sheet that holds this entry.
      onSuccess() {
        input.current?.blur();
        setText('');
        onMessageSent?.();
      },
    });
  };

  // `submitBehavior="submit"` leaves the keyboard up after the send key, so a refused taunt can be
  // changed at once. The toggle beside the field works through the ref, and its label and icon
  // follow `isFocused`.
  return (
    <View style={styles.line}>
      <View style={styles.field}>
        {!isWriting && <Picture size={20} source={stickerImages.mascot_message} />}
        <AppTextInput
          accessibilityLabel="Taunt your opponent"
          maxLength={LONGEST_TAUNT}
          onBlur={() => changeFocus(false)}
          onChangeText={setText}
          onFocus={() => changeFocus(true)}
          onSubmitEditing={submit}
          placeholder="Taunt your opponent"
          placeholderTextColor={secondaryText}
          ref={input}
          returnKeyType="send"
          style={styles.input}
          submitBehavior="submit"
          value={text}
        />
        {isWriting && <AppText style={styles.count}>{`${text.length}/${LONGEST_TAUNT}`}</AppText>}
        <Touchable
          aria-label={isFocused ? 'Hide keyboard' : 'Show keyboard'}
          hitSlop={10}
          onPress={() => (isFocused ? input.current?.blur() : input.current?.focus())}
        >
          <Picture
            size={24}
            source={isFocused ? stickerImages.mascot_icon : stickerImages.keyboard_icon}
          />
        </Touchable>
      </View>
      {isWriting && (
        <Pill
          accessibilityLabel="SEND"
          height={40}
          loader={<LoadingDots color={mint} dotSize={5} />}
          loading={loading}
          onPress={submit}
          style={styles.send}
        >
          <AppText style={styles.sendText}>SEND</AppText>
        </Pill>
      )}
    </View>
  );
}

/**
 * Digits of equal width keep the counter from shifting as its number changes.
 */
const themed = createThemedStyleSheet((theme) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: theme.backgroundCard,
  },
  input: { flex: 1, height: 40, fontSize: 15, color: theme.primaryText },
  count: { ...Fonts.Styles.Body3, fontVariant: ['tabular-nums'], color: theme.secondaryText },
  send: { minWidth: 60 },
  sendText: { ...Fonts.Styles.ButtonSmall, fontSize: 14, color: theme.mint },
}));
