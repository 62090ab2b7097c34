import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { GradientButton } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';

/** In place of the daily drafts' screens. What they would draw over the app stays empty. */
export default function ClosedGame({ component }: { component?: string }) {
  const navigation = useNavigation();
  if (component) return null;
  return (
    <EmptyView icon="today" title="Daily drafts aren’t open right now">
      <GradientButton
        onPress={() => navigation.goBack()}
        style={styles.back}
        text={localize(KEYS.navigation.back)}
      />
    </EmptyView>
  );
}

const styles = StyleSheet.create({
  back: { marginTop: 16, minWidth: 180 },
});
