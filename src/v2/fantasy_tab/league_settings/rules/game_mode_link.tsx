/*
 * Draws an underlined link that opens an alert about the league's game mode. The mode selects one
 * group of texts, which gives the link's label as well as the alert's title and message.
 */
import { GAME_MODE } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import { showAlert } from '@/core/message_bus';
import type { League } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';

/** Explains how the game is chosen that counts for each starter. */
export function GameModeLink({ subject }: { subject: League }) {
  const styles = themed.useThemedStyles();
  const { lockIn, gamePick } = KEYS.leagueRules.gameMode;
  // Anything but LOCK_IN, a missing mode included, gets the `gamePick` texts.
  const texts = subject.settings.game_mode === GAME_MODE.LOCK_IN ? lockIn : gamePick;
  // Used twice, so the alert is headed by the very words that were pressed.
  const title = localize(texts.details);
  return (
    <Touchable
      onPress={() => void showAlert({ title, message: localize(texts.explanation) })}
      style={styles.link}
    >
      <AppText style={styles.text}>{title}</AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, marginLeft: 16 },
  text: { fontSize: 14, textDecorationLine: 'underline', color: theme.primaryText },
}));
