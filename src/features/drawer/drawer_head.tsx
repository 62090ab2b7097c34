/*
 * Shows the picture and names of the signed-in user at the top of the drawer. The user is read
 * from the store, so a changed name or picture shows here by itself. Pressing the picture asks for
 * the modal that enlarges it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openGlobalFullModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** Who is signed in. */
export function DrawerHead() {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  // Added to the padding, so that the gradient reaches the top edge while the content starts below
  // the inset: an inset of 44 gives 64.
  const { top } = useSafeAreaInsets();
  const user = useAppSelector((state) => state.auth.user);
  // Shared by the small picture and the modal, so both show the same person. Without a user both
  // fields are undefined, and the head can still be drawn.
  const person = { avatar: user?.avatar, displayName: user?.display_name };

  // The real name is tested with `!!` because React Native fails on a bare string outside a text
  // element, even a blank one.
  return (
    <LinearGradient
      colors={[theme.gradients.background[1], theme.backgroundCard]}
      style={[styles.head, { paddingTop: top + 20 }]}
    >
      <Touchable
        accessibilityLabel="Enlarge your picture"
        onPress={() => openGlobalFullModal({ modal: 'user_avatar', modalParams: person })}
      >
        <View aria-hidden>
          <Avatar {...person} isActive useGradient width={56} />
        </View>
      </Touchable>
      <View style={styles.names}>
        <AppText numberOfLines={1} style={styles.name}>
          {user?.display_name}
        </AppText>
        {!!user?.real_name && (
          <AppText numberOfLines={1} style={styles.realName}>
            {user.real_name}
          </AppText>
        )}
      </View>
    </LinearGradient>
  );
}

/**
 * The more specific sides win over `padding`: 12 below, the computed value above, and 16 left at
 * the sides.
 */
const themed = createThemedStyleSheet((theme) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16, paddingBottom: 12 },
  names: { flex: 1 },
  name: { ...Fonts.Styles.H4, color: theme.primaryText },
  realName: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
