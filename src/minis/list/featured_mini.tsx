/*
 * Draws one mini as a large gradient card that opens it when pressed. How to open it and whether
 * it has news come from the hooks that the small cards use too, so both kinds follow the same
 * rules. The whole card is the press target; the OPEN pill is only a plain view within it.
 */
import { StyleSheet, View } from 'react-native';
import { GradientBox, Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { MiniIcon, NewDot, useNews, useOpenMini } from './mini_card';
import type { ListedMini } from './version_map';

const VIOLET_TO_BLUE = ['#4c46c9', '#3b6cdf'] as const;

interface FeaturedMiniProps {
  mini: ListedMini;
  /**
   * Just passed on to the icon, which needs it to find its image.
   */
  isTestCDN: boolean;
  source: string;
}

/** The mini that the list begins with, in large. */
export function FeaturedMini({ mini, isTestCDN, source }: FeaturedMiniProps) {
  const styles = themed.useThemedStyles();
  const open = useOpenMini(mini, source);
  const [isNew, setIsNew] = useNews(mini);
  return (
    <Touchable
      onPress={() => {
        // The news flag is read from the store only on mounting, so the dot has to be cleared by
        // hand; otherwise it would still be there when the user comes back to a list that stayed
        // mounted.
        setIsNew(false);
        open();
      }}
      style={styles.card}
    >
      <GradientBox gradient={VIOLET_TO_BLUE} style={StyleSheet.absoluteFill} />
      <View style={styles.words}>
        <View>
          <AppText numberOfLines={1} style={styles.name}>
            {mini.name}
          </AppText>
          <AppText numberOfLines={2} style={styles.description}>
            {mini.description}
          </AppText>
        </View>
        <View style={styles.button}>
          <AppText style={styles.label}>OPEN</AppText>
        </View>
      </View>
      <View style={styles.icon}>
        <MiniIcon borderRadius={24} isTestCDN={isTestCDN} mini={mini} size={96} />
        {isNew && <NewDot />}
      </View>
    </Touchable>
  );
}

/**
 * Hidden overflow cuts the gradient, which fills the card, to the rounded corners. The words
 * stretch to the card's height so that the automatic top margin can push the button to the bottom.
 * The icon's wrapper has the icon's own radius of 24, which makes the shadow fit.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    minHeight: 148,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  words: { flex: 1, alignSelf: 'stretch', rowGap: 8 },
  name: { ...Fonts.Styles.H4, lineHeight: 28, color: theme.white },
  description: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.white },
  button: {
    height: 32,
    justifyContent: 'center',
    alignSelf: 'flex-start',
    marginTop: 'auto',
    paddingHorizontal: 24,
    borderRadius: 16,
    backgroundColor: theme.white,
  },
  label: { ...Fonts.Styles.ButtonSmall, color: theme.dark },
  icon: {
    borderRadius: 24,
    transform: [{ rotate: '-6deg' }],
    boxShadow: '0 6px 16px rgba(0, 0, 0, 0.35)',
  },
}));
