/*
 * Draws a list of friends as a horizontal row of pictures with names, where a press opens the
 * profile of that friend. The strip holds no state and loads nothing: the list comes from the
 * parent, and each item reads what it shows from its own friend record.
 */
import { FlatList } from 'react-native';
import { useAppNavigation } from '@/navigation';
import type { Friend } from '@/state/friend';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';

/** Friends in a row; each leads to their profile. */
export function FriendsStrip({ friends }: { friends: readonly Friend[] }) {
  return (
    <FlatList
      contentContainerStyle={themed.useThemedStyles().strip}
      data={friends}
      horizontal
      keyboardShouldPersistTaps="handled"
      keyExtractor={(friend) => friend.friend_id}
      renderItem={({ item }) => <FriendsStripItem friend={item} />}
      showsHorizontalScrollIndicator={false}
    />
  );
}

function FriendsStripItem({ friend }: { friend: Friend }) {
  const styles = themed.useThemedStyles();
  // The strip itself stands on a UserProfileScreen, so push lays another one on top, and going
  // back returns to the profile before it.
  const { push } = useAppNavigation();
  // Only the id goes along to the next screen. The name and the picture shown there come from its
  // own fetch.
  const { friend_id: userId, friend_display_name: displayName, friend_avatar: avatar } = friend;
  return (
    <Touchable onPress={() => push('UserProfileScreen', { userId })} style={styles.friend}>
      <Center style={styles.backdrop}>
        <Avatar avatar={avatar} displayName={displayName} width={48} />
      </Center>
      <AppText numberOfLines={1} style={styles.name}>
        {displayName}
      </AppText>
    </Touchable>
  );
}

/**
 * The backdrop's radius of 24 is half the avatar's width of 48, which makes its shadow round.
 * Change the two together.
 */
const themed = createThemedStyleSheet((theme) => ({
  strip: { paddingHorizontal: 14, paddingVertical: 8 },
  friend: { width: 84, alignItems: 'center', gap: 8, paddingHorizontal: 2 },
  backdrop: {
    borderRadius: 24,
    backgroundColor: theme.gray100,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
  name: { fontSize: 12, color: theme.primaryText },
}));
