/*
 * Lists the given conversations and hands the whole `Dm` of a pressed row to `onChoose`. It
 * neither keeps a selection nor filters: the screen around it leaves out what is already chosen.
 * Each row works out its pictures and title from the conversation and the user's own id.
 */
import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { type Dm, getDmTitle, pickShownUsers } from '@/state/dm';
import { AvatarStack } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * Both the real height of a row and the estimate given to `FlashList`, so the two cannot drift
 * apart.
 */
const ROW_HEIGHT = 60;
/** Of three people: all names begin at one line. */
const PEOPLE_WIDTH = 60;

function ConversationRow({ dm, onPress }: { dm: Dm; onPress: () => void }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const ownId = useAppSelector((state) => state.auth.user?.user_id);
  return (
    <Touchable onPress={onPress} style={styles.row} underlayColor={theme.backgroundCard}>
      <View aria-hidden style={styles.people}>
        <AvatarStack
          avatarOffset={8}
          avatarWidth={40}
          borderColor={theme.backgroundDark}
          users={[...pickShownUsers(dm.recent_users, ownId)]}
        />
      </View>
      <AppText numberOfLines={1} style={styles.title}>
        {getDmTitle(dm, ownId)}
      </AppText>
    </Touchable>
  );
}

/** Conversations to choose from. */
export function ConversationList({ dms, onChoose }: { dms: Dm[]; onChoose: (dm: Dm) => void }) {
  // With taps persisted as 'handled', the first tap chooses a row even while the keyboard is up,
  // where by default it would only close the keyboard. Holding the visible content in place is
  // switched off, so the list does not adjust its scroll position when a chosen row leaves it.
  return (
    <FlashList
      data={dms}
      estimatedItemSize={ROW_HEIGHT}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(dm) => dm.dm_id}
      ListFooterComponent={<SafeAreaBottomContainer />}
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item }) => <ConversationRow dm={item} onPress={() => onChoose(item)} />}
    />
  );
}

/**
 * `people` has a least width, not a fixed one: a wider stack pushes its own title aside.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
  },
  people: { minWidth: PEOPLE_WIDTH },
  title: { flex: 1, fontFamily: Fonts.INTER_BOLD, fontSize: 15, color: theme.primaryText },
}));
