import { View } from 'react-native';
import { openExternalLink } from '@/core/prompts';
import type { PlayerNews } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText, RelativeTime } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const WORDMARKS: Partial<Record<string, string>> = {
  fantasy_pros: 'FantasyPros',
  rotowire: 'RotoWire',
  rotoballer: 'RotoBaller',
};

const WEB_ADDRESS = /^https?:\/\//i;

/** Who wrote an item and when; it leads to the whole article, if that is on the web. */
export function NewsSourceLine({ item: { source, published, metadata } }: { item: PlayerNews }) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const wordmark = WORDMARKS[source];
  const words = (
    <>
      {!!wordmark && <AppText style={styles.wordmark}>{wordmark}</AppText>}
      <AppText style={styles.time}>
        <RelativeTime since={published} />
      </AppText>
    </>
  );
  if (!WEB_ADDRESS.test(metadata.url ?? '')) return <View style={styles.line}>{words}</View>;
  return (
    <Touchable
      accessibilityRole="link"
      hitSlop={10}
      onPress={() => openExternalLink(metadata.url)}
      style={styles.line}
    >
      {words}
      <Icon color={secondaryText} name="open-outline" size={12} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    minHeight: 24,
  },
  wordmark: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 12, color: theme.gray200 },
  time: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
