/*
 * Draws people as rows of one fixed height, a picture beside a name, and hands the pressed person
 * to the caller. The list keeps no state of its own: whoever renders it supplies the people, and
 * tells through `isFruitless` and `onRetry` what an empty list means. The row is exported too, so
 * it can be drawn outside this list.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { EmptyView, FailedView } from '@/ui/feedback';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { Person } from '../message_people';

/**
 * Serves both as the real height of a row and as the list's estimate of it, so the estimate stays
 * right when the height is changed here.
 */
const ROW_HEIGHT = 64;

export function UserResultItem({ user, onPress }: { user: Person; onPress: () => void }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  return (
    <Touchable onPress={onPress} style={styles.row} underlayColor={theme.backgroundCard}>
      <View aria-hidden>
        <Avatar
          avatar={user.avatar}
          backgroundColor={theme.backgroundDark}
          displayName={user.display_name}
          useGradient
          width={48}
        />
      </View>
      <AppText numberOfLines={1} style={styles.name}>
        {user.display_name}
      </AppText>
    </Touchable>
  );
}

interface PeopleListProps {
  people: readonly Person[];
  onChoose: (person: Person) => void;
  header?: ReactElement;
  /** A search has ended, and found nobody. */
  isFruitless?: boolean;
  /** Given when that is because it has failed. */
  onRetry?: () => void;
}

/** People to choose from. A press counts at once, also while the keyboard is up. */
export function PeopleList({ people, onChoose, header, isFruitless, onRetry }: PeopleListProps) {
  // Drawn only when the list is empty and `isFruitless` is set. While a search still runs, an
  // empty list therefore stays blank below its header. Once it has ended, the mere presence of
  // `onRetry` picks the failure view, so it must be left out after a search that worked.
  const nobody = onRetry ? (
    <FailedView onRetry={onRetry} />
  ) : (
    <EmptyView icon="search" title="Nobody found" />
  );
  return (
    <FlashList
      data={people}
      estimatedItemSize={ROW_HEIGHT}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(person) => person.user_id}
      ListEmptyComponent={isFruitless ? nobody : null}
      ListFooterComponent={<SafeAreaBottomContainer />}
      ListHeaderComponent={header}
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item }) => <UserResultItem onPress={() => onChoose(item)} user={item} />}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
  },
  name: { ...Fonts.Styles.Body1Bold, flex: 1, lineHeight: 22, color: theme.primaryText },
}));
