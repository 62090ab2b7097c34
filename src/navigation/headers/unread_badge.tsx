import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** How much waits for the user, at the corner of the picture that it is laid over. */
export function UnreadBadge({ borderColor }: { borderColor: string }) {
  const styles = themed.useThemedStyles();
  const unread = useAppSelector((state) => state.auth.user?.notifications?.unread_dms ?? 0);
  if (unread <= 0) return null;
  return (
    <View style={[styles.badge, { borderColor }]}>
      <AppText style={styles.text}>{unread > 99 ? '99+' : unread}</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  badge: {
    position: 'absolute',
    top: -5,
    right: -10,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    backgroundColor: theme.red,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    pointerEvents: 'none',
  },
  text: { fontFamily: Fonts.INTER_BOLD, fontSize: 9, color: theme.white },
}));
