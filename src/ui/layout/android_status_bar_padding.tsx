import { Platform, View } from 'react-native';
import { useAppSelector } from '@/core/store';

/** Keeps what follows from under Android's status bar. */
export function AndroidStatusBarPadding({
  backgroundColor = 'transparent',
}: {
  backgroundColor?: string;
}) {
  const height = useAppSelector((state) => state.device.statusBarHeightIncludingNotch);
  return <View style={Platform.OS === 'android' && { height, backgroundColor }} />;
}
