import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '../buttons';
import { useOnReturn } from '../hooks/use_on_return';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts } from '../theme';

interface RetryNoticeProps {
  text: string;
  onPress: () => void;
  /** For a place with margins of its own. */
  style?: StyleProp<ViewStyle>;
}

/** Says that a part of a page didn't load; a press tries again, and so does the connection's return. */
export function RetryNotice({ text, onPress, style }: RetryNoticeProps) {
  const styles = themed.useThemedStyles();
  useOnReturn((kind) => kind === 'network' && onPress());
  return (
    <Touchable onPress={onPress} style={[styles.notice, style]}>
      <AppText style={styles.text}>{text}</AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  notice: {
    minHeight: 44,
    margin: 12,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  text: { ...Fonts.Styles.Body2Bold, color: theme.aqua },
}));
