import { GAME_MODE } from '@/constants/league';
import { showAlert } from '@/core/message_bus';
import type { League } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';

const DETAILS = {
  [GAME_MODE.LOCK_IN]: {
    title: 'Lock-In Mode Details',
    message:
      'After each of a player’s games you can lock in his points for the week, until his next game starts. If you lock in none, his last game of the week counts.',
  },
  [GAME_MODE.GAME_PICK]: {
    title: 'Game Pick Details',
    message:
      'For each of your starters you choose one game of the week, and only that one counts. Once it has begun, the choice is final.',
  },
};

/** Explains how the game is chosen that counts for each starter. */
export function GameModeLink({ subject }: { subject: League }) {
  const styles = themed.useThemedStyles();
  const isLockIn = subject.settings.game_mode === GAME_MODE.LOCK_IN;
  const details = DETAILS[isLockIn ? GAME_MODE.LOCK_IN : GAME_MODE.GAME_PICK];
  return (
    <Touchable onPress={() => void showAlert(details)} style={styles.link}>
      <AppText style={styles.text}>{details.title}</AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, marginLeft: 16 },
  text: { fontSize: 14, textDecorationLine: 'underline', color: theme.primaryText },
}));
