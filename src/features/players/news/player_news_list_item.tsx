/*
 * Draws one news item as title, description, source line and analysis, leaving out each of these
 * texts that is empty. NEWS_CARD is exported so that neighbouring news views can give their
 * placeholders and empty texts the same box.
 */
import { View } from 'react-native';
import type { PlayerNews } from '@/state/player';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { NewsSourceLine } from './news_source_line';
import { hasSomethingToSay } from './use_player_news';

export const NEWS_CARD = { marginHorizontal: 16, borderRadius: 8, backgroundColor: '#2C3749' };

interface PlayerNewsListItemProps {
  item?: PlayerNews | null;
  /** On a card of its own. */
  showBorder?: boolean;
}

export function PlayerNewsListItem({ item, showBorder }: PlayerNewsListItemProps) {
  const styles = themed.useThemedStyles();
  // The guard also narrows the type, so the metadata can be destructured below without a null
  // check. It asks for a title or a description: an item that has just an analysis draws nothing,
  // not even its source line.
  if (!hasSomethingToSay(item)) return null;
  const { title, description, analysis } = item.metadata;
  return (
    <View style={[styles.item, showBorder && NEWS_CARD]}>
      {!!title && <AppText style={styles.title}>{title}</AppText>}
      {!!description && <AppText style={styles.text}>{description}</AppText>}
      <NewsSourceLine item={item} />
      {!!analysis && (
        <View style={styles.analysis}>
          <AppText style={styles.text}>
            <AppText style={styles.lead}>Analysis:</AppText> {analysis}
          </AppText>
        </View>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  item: { gap: 6, padding: 15 },
  title: { ...Fonts.Styles.Body1Bold, lineHeight: 22, color: theme.primaryText },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.gray200 },
  analysis: { paddingLeft: 10, borderLeftWidth: 4, borderLeftColor: '#2196f3' },
  lead: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
}));
