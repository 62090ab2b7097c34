/*
 * Shows the user's own entry with its picks as the header of the pool's standings. `OwnEntries`
 * stores only which entry was chosen; the entry shown, its matches, the counts and the lock time
 * are derived from it at each render. When no match has a game yet, it asks for the playoffs and
 * shows a retry, a countdown or a spinner in place of the grid. Adding a bracket makes the new one
 * the chosen entry.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { openGlobalFullModal } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { createBracket } from '@/state/league';
import { getLolBracketScores } from '@/state/score';
import { OutlineButton } from '@/ui/buttons';
import { FailedView } from '@/ui/feedback';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { Center, Row } from '@/ui/layout';
import { Chip } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { formatMoment } from '@/utils/dates';
import { useEntryLimit, useEntryName } from '../../brackets/entry_name';
import { PicksLoader } from '../../brackets/picks_loader';
import { BracketStandings } from '../../brackets/pool/bracket_standings';
import { LeagueCountdownCard } from '../../brackets/pool/league_countdown_card';
import { PoolTicket } from '../../brackets/pool/pool_ticket';
import { usePoolStandings } from '../../brackets/pool/use_pool_standings';
import { useHasTournamentStarted } from '../../brackets/use_bracket';
import { useLeagueSeason, useLeagueSport } from '../../hooks';
import { LolBracketGrid } from './lol_bracket_grid';
import { useLolBracket } from './use_lol_bracket';

/** Four rows of matches. */
const GRID_HEIGHT = 376;
/** Keeps the room of a line that comes with the picks. */
const EMPTY_LINE = '\u00a0';

/** The user's own picks of the playoffs, and how they stand among those of the pool. */
export function LolPoolTab({ leagueId }: { leagueId: string }) {
  return (
    <BracketStandings
      header={
        <View style={layout.parts}>
          <OwnEntries leagueId={leagueId} />
          <PoolTicket leagueId={leagueId} />
        </View>
      }
      leagueId={leagueId}
    />
  );
}

function OwnEntries({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { aqua } = useAppTheme();
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  // Only a wish: it may be unset, or name an entry that is not among the user's own, and
  // `rosterId` settles what is shown.
  const [chosen, setChosen] = useState<number>();
  const { own } = usePoolStandings(leagueId);
  const limit = useEntryLimit(leagueId);
  const hasStarted = useHasTournamentStarted(leagueId);
  // Sorted by id so that the chips keep their places when the standings change. `map` has made a
  // new array, so the sort leaves `own` untouched, and the comparison is by number because the
  // default one would put 10 before 9.
  const entries = own.map(({ rosterId }) => rosterId).sort((one, other) => one - other);
  // With entries 3 and 7, choosing 7 shows 7, and no choice shows 3. Without entries it is
  // undefined, and the grid shows the playoffs alone.
  const rosterId = entries.find((id) => id === chosen) ?? entries[0];
  const matches = useLolBracket(leagueId, rosterId);
  const sport = useLeagueSport(leagueId) ?? '';
  const season = useLeagueSeason(leagueId) ?? '';
  // One match with a game is enough to make this false. An empty list counts as unknown.
  const isUnknown = matches.every(({ gameId }) => !gameId);
  // Sport and season are part of the key, so another competition counts as a load of its own.
  const playoffs = useLoadWhenMissing(
    `playoffs ${sport} ${season}`,
    (load) => load(getLolBracketScores(sport, season)),
    isUnknown,
  );
  const picked = matches.filter(({ pick }) => pick).length;
  // The earliest start, at which the picks lock: 500, none and 300 give 300. Matches without a
  // time drop out, and with no times at all the result is Infinity, which the hint below tests
  // for.
  const start = Math.min(...matches.flatMap(({ startTime }) => startTime ?? []));
  // Tells picks that have not arrived from an entry that has none: an empty set of picks counts as
  // known and is described as "0 of 8 picked".
  const areKnown = useAppSelector(
    ({ league }) =>
      rosterId !== undefined && !!league.tournamentPicksInLeague[leagueId]?.[rosterId],
  );
  const describePicks = () =>
    picked < matches.length
      ? `${picked} of ${matches.length} picked. Tap a match to pick its winner.`
      : 'All winners are picked.';
  // The limit counts the user's own entries, not those of the whole pool.
  const canAdd = !hasStarted && entries.length < limit;

  const create = () =>
    send({
      request: () => dispatch(createBracket(leagueId)),
      // Until the new entry appears among the user's own, `rosterId` stays on the first one, then
      // moves over by itself.
      onSuccess: ({ roster }) => setChosen(roster?.roster_id),
      news: 'Your bracket has been added',
    });
  // Offers all of the user's entries as sources, in the order of the chips.
  const clone = () =>
    openGlobalFullModal({
      modal: 'clone_bracket',
      modalParams: { leagueId, items: entries.map((id) => ({ rosterId: id })) },
    });

  // Failure is tested before the countdown, which would otherwise hide the retry, as a failed load
  // is no longer loading. All hooks stand above these returns, so that their order never changes.
  if (isUnknown && playoffs.hasFailed) return <FailedView isCompact onRetry={playoffs.retry} />;
  if (isUnknown && !playoffs.loading) return <LeagueCountdownCard isBracket sport={sport} />;
  // The loader is keyed by entry, so that switching chips starts it afresh. Without an entry there
  // are no picks to wait for, and the grid stands without it. The hint holds two lines from the
  // start, so the buttons below don't jump when the count or the lock time arrives.
  return (
    <View style={styles.entries}>
      {entries.length > 1 && (
        <ScrollView
          contentContainerStyle={styles.chips}
          horizontal
          keyboardShouldPersistTaps="handled"
          role="radiogroup"
          showsHorizontalScrollIndicator={false}
        >
          {entries.map((id) => (
            <EntryChip
              isChosen={id === rosterId}
              key={id}
              leagueId={leagueId}
              onPress={() => setChosen(id)}
              rosterId={id}
            />
          ))}
        </ScrollView>
      )}
      {isUnknown ? (
        <Center style={{ height: GRID_HEIGHT }}>
          <ActivityIndicator accessibilityLabel="Loading the playoffs" />
        </Center>
      ) : rosterId === undefined ? (
        <LolBracketGrid leagueId={leagueId} />
      ) : (
        <PicksLoader height={GRID_HEIGHT} key={rosterId} leagueId={leagueId} rosterId={rosterId}>
          <LolBracketGrid leagueId={leagueId} rosterId={rosterId} />
        </PicksLoader>
      )}
      {!hasStarted && rosterId !== undefined && (
        <AppText style={styles.hint}>
          {areKnown && !isUnknown ? describePicks() : EMPTY_LINE}
          {'\n'}
          {Number.isFinite(start) ? `Picks lock ${formatMoment(start)}.` : EMPTY_LINE}
        </AppText>
      )}
      {canAdd && (
        <Row style={styles.buttons}>
          {entries.length > 0 && (
            <OutlineButton
              borderColor={aqua}
              height={48}
              onPress={clone}
              style={styles.button}
              text="CLONE"
            />
          )}
          <OutlineButton
            borderColor={aqua}
            height={48}
            loading={loading}
            onPress={create}
            style={styles.button}
            text="ADD A BRACKET"
          />
        </Row>
      )}
    </View>
  );
}

interface EntryChipProps {
  leagueId: string;
  rosterId: number;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A component of its own because the name comes from a hook, which can't be called inside the loop
 * over the entries.
 */
function EntryChip({ leagueId, rosterId, isChosen, onPress }: EntryChipProps) {
  const sport = useLeagueSport(leagueId);
  const text = useEntryName(leagueId, rosterId);
  return <Chip onPress={onPress} selected={isChosen} sport={sport} text={text} />;
}

const layout = StyleSheet.create({ parts: { gap: 16, paddingTop: 12, paddingHorizontal: 12 } });

const themed = createThemedStyleSheet((theme) => ({
  entries: { gap: 12 },
  chips: { gap: 8 },
  hint: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.secondaryText },
  buttons: { gap: 12 },
  button: { flex: 1 },
}));
