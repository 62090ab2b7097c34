import { StyleSheet, View } from 'react-native';
import { useLocalCopy } from '../hooks/use_local_copy';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';

interface HeaderTitleProps {
  title?: string;
  /** Belongs to its title: another one is shown only with another title. */
  description?: string;
}

/** A title for the middle of a header, with a small line beneath it. */
export function HeaderTitle({ title = '', description }: HeaderTitleProps) {
  const color = useGetTheme().primaryTextColor;
  const [shown] = useLocalCopy(description, title);
  return (
    <View style={styles.slot}>
      {!!title && (
        <AppText
          accessibilityRole="header"
          color={color}
          numberOfLines={1}
          style={[styles.title, { fontSize: shown ? 16 : 18 }]}
        >
          {title}
        </AppText>
      )}
      {!!shown && (
        <AppText color={color} numberOfLines={1} style={styles.description}>
          {shown}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { flex: 1, justifyContent: 'center' },
  title: { fontFamily: Fonts.INTER_BOLD, textAlign: 'center' },
  description: { fontSize: 12, textAlign: 'center' },
});
