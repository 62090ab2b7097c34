/*
 * Asks whether a game should be locked, naming the opponent and offering CANCEL and LOCK. It keeps
 * no state and locks nothing itself: each button calls its callback, and the question stays on
 * screen until the parent stops rendering it. One flag changes the arrangement, while texts and
 * buttons remain the same.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OpponentLogo } from './opponent_logo';
import type { ShownGame } from './use_player_games';

interface LockInQuestionProps {
  /** What stands before the opponent. */
  lead: ReactNode;
  /**
   * A home game reads ' vs. ' before the opponent, an away game ' @ '.
   */
  game: ShownGame;
  /** In half the width of a screen: one thing under the other. */
  isStacked?: boolean;
  /**
   * Applied after the own layout, so it can override the padding or the gap.
   */
  style?: StyleProp<ViewStyle>;
  onCancel: () => void;
  onLock: () => void;
}

/** A lock is final, so it is asked about first. */
export function LockInQuestion({ lead, game, isStacked, ...props }: LockInQuestionProps) {
  const styles = themed.useThemedStyles();
  // The theme's base background serves as ink here, for the icon and the word on the yellow
  // button.
  const { backgroundBase } = useAppTheme();
  return (
    <View style={[isStacked ? styles.stack : styles.line, props.style]}>
      <View style={isStacked ? styles.centered : styles.words}>
        <AppText numberOfLines={1} style={styles.text}>
          {lead}
        </AppText>
        <Row>
          <AppText style={styles.text}>{game.isHome ? ' vs. ' : ' @ '}</AppText>
          <OpponentLogo game={game} size={18} />
          <AppText style={[styles.text, Fonts.Styles.Body3Bold]}>{` ${game.opponent}?`}</AppText>
        </Row>
      </View>
      <Row style={styles.buttons}>
        <Touchable onPress={props.onCancel} style={styles.button}>
          <AppText style={styles.label}>CANCEL</AppText>
        </Touchable>
        <Touchable onPress={props.onLock} style={[styles.button, styles.lock]}>
          <Icon color={backgroundBase} name="lock-closed" size={12} />
          <AppText color={backgroundBase} style={styles.label}>
            LOCK
          </AppText>
        </Touchable>
      </Row>
    </View>
  );
}

/**
 * In a line the words take the width that the buttons leave. In a stack they are held to the full
 * width, so that a long lead is cut to its single line and does not spill over.
 */
const themed = createThemedStyleSheet((theme) => ({
  line: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  stack: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  centered: { maxWidth: '100%', alignItems: 'center', gap: 2 },
  text: { ...Fonts.Styles.Body3, color: theme.primaryText },
  buttons: { gap: 2 },
  button: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 16,
  },
  lock: { backgroundColor: theme.yellow },
  label: { ...Fonts.Styles.Overline, fontSize: 11, color: theme.secondaryText },
}));
