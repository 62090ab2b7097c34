import { View } from 'react-native';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';

/** Marks a member who runs the league. */
export const CommishBadge = () => (
  <View aria-label="Commissioner" role="img">
    <Icon color={useAppTheme().yellow} name="shield-checkmark" size={16} />
  </View>
);
