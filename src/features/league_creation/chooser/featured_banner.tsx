/*
 * Draws one featured game as a wide coloured banner, with optional label and header lines above
 * it. The words come from the server's entry, while title, badge, emblem and colours come from the
 * game that `findGame` gives for its key. Only the coloured box reacts to a press; the lines above
 * it do not.
 */
import { View } from 'react-native';
import type { FeaturedGame } from '@/constants/games_on_offer';
import { GradientBox, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import {
  createThemedStyleSheet,
  Fonts,
  getButtonGradientForSport,
  getLabelColor,
} from '@/ui/theme';
import { findGame } from './games';

interface FeaturedBannerProps {
  entry: Readonly<FeaturedGame>;
  /**
   * Set by the caller, which knows how many banners share the strip and leaves room for the next
   * one to show.
   */
  width: number;
  onPress: () => void;
}

/** A game of the season, in its colours. */
export function FeaturedBanner({ entry, width, onPress }: FeaturedBannerProps) {
  const styles = themed.useThemedStyles();
  const { title, badge, emblem, sport } = findGame(entry.sportKey);
  // The label colour is worked out from the gradient's own colours, so the text stays readable on
  // whichever sport is drawn. The arrow reverses the pair: its disc has the label colour and its
  // icon the gradient's second colour.
  const gradient = getButtonGradientForSport(sport);
  const color = getLabelColor(...gradient);
  // The `!!` below matters: an empty text would itself be the result of `&&`, and React Native
  // doesn't accept a bare string outside a text element.
  return (
    <View style={{ width }}>
      {!!entry.labelText && (
        <AppText numberOfLines={1} style={styles.label}>
          {entry.labelText.toUpperCase()}
        </AppText>
      )}
      {!!entry.headerText && (
        <AppText numberOfLines={1} style={styles.header}>
          {entry.headerText}
        </AppText>
      )}
      <Touchable onPress={onPress} style={styles.pressed}>
        <GradientBox gradient={gradient} style={styles.banner}>
          <View style={styles.backdrop}>
            <Icon color="#ffffff" name={emblem} size={170} />
          </View>
          <Picture size={72} source={badge} />
          <View style={styles.texts}>
            <AppText numberOfLines={2} style={[styles.title, { color }]}>
              {title()}
            </AppText>
            <AppText numberOfLines={2} style={[styles.description, { color }]}>
              {entry.descriptionText}
            </AppText>
          </View>
          <View style={[styles.arrow, { backgroundColor: color }]}>
            <Icon color={gradient[1]} name="arrow-forward" size={20} />
          </View>
        </GradientBox>
      </Touchable>
    </View>
  );
}

/**
 * The emblem is meant to be cut off. At 170 points in a box 112 high, starting 34 above the top,
 * it reaches 170 - 34 - 112 = 24 below the bottom, and `overflow: 'hidden'` trims both ends. Its
 * absolute position keeps it from taking room in the row.
 */
const themed = createThemedStyleSheet((theme) => ({
  label: { ...Fonts.Styles.Menu, letterSpacing: 0, color: theme.secondaryText },
  header: { ...Fonts.Styles.H3, marginBottom: 8, color: theme.primaryText },
  pressed: { borderRadius: 16 },
  banner: {
    height: 112,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  backdrop: { position: 'absolute', right: 10, top: -34, opacity: 0.16 },
  texts: { flex: 1 },
  title: Fonts.Styles.H4,
  description: Fonts.Styles.Body2Bold,
  arrow: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
}));
