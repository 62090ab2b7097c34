/*
 * Shows the playoff brackets by seed and lets the commissioner move teams between seeds. The order
 * on screen is a list of roster ids, best first: it comes from the saved ranks or the standings
 * until a swap in TeamPairs puts a changed copy into `chosen`. Saving sends that list with a
 * parallel list of ranks, then loads the brackets again so that they match the new seeds. The
 * reset takes the same path with zeros for ranks. Swaps stay local until the page is saved.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  countLowerBracketTeams,
  getPlayoffBracketConfiguration,
  getSortedPlayoffSeedRostersInDivisions,
} from '@/rules/playoffs';
import {
  getLeaguePlayoffBracket,
  getLeagueStandings,
  type League,
  type Roster,
  updateLeagueCustomStandings,
} from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { SettingsSection } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { exchange } from '@/utils/lists';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { SettingsPage } from '../form/settings_page';
import { type TeamPair, TeamPairs } from './team_pairs';

/**
 * Serves both as a warning while seeding is open and as the page's note once the time has passed.
 */
const DEADLINE = 'You cannot update after the first week of playoffs.';

/**
 * A rank of 0 stands for "not set", which lets `some(rankOf)` ask whether any team has a rank of
 * its own.
 */
const rankOf = ({ settings }: Roster) => settings?.rank ?? 0;

/** The best team first: as the commissioner has set them, else by the table. */
function seedRosters(league: League | undefined, standings: readonly Roster[]): readonly Roster[] {
  // One rank above 0 is enough to sort by rank. The list is copied first because `sort` works in
  // place and the standings belong to the store.
  if (standings.some(rankOf)) return [...standings].sort((one, two) => rankOf(one) - rankOf(two));
  return league?.settings.divisions ? getSortedPlayoffSeedRostersInDivisions(standings) : standings;
}

/** Lets the commissioner put any team at any seed, until the first week of the playoffs is over. */
export function EditLeaguePlayoffSeedingScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isCommish = useIsCommish(leagueId);
  const league = useLeagueValue(leagueId, (held) => held);
  const standings = useAppSelector((state) => getLeagueStandings(state, leagueId).rosters);
  const lowerBracket = useAppSelector(
    (state) => state.league.playoffsInLeague[leagueId]?.loserBracket,
  );
  const loadBrackets = () => dispatch(getLeaguePlayoffBracket(leagueId, { staleTime: 0 }));
  const { loading, hasFailed, retry } = useLoadWhenMissing(`seeding/${leagueId}`, loadBrackets);
  const [chosen, setChosen] = useState<readonly number[]>();
  const resetting = useSending();

  // Index 0 is the first seed. Until something is swapped the order is worked out on each render,
  // so it follows the standings; from the first swap on, `chosen` holds the complete order and the
  // standings no longer alter it.
  const seeds = chosen ?? seedRosters(league, standings).map(({ roster_id }) => roster_id);
  const { leg, playoff_week_start: start } = league?.settings ?? {};
  // The starting week itself still counts as open: with a start of 15, legs 14 and 15 pass and 16
  // doesn't. A missing or zero leg or start closes the form.
  const isOpen = !!leg && !!start && leg <= start;
  // The deadline is given as the reason only if both weeks are known; otherwise there is nothing
  // to seed yet.
  const closedNote = isOpen ? undefined : leg && start ? DEADLINE : 'No playoffs are planned yet';
  const hasOwnSeeds = standings.some(rankOf);

  // `ranks[i]` belongs to the team at `seeds[i]`, so both lists must have the same length and
  // order.
  const save = async (ranks: number[]) => {
    const answer = await dispatch(updateLeagueCustomStandings(leagueId, seeds, ranks));
    // The brackets are loaded again only after an update without errors. The answer is returned
    // either way, so that the caller can see the errors.
    if (!answer.errors) await loadBrackets();
    return answer;
  };
  const reset = () =>
    resetting.send({
      // Zero for every team clears the ranks, after which `seedRosters` falls back to the
      // divisions or the table.
      request: () => save(seeds.map(() => 0)),
      onSuccess: () => leaveScreen(navigation),
      toast: { icon: 'success', text: 'Saved!' },
    });

  const renderBrackets = () => {
    if (loading) return <LoadingView />;
    if (hasFailed)
      return <FailedView message="Error, league data could not be loaded." onRetry={retry} />;
    // The pairs are given as ranks, not teams, so a swap changes who stands in a place but never
    // the shape of the bracket.
    const config = getPlayoffBracketConfiguration(
      league?.settings,
      countLowerBracketTeams(lowerBracket),
    );
    // Ranks count from 1 and the list from 0: rank 3 reads `seeds[2]` and is captioned "3rd Seed".
    // Without a rank the place stays empty, which TeamPairs shows as a bye.
    const placeOf = (rank?: number) =>
      rank ? { rosterId: seeds[rank - 1], caption: `${getOrdinalFromNumber(rank)} Seed` } : {};
    const brackets = { 'Upper Bracket': config?.upper, 'Lower Bracket': config?.lower };
    return (
      <>
        {isOpen && <AppText style={styles.note}>{DEADLINE}</AppText>}
        {isOpen && <AppText style={styles.note}>Tap on a team to edit the matchup</AppText>}
        {isOpen && hasOwnSeeds && (
          <OutlineButton
            height={48}
            loading={resetting.loading}
            onPress={reset}
            style={styles.reset}
            text="Reset to Default"
          />
        )}
        {isOpen &&
          Object.entries(brackets).map(
            ([title, matches = []]) =>
              matches.length > 0 && (
                <SettingsSection key={title} title={title}>
                  <TeamPairs
                    leagueId={leagueId}
                    onSwap={(rosterId, other) => setChosen(exchange(seeds, rosterId, other))}
                    pairs={matches.map(
                      ({ topRank, bottomRank }): TeamPair => [
                        placeOf(topRank),
                        placeOf(bottomRank),
                      ],
                    )}
                  />
                </SettingsSection>
              ),
          )}
      </>
    );
  };

  // Saving numbers the teams by their place in the list: seeds [7, 3, 9] go out with ranks [1, 2,
  // 3].
  return (
    <SettingsPage
      // The present order can be saved too: it then stays, whoever wins.
      canSave
      isChanged={!!chosen}
      isEditable={isCommish}
      isGone={!league}
      save={() => save(seeds.map((_, index) => index + 1))}
      lateNote={closedNote}
      saveText="UPDATE"
      title="Update Seeding"
    >
      {renderBrackets()}
    </SettingsPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  note: { ...Fonts.Styles.Body2, marginHorizontal: 16, color: theme.secondaryText },
  reset: { marginTop: 16, marginHorizontal: 16 },
}));
