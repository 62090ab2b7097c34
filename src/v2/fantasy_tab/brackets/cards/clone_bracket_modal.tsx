/*
 * Lists the user's entries and, when one is pressed, makes a new entry and copies the pressed
 * one's picks into it. The copy takes two requests in a fixed order, since the second needs the
 * roster id that the first returns; a ref keeps that id between attempts. While they run, the
 * loading flag takes the press handler off every row, and the chosen id tells which row shows the
 * spinner. Each row reads its own picks from the store and asks for them when they aren't there.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { cloneTournamentPicks, createBracket, getTournamentPicks } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { OutlineButton } from '@/ui/buttons';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { SettingsMenuItem } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { counted } from '@/utils/text';
import { useLeagueValue } from '../../hooks';
import { useEntryName } from '../entry_name';

/** One of the user's entries, as the pool's standings list them. */
export interface OwnEntry {
  /**
   * Serves as the list key and as the source of the copy, so no two items may share one.
   */
  rosterId: number;
}

interface CloneBracketModalProps {
  leagueId: string;
  items: readonly OwnEntry[];
  onClose: () => void;
}

/** Makes a new entry with the picks of one that the user has. */
export function CloneBracketModal({ leagueId, items, onClose }: CloneBracketModalProps) {
  const styles = themed.useThemedStyles();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // The row pressed last. It isn't cleared when a request ends, so it marks a row as cloning only
  // together with loading.
  const [chosen, setChosen] = useState<number>();
  const { loading, send } = useSending();
  useToastClearance(FOOT_BUTTON_HEIGHT);
  // When the picks were refused, the next attempt goes into the entry that is there already.
  const created = useRef<number>(undefined);

  // Resolves to the failure of the first request or to the result of the second, so that send
  // handles both steps as one request.
  async function makeClone(sourceId: number) {
    if (created.current === undefined) {
      // Without a roster nothing is stored, so the next press tries to create the entry again.
      const { roster, ...failure } = await dispatch(createBracket(leagueId, sourceId));
      if (!roster) return failure;
      // Stored before the picks are sent. If roster 7 is made and its picks are refused, a press
      // on any row skips the creation and copies into 7; otherwise each attempt would use up
      // another entry.
      created.current = roster.roster_id;
    }
    return dispatch(cloneTournamentPicks(leagueId, sourceId, created.current));
  }
  const clone = (sourceId: number) => {
    setChosen(sourceId);
    send({
      request: () => makeClone(sourceId),
      onSuccess: (_, isHere) => isHere && onClose(),
      news: 'Your bracket has been cloned',
    });
  };

  return (
    <View style={[styles.screen, { paddingTop: top + 16, paddingBottom: bottom + 12 }]}>
      <AppText role="heading" style={styles.title}>
        Clone Bracket
      </AppText>
      <AppText style={styles.subtitle}>Select bracket to clone</AppText>
      <ScrollView
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
      >
        {items.map(({ rosterId }) => (
          <CloneBraketListItem
            disabled={loading}
            isCloning={loading && chosen === rosterId}
            key={rosterId}
            leagueId={leagueId}
            onPress={() => clone(rosterId)}
            rosterId={rosterId}
          />
        ))}
      </ScrollView>
      <OutlineButton height={48} onPress={onClose} style={styles.cancel} text="CANCEL" />
    </View>
  );
}

interface CloneBraketListItemProps {
  leagueId: string;
  rosterId: number;
  /**
   * True for one row at most, while disabled holds for all rows at once.
   */
  isCloning: boolean;
  disabled: boolean;
  onPress: () => void;
}

function CloneBraketListItem(props: CloneBraketListItemProps) {
  const { leagueId, rosterId, isCloning, disabled, onPress } = props;
  const styles = themed.useThemedStyles();
  const isHeld = useAppSelector(({ league }) => !!league.rostersInLeagueMap[leagueId]?.[rosterId]);
  // Undefined means not loaded yet. An empty record is truthy, so it counts as loaded, with 0
  // picks.
  const picks = useAppSelector(
    ({ league }) => league.tournamentPicksInLeague[leagueId]?.[rosterId],
  );
  useLoadWhenMissing(
    `picks/${leagueId}/${rosterId}`,
    (dispatch) => dispatch(getTournamentPicks(leagueId, rosterId)),
    !picks,
  );
  // Every row shows the pool's avatar; the entry's name is what tells the rows apart.
  const pool = useLeagueValue(leagueId, (league) => league);
  const name = useEntryName(leagueId, rosterId);
  // Comes after all the hooks, because React needs the same hooks in the same order on every
  // render. An entry that the store doesn't hold gets no row.
  if (!isHeld) return null;
  return (
    <View style={styles.row}>
      <SettingsMenuItem
        // Its line is there before they are, so that no row moves.
        description={picks ? counted(Object.keys(picks).length, 'pick') : ' '}
        mark={isCloning ? <ActivityIndicator accessibilityLabel="Cloning" /> : undefined}
        onPress={disabled ? undefined : onPress}
        picture={<Avatar avatar={pool?.avatar} displayName={pool?.name} width={40} />}
        title={name}
      />
    </View>
  );
}

/**
 * The scroller's flex keeps CANCEL at the foot however short the list is, and the row's hidden
 * overflow cuts the menu item to the rounded corners.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  title: { ...Fonts.Styles.Title, textAlign: 'center', color: theme.primaryText },
  subtitle: {
    ...Fonts.Styles.Body2,
    marginTop: 4,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  scroller: { flex: 1, marginTop: 24 },
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  row: { borderRadius: 16, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  cancel: { marginHorizontal: 16 },
}));
