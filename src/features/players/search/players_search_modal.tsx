/*
 * Searches players by name and lists the answers as `PlayerListRow`s. The header writes the typed
 * text into state, `useDelayedSearch` turns it into a query, and its answer fills the list. While
 * it loads, a placeholder takes the list's place; an empty list tells a failure from a search
 * without a match. The league, where there is one, also supplies the owners and each row's action
 * button.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { queryPlayers } from '@/state/player';
import { EmptyView, FailedView } from '@/ui/feedback';
import { useDelayedSearch } from '@/ui/hooks';
import { AboveKeyboard } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useLeagueSport, useOwnedPlayers } from '@/v2/fantasy_tab/hooks';
import { PlayerListRow } from '../rows/player_list_row';
import { PlayerSearchPlaceholder } from '../tab/placeholders';

const TYPING_PAUSE = 200;

const NOBODY_FOUND = { icon: 'search', title: 'No players found' } as const;

/** Finds any player of a sport by his name. The sport is the league's, unless given. */
export function PlayersSearchModal({ leagueId, ...params }: { leagueId?: string; sport?: string }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const leagueSport = useLeagueSport(leagueId);
  // Falls back to 'nfl' when neither is known, so that the query, the calendar and the colour have
  // a sport to go by.
  const sport = params.sport ?? leagueSport ?? 'nfl';
  const calendar = useAppSelector(({ sportInfo }) => sportInfo[sport]);
  // Goes to the list's content, so that the last row can be scrolled clear of the device's bottom
  // edge.
  const paddingBottom = useAppSelector(({ device }) => device.safeAreaBottom);
  const ownedPlayers = useOwnedPlayers(leagueId);
  const [text, setText] = useState('');
  const { answer, loading, retry } = useDelayedSearch(text, TYPING_PAUSE, (prefix) =>
    dispatch(queryPlayers(prefix, sport)),
  );

  // An answer without `players` gives an empty list, and there `errors` decides between a retry
  // and "No players found". With taps persisting as "handled", a row reacts to the first tap while
  // the keyboard is open. The week falls back to 1 when it is missing or 0, since the row draws no
  // game without one.
  return (
    <AboveKeyboard style={styles.screen}>
      <DefaultHeader.ComponentWithSearch
        defaultToOpen
        hideSearchIcon
        onCloseSearch={() => navigation.goBack()}
        onSearch={setText}
        searchCancelTextColor={theme.getColorForSport(sport)}
        searchPlaceholderText="Search players"
      />
      {loading ? (
        <PlayerSearchPlaceholder />
      ) : (
        <FlashList
          contentContainerStyle={{ paddingBottom }}
          data={answer && 'players' in answer ? answer.players : []}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ player_id }) => player_id}
          ListEmptyComponent={
            answer?.errors ? (
              <FailedView onRetry={retry} title="The search didn’t work" />
            ) : (
              <EmptyView {...NOBODY_FOUND} />
            )
          }
          renderItem={({ item }) => (
            <PlayerListRow
              leagueId={leagueId}
              ownedPlayers={ownedPlayers}
              playerData={item}
              playerId={item.player_id}
              season={calendar?.season}
              seasonType="regular"
              sport={sport}
              week={calendar?.display_week || 1}
            />
          )}
        />
      )}
    </AboveKeyboard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.backgroundBase },
}));
