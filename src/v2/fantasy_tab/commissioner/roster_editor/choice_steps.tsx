/*
 * Draws the steps of the roster editor in which a team, players or draft picks are chosen. The
 * steps keep no selection of their own: they mark what `other` or `transfer.chosen` holds and
 * report each press through `onChoose` or `onToggle`. In a transfer a missing `from` or `to`
 * stands for free agency on that side. `Step` puts the same heading above each list.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector, useAppSelectorDeepEqual, useAppSelectorShallowEqual } from '@/core/store';
import { SelectablePlayerSearchList } from '@/features/players/search/selectable_player_search_list';
import { getRostersInLeague } from '@/state/league';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useKeyboardHeight } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useFuturePicksLoad } from '../../hooks';
import { DraftPickSelectList } from '../../rosters/pickers/draft_pick_select_list';
import { RosterPickerList } from '../../rosters/pickers/roster_picker_list';
import type { Team, Transfer } from './flows';
import { listPicks, listPlayers } from './holdings';

interface StepProps {
  title: string;
  description?: string;
  children: ReactNode;
}

/**
 * The children keep their position in the fragment whether or not the header is drawn. React
 * therefore doesn't remount them when the keyboard opens, and a search field among them keeps its
 * text and focus.
 */
function Step({ title, description, children }: StepProps) {
  const styles = themed.useThemedStyles();
  // Above a keyboard, what room is left belongs to the list.
  const { keyboardVisible } = useKeyboardHeight();
  return (
    <>
      {!keyboardVisible && (
        <View style={styles.header}>
          <AppText role="heading" style={styles.title}>
            {title}
          </AppText>
          {!!description && <AppText style={styles.description}>{description}</AppText>}
        </View>
      )}
      {children}
    </>
  );
}

interface TeamStepProps {
  leagueId: string;
  edited: Team;
  other?: Team;
  onChoose: (team: Team) => void;
}

/**
 * Leaves out the edited team, since it can't be its own counterpart. The members may not be loaded
 * yet, in which case the picker gets an empty map.
 */
export function TeamStep({ leagueId, edited, other, onChoose }: TeamStepProps) {
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const others = rosters.filter(({ roster_id }) => roster_id !== edited.rosterId);
  return (
    <Step title="SELECT TEAM">
      {others.length > 0 ? (
        <RosterPickerList
          onPress={(rosterId, name) => onChoose({ rosterId, name })}
          rosters={others}
          selectedRosterId={other?.rosterId}
          usersInLeagueMap={members ?? {}}
        />
      ) : (
        <EmptyView icon="people" title="There is no other team" />
      )}
    </Step>
  );
}

interface ListStepProps {
  leagueId: string;
  transfer: Transfer;
  onToggle: (item: string) => void;
}

/**
 * The order of the checks matters. Without `from` it is an addition, whatever `to` holds; with
 * `from` but no `to` it is a drop; only with both is it a move between teams, headed by the giving
 * team's name.
 */
function getPlayersHeading({ from, to }: Transfer) {
  if (!from) return { title: 'SELECT PLAYER TO ADD', description: 'Available Free Agent Players' };
  if (!to) return { title: 'SELECT PLAYER TO DROP', description: 'Drop Player To Free Agency' };
  return { title: 'SELECT PLAYERS', description: `${from.name}'s roster` };
}

interface PlayersStepProps extends ListStepProps {
  load: { loading: boolean; hasFailed: boolean; retry: () => void };
}

/**
 * Unlike the picks step, this one doesn't load anything itself: the caller passes in the state of
 * the load and the way to retry it.
 */
export function PlayersStep({ leagueId, transfer, onToggle, load }: PlayersStepProps) {
  // Compared element by element, so a newly built array with the same players causes no redraw.
  const players = useAppSelectorShallowEqual((state) =>
    listPlayers(state, leagueId, transfer.from?.rosterId),
  );
  const drawList = () => {
    // Loading and failure replace the list only while there are no players to show. During a later
    // reload the list stays, along with whatever was typed into its search.
    if (players.length === 0 && load.loading) return <LoadingView />;
    if (players.length === 0 && load.hasFailed) return <FailedView onRetry={load.retry} />;
    return (
      <SelectablePlayerSearchList
        onPress={({ player_id }) => onToggle(player_id)}
        players={players}
        selectedPlayers={transfer.chosen}
      />
    );
  };
  return <Step {...getPlayersHeading(transfer)}>{drawList()}</Step>;
}

export function PicksStep({ leagueId, transfer, onToggle }: ListStepProps) {
  // Compared by content, so picks rebuilt with the same values don't redraw the step.
  const picks = useAppSelectorDeepEqual((state) => listPicks(state, leagueId, transfer));
  const load = useFuturePicksLoad(leagueId);
  const drawList = () => {
    // Until it is known which picks were traded, every team seems to hold its own.
    if (load.loading) return <LoadingView />;
    // A failure hides the picks even if some are held, because the list can't be relied on until
    // the trades are known.
    if (load.hasFailed) return <FailedView onRetry={load.retry} />;
    if (picks.length === 0) return <EmptyView icon="ticket" title="This team has no draft picks" />;
    // `pickTradeFormat` identifies a pick both in the press and in `chosen`; another key on either
    // side would leave pressed picks unmarked.
    return (
      <DraftPickSelectList
        onPress={({ pickTradeFormat }) => onToggle(pickTradeFormat)}
        picks={picks}
        selectedPicks={transfer.chosen}
      />
    );
  };
  return (
    <Step description={`${transfer.from?.name}'s roster`} title="SELECT PICKS">
      {drawList()}
    </Step>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: {
    gap: 2,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
  },
  title: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 15, color: theme.primaryText },
  description: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
