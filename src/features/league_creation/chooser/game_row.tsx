/*
 * Draws one game as a pressable row with icon, two texts and a pill, for both the chooser and the
 * fantasy tab. One `color` sets the look: it either fills the row or tints the card's background
 * and fills the pill.
 */
import { View } from 'react-native';
import type { PackagedPicture } from '@/assets';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { blendColors, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface GameRowProps {
  title: string;
  subtitle: string;
  icon: PackagedPicture;
  color: string;
  /** The whole row has its colour, not only its pill. */
  isFilled?: boolean;
  /**
   * Stops presses, fades the row and removes the pill, so nothing invites a press that would do
   * nothing.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** The whole row is pressed; its pill only says so. */
export function GameRow({ title, subtitle, icon, color, disabled, ...props }: GameRowProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, dark } = useAppTheme();
  const { isFilled, onPress } = props;
  // An unfilled row keeps the card's background with a tenth of the game's colour mixed in, so the
  // theme's text colours still suit it.
  const ground = isFilled ? color : blendColors(backgroundCard, color, 0.1);
  // False when the row isn't filled, which a style array skips. It stands last in the arrays
  // below, because later styles win over the theme's colour.
  const onFill = isFilled && { color: dark };
  return (
    <Touchable
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, { backgroundColor: ground }, disabled && styles.disabled]}
    >
      <Picture size={40} source={icon} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={[styles.subtitle, onFill]}>
          {subtitle.toUpperCase()}
        </AppText>
        <AppText numberOfLines={2} style={[styles.title, onFill]}>
          {title}
        </AppText>
      </View>
      {!disabled && (
        <View style={[styles.pill, { backgroundColor: isFilled ? dark : color }]}>
          <AppText style={[styles.play, isFilled && { color }]}>
            {localize(KEYS.chooseGame.gameItem.play).toUpperCase()}
          </AppText>
        </View>
      )}
    </Touchable>
  );
}

/**
 * `minHeight` lets a row grow when its texts wrap to two lines. The pill's text is dark on the
 * game's colour by default; a filled row swaps the two, since a pill in the row's own colour would
 * vanish.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 16,
  },
  disabled: { opacity: 0.4 },
  texts: { flex: 1 },
  subtitle: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  pill: {
    minWidth: 65,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  play: { ...Fonts.Styles.ButtonSmall, color: theme.dark },
}));
