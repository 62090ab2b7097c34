/*
 * Draws the compact button that shows a player's chosen game or leads to choosing one, in one form
 * for picking and another for locking. Both put their content into the same frame, which reacts to
 * touch only when it is given a handler. A game that counts appears as its opponent's logo in a
 * ring. No choice is stored here: a press goes to the caller's handler or raises a toast that
 * explains why nothing happens.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { basketballImages } from '@/assets/catalogues/basketball';
import { showToast } from '@/core/message_bus';
import { hasStarted } from '@/rules/games';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OpponentLogo } from '../opponent_logo';
import type { ShownGame } from '../use_player_games';

/**
 * Diameter of the circles. The logo in a ring is 10 smaller, so 18, which leaves 3 on each side
 * within the border of 2.
 */
const SIZE = 28;

interface FrameProps {
  /** For one without a text. */
  label?: string;
  onPress?: () => void;
  children: ReactNode;
}

/** Whatever its word gains in width, the result beside it would lose. */
function Frame({ label, onPress, children }: FrameProps) {
  const { frame } = themed.useThemedStyles();
  const content = <FixedTextSize>{children}</FixedTextSize>;
  // Without a handler the label is dropped too, as there is nothing to press.
  if (!onPress) return <View style={frame}>{content}</View>;
  return (
    <Touchable accessibilityLabel={label} hitSlop={6} onPress={onPress} style={frame}>
      {content}
    </Touchable>
  );
}

/**
 * The opacity covers ring and logo together; left out, the circle is fully opaque.
 */
function RingedLogo({ game, opacity }: { game: ShownGame; opacity?: number }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={[styles.circle, styles.ring, { opacity }]}>
      <OpponentLogo game={game} size={SIZE - 10} />
    </View>
  );
}

interface PickButtonProps {
  counting?: ShownGame;
  playerName: string;
  /** Given where the user may pick. */
  onPress?: () => void;
}

/** Game Pick: the opponent in the game that counts, or the invitation to choose one. */
export function PickButton({ counting, playerName, onPress }: PickButtonProps) {
  const styles = themed.useThemedStyles();
  // With no game chosen, the inviting picture appears only where the user may pick, and the empty
  // one elsewhere. A chosen game fades to 0.7 once it has started.
  const { pickCta, emptyPickDark, liveIndicatorDark } = basketballImages;
  const isLive = counting?.status === 'in_game';
  return (
    <Frame label={`Choose a game for ${playerName}${isLive ? ', live' : ''}`} onPress={onPress}>
      {counting ? (
        <RingedLogo game={counting} opacity={hasStarted(counting) ? 0.7 : 1} />
      ) : (
        <Picture size={SIZE} source={onPress ? pickCta : emptyPickDark} />
      )}
      {isLive && <Picture source={liveIndicatorDark} style={styles.live} />}
    </Frame>
  );
}

interface LockButtonProps {
  counting?: ShownGame;
  isMyRoster: boolean;
  /** Given while there is a game to lock. */
  onLock?: () => void;
}

/**
 * Returns a handler, so the toast appears on the press and not while rendering.
 */
const refuse = (text: string) => () => showToast({ icon: 'error', text });

/** Lock-In: the opponent in the locked game, or the way to lock one. */
export function LockButton({ counting, isMyRoster, onLock }: LockButtonProps) {
  const styles = themed.useThemedStyles();
  const { backgroundBase, secondaryText, yellow } = useAppTheme();
  // A locked game wins over onLock, even if another game could be locked. The owner's press
  // explains that the lock is final; on another's roster explain stays undefined and the frame
  // cannot be pressed.
  if (counting) {
    const explain = isMyRoster ? refuse('Locked-in games cannot be changed') : undefined;
    return (
      <Frame label="Locked in" onPress={explain}>
        <RingedLogo game={counting} />
        <View style={[styles.circle, styles.filled, styles.badge]}>
          <Icon color={backgroundBase} name="lock-closed" size={8} />
        </View>
      </Frame>
    );
  }
  // Nothing is locked from here on. On another's roster onLock is ignored and the state is merely
  // displayed.
  if (!isMyRoster) {
    return (
      <Frame>
        <View style={[styles.circle, styles.unlocked]}>
          <Icon color={secondaryText} name="lock-open-outline" size={14} />
        </View>
        <AppText style={styles.label}>NOT LOCK</AppText>
      </Frame>
    );
  }
  // With nothing to lock the button stays pressable in order to say why. Its circle then fades to
  // 0.4 and the word keeps the label's grey.
  return (
    <Frame onPress={onLock ?? refuse('Lock-in after a game is played')}>
      <View style={[styles.circle, styles.filled, !onLock && styles.waiting]}>
        <Icon color={backgroundBase} name="lock-open" size={14} />
      </View>
      <AppText color={onLock && yellow} style={styles.label}>
        LOCK-IN
      </AppText>
    </Frame>
  );
}

/**
 * The badge has to follow the circle in a style list, since its 14 by 14 overrides the circle's 28
 * by 28.
 */
const themed = createThemedStyleSheet((theme) => ({
  frame: { minWidth: 36, alignItems: 'center' },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { borderWidth: 2, borderColor: theme.yellow, backgroundColor: theme.backgroundDark },
  filled: { backgroundColor: theme.yellow },
  unlocked: { borderWidth: 1, borderColor: theme.secondaryText, opacity: 0.5 },
  waiting: { opacity: 0.4 },
  badge: { position: 'absolute', right: 0, bottom: -2, width: 14, height: 14 },
  live: { width: 24, height: 11, marginTop: -3 },
  label: {
    ...Fonts.Styles.FootnoteBold,
    marginTop: 1,
    fontSize: 8,
    lineHeight: 11,
    color: theme.secondaryText,
  },
}));
