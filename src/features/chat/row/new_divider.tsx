import { View } from 'react-native';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** Stands above the first message that the user has not read. */
export function NewDivider() {
  const styles = themed.useThemedStyles();
  return (
    <Row style={styles.divider}>
      <View style={styles.line} />
      <AppText style={styles.label}>New</AppText>
      <View style={styles.line} />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  divider: { gap: 8, marginTop: 10, marginBottom: 2 },
  line: { flex: 1, height: 1, opacity: 0.6, backgroundColor: theme.salmon },
  label: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, color: theme.salmon },
}));
