import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppTheme } from '../theme';

interface DashedRuleProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A thin line across its parent. */
export function DashedRule({ color, style }: DashedRuleProps) {
  const { gray400 } = useAppTheme();
  return (
    <View style={[styles.rule, style]}>
      <View style={[styles.dashes, { borderColor: color ?? gray400 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Phones dash only a border that goes all around: this shows the top of one.
  rule: { height: StyleSheet.hairlineWidth, overflow: 'hidden' },
  dashes: { height: 4, borderWidth: 1, borderStyle: 'dashed' },
});
