/*
 * Lays out one entry of a reading list: a picture, then a title with its age, an optional place
 * and the text. `isUnread` adds the dot at the left edge and also recolours title and text through
 * one shared style. The row keeps no state, so marking an entry as read is up to the owner, who
 * passes the flag anew.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '../buttons';
import { Row } from '../layout';
import { AppText, RelativeTime } from '../text';
import { createThemedStyleSheet, Fonts } from '../theme';

interface InboxRowProps {
  picture: ReactNode;
  title: string;
  /** Where it was said, under the title. */
  place?: string | null;
  text: string;
  /**
   * Limits the text only, which is cut at its tail; title and place are held to one line each.
   */
  textLines?: number;
  /**
   * Null, undefined and 0 all leave the time out, so 0 can't be shown as a moment.
   */
  time?: number | null;
  isUnread: boolean;
  onPress: () => void;
  onLongPress?: () => void;
}

/** Who said what and when, in a list of things to read. */
export function InboxRow({ title, place, time, isUnread, textLines = 1, ...row }: InboxRowProps) {
  const styles = themed.useThemedStyles();
  return (
    <Touchable onLongPress={row.onLongPress} onPress={row.onPress} style={styles.row}>
      {isUnread && <View accessibilityLabel="Unread" role="img" style={styles.mark} />}
      <View aria-hidden>{row.picture}</View>
      <View style={styles.texts}>
        <Row style={styles.top}>
          <AppText numberOfLines={1} style={[styles.title, isUnread && styles.unread]}>
            {title}
          </AppText>
          {!!time && (
            <AppText style={styles.note}>
              <RelativeTime since={time} />
            </AppText>
          )}
        </Row>
        {!!place && (
          <AppText numberOfLines={1} style={styles.note}>
            {place}
          </AppText>
        )}
        <AppText
          ellipsizeMode="tail"
          numberOfLines={textLines}
          style={[styles.text, isUnread && styles.unread]}
        >
          {row.text}
        </AppText>
      </View>
    </Touchable>
  );
}

/**
 * The dot is placed absolutely inside the row's left padding of 16, from 4 to 12, so the picture
 * doesn't move when it comes or goes. `unread` has to follow `title` and `text` in the style
 * arrays, or their own colours would win.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  mark: {
    position: 'absolute',
    left: 4,
    top: 28,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.red,
  },
  texts: { flex: 1, gap: 2 },
  top: { gap: 8 },
  title: { ...Fonts.Styles.Body1Bold, flex: 1, color: theme.gray200 },
  note: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  text: { ...Fonts.Styles.Body2, lineHeight: 19, color: theme.secondaryText },
  unread: { color: theme.primaryText },
}));
