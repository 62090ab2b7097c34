import { StyleSheet, View, type ViewProps } from 'react-native';
import { useIsCramped } from '../hooks/use_is_cramped';

/** What stands above or below a field, and is away while a keyboard leaves room for that alone. */
export const GivesWay = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[style, useIsCramped() && styles.away]} />
);

const styles = StyleSheet.create({ away: { display: 'none' } });
