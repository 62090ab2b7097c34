import { View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** For a page of which something stays at its top while the head, which has room for that bar, scrolls away. */
export function BelowStatusBar({ style, ...view }: ViewProps) {
  const insets = useSafeAreaInsets();
  return (
    <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>
      <View {...view} style={[style, { marginTop: insets.top }]} />
    </SafeAreaInsetsContext>
  );
}
