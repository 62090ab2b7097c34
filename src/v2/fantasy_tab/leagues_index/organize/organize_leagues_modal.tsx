/*
 * Lets the user drag leagues into order and move them between an active and an archived list. It
 * works on a copy in local state, taken from the store when the modal mounts. Each change replaces
 * that copy with a new order, and DONE sends the place of every league in it. Leaving without DONE
 * drops the changes.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leagueListImages } from '@/assets/catalogues/league_list';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getLeaguesAndArchivedData, updateLeagueOrdering } from '@/state/league';
import { SortableList } from '@/ui/drag/sortable_list';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { IllustratedNote } from '../illustrated_note';
import { isFantasyLeague } from '../listed_leagues';
import { archive, type LeagueOrder, move, restore, toOrderMap } from './league_order';
import { ActiveRow, ArchivedRow } from './organize_rows';

/**
 * Used for the page and for the sortable list, so active and archived cards stand equally far
 * apart.
 */
const GAP = 8;

/** Puts the user's leagues in order, and hides some. Nothing is saved before "DONE". */
export function OrganizeLeaguesModal() {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // The scroll view and the sortable list inside it share this ref.
  const listRef = useAnimatedRef<Animated.ScrollView>();
  const { activeLeagues, archivedLeagues } = useAppSelector(getLeaguesAndArchivedData);
  // The initializer runs once, so a later change in the store doesn't disturb an arrangement under
  // way. Leagues filtered out here are also missing from the map that is sent, which leaves their
  // order unmentioned.
  const [saved] = useState<LeagueOrder>(() => ({
    active: activeLeagues.filter(isFantasyLeague),
    archived: archivedLeagues.filter(isFantasyLeague),
  }));
  // Starts as the very object in `saved`, which `finish` relies on to tell whether anything was
  // done.
  const [order, setOrder] = useState(saved);

  const finish = async () => {
    // Goes back first, so the user doesn't wait for the request; a failure is told by a toast
    // afterwards.
    navigation.goBack();
    // Compares objects, not contents. With no step taken nothing is sent, but archiving a league
    // and restoring it makes a new order and is saved, even if the places come out the same.
    if (order === saved) return;
    const { errors } = await dispatch(updateLeagueOrdering(toOrderMap(order)));
    showNetworkActionFailureToastIfNeeded({ errors });
  };

  // `onMove` builds on the order held when it is applied, so moves in quick succession add up. Its
  // indexes count within the active list alone. Each section shows its own note when it is empty,
  // so both headers stay in place.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        centerContent={<View />}
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        rightContent={<DefaultHeader.TextButton onPress={finish} text="DONE" />}
      />
      <Animated.ScrollView keyboardShouldPersistTaps="handled" ref={listRef}>
        <View style={[styles.content, { paddingBottom: bottom + 24 }]}>
          <AppText accessibilityRole="header" style={styles.title}>
            Organize Groups
          </AppText>
          <AppText style={styles.text}>
            Hold and drag to order your leagues however you want, or tap the box to archive any that
            you don’t want to see.
          </AppText>
          <SectionHeaderRow containerStyle={styles.section} title="ACTIVE" />
          {order.active.length === 0 && <AppText style={styles.text}>No active leagues</AppText>}
          <SortableList
            items={order.active}
            keyExtractor={({ league_id }) => league_id}
            onMove={(from, to) => setOrder((held) => move(held, from, to))}
            renderRow={(league, onStep) => (
              <ActiveRow
                league={league}
                onPress={() => setOrder(archive(order, league))}
                onStep={onStep}
              />
            )}
            rowGap={GAP}
            scrollableRef={listRef}
          />
          <SectionHeaderRow containerStyle={styles.section} title="ARCHIVED" />
          {order.archived.map((league) => (
            <ArchivedRow
              key={league.league_id}
              league={league}
              onPress={() => setOrder(restore(order, league))}
            />
          ))}
          {order.archived.length === 0 && (
            <IllustratedNote
              icon="archive-outline"
              picture={leagueListImages.archive}
              text="Pack up leagues to hide them"
            />
          )}
        </View>
      </Animated.ScrollView>
    </View>
  );
}

/**
 * `content` fills a narrow window and stops at 640 in a wide one, where `alignSelf` centres it. It
 * brings the side padding for everything within, so `section` sets its own to 0; otherwise the
 * headers would stand further in than the cards.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  content: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: GAP, paddingHorizontal: 16 },
  title: { ...Fonts.Styles.H3, color: theme.primaryText },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.secondaryText },
  section: { paddingHorizontal: 0, paddingTop: 16, paddingBottom: 0 },
}));
