/*
 * Tests the season settings screens against a simulated session, and the correction helpers on
 * their own. The screen tests load a league into the store, render a screen, act as the user would
 * and then compare what the session's world has saved, so they cover the whole way from a press to
 * the stored league. Toasts tell when a save is done, and assertions on saved data come after that
 * wait.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getTeamName } from '@/rules/teams';
import {
  getLeagueDetail,
  getLeagueStandings,
  getTeamOwner,
  type League,
  onLeagueMatchupLegUpdated,
} from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreenWithLayers } from '@/test/render_screen';
import { press } from '@/test/user';
import { formatCorrection, listCorrections } from './corrections';
import { EditLeaguePlayoffSeedingScreen } from './edit_league_playoff_seeding_screen';
import { EditScheduleMatchupsScreen } from './edit_schedule_matchups_screen';
import { StatCorrectionSettingsScreen } from './stat_correction_settings_screen';

const session = liveSession();
/**
 * `toasts()` returns the texts shown so far, so a second save in the same test is expected to add
 * a second 'Saved!'.
 */
const { sayYes, toasts } = recordBus();

/**
 * Loads the league's detail for the present leg first, because the screens read the league from
 * the store.
 */
async function open(name: string) {
  const { league_id: leagueId, settings, sport } = findLeague(name);
  await appStore.dispatch(getLeagueDetail(leagueId, [settings.leg!], false, sport));
  const nameOf = (rosterId: number) =>
    getTeamName(getTeamOwner(appStore.getState(), leagueId, rosterId), rosterId);
  /** Presses a team's place, and then another team in the sheet. */
  const replace = async (place: Parameters<typeof fireEvent.press>[0], rosterId: number) => {
    // The sheet opens on the first press; the team is then looked up inside the sheet, since its
    // name may also stand in the pairs behind it.
    fireEvent.press(place);
    const sheet = await screen.findByLabelText('Choose a team');
    const team = await within(sheet).findByText(nameOf(rosterId));
    // The async `act` lets the updates that follow the press settle before the test goes on.
    await act(async () => fireEvent.press(team));
  };
  // `saved` is the league in the session's world, not the store's, so it shows what a save really
  // sent.
  return { leagueId, settings, replace, saved: session.world.leagues.get(leagueId)! };
}

it('puts another team at a seed, and the brackets follow', async () => {
  const { leagueId, saved, replace } = await open('Sunday Supper Club');
  const standings = getLeagueStandings(appStore.getState(), leagueId).rosters;
  const ids = standings.map(({ roster_id }) => roster_id);
  // Reads the ranks of the teams that stood fifth, second and first before the change.
  const ranks = () => [4, 1, 0].map((place) => saved.rosters.get(ids[place])!.settings.rank);
  renderScreenWithLayers(<EditLeaguePlayoffSeedingScreen leagueId={leagueId} />);
  await replace(await screen.findByText('1st Seed'), ids[4]);
  press('UPDATE');
  await waitFor(() => expect(toasts()).toEqual(['Saved!']));
  // Fifth and first have changed places, and the second team has kept its own: 1, 2 and 5.
  expect(ranks()).toEqual([1, 2, 5]);
  const { bracket } = appStore.getState().league.playoffsInLeague[leagueId];
  expect(bracket.some(({ t1 }) => t1 === ids[4])).toBe(true);

  press('Reset to Default');
  // Zeros mean that no team has a rank of its own any more.
  await waitFor(() => expect(ranks()).toEqual([0, 0, 0]));
});

it('lets two teams change opponents in a week to come, and draws all weeks anew', async () => {
  const { leagueId, settings, saved, replace } = await open('Sunday Supper Club');
  const week = settings.leg! + 1;
  const opponentsIn = (of: number) =>
    [...saved.legs.get(of)!.values()].map(({ matchup_id: id }) => id);
  const legs = saved.legs.get(week)!;
  // Keeps one leg of each matchup, so `first` and `other` come from different matchups and a swap
  // between them gives both a new opponent.
  const [first, other] = [...legs.values()].filter(
    ({ matchup_id: id }, index, all) => all.findIndex((leg) => leg.matchup_id === id) === index,
  );
  // The ids are noted as plain values because `first` and `other` are read again after the save,
  // when they should have traded them.
  const before = [first.matchup_id, other.matchup_id];
  // The week before the edited one is the control: editing a single week must leave it alone,
  // while the draw must change it.
  const present = opponentsIn(week - 1);

  renderScreenWithLayers(<EditScheduleMatchupsScreen leagueId={leagueId} />);
  fireEvent.press(await screen.findByText(`WEEK ${week}`));
  const owner = getTeamOwner(appStore.getState(), leagueId, first.roster_id)!;
  await replace(screen.getByText(owner.display_name), other.roster_id);
  press('SAVE');
  await waitFor(() => expect(toasts()).toEqual(['Saved!']));
  expect([other.matchup_id, first.matchup_id]).toEqual(before);
  expect(opponentsIn(week - 1)).toEqual(present);

  press('Draw all weeks anew');
  await sayYes();
  await waitFor(() => expect(toasts()).toEqual(['Saved!', 'Saved!']));
  expect(opponentsIn(week - 1)).not.toEqual(present);
});

it('shows the corrections of a week that counted in the league', async () => {
  const { leagueId, settings } = await open('Sunday Supper Club');
  // One team's week is held, and says nothing about the others.
  const leg = { round: settings.last_scored_leg!, roster_id: 1, starters: [] };
  appStore.dispatch(onLeagueMatchupLegUpdated(leagueId, leg));
  renderScreenWithLayers(<StatCorrectionSettingsScreen leagueId={leagueId} />);
  // Matches a line's values before and after, such as "8 → 10". At least one must be found,
  // whatever the sample's figures are.
  expect((await screen.findAllByText(/^\d+ → \d+$/)).length).toBeGreaterThan(0);
});

it('lists what a league scores of its starters’ corrections, the user’s own first', () => {
  const league = {
    sport: 'nfl',
    scoring_settings: { rec_yd: 0.1, pass_int: -2, rec: 0 },
  } as unknown as League;
  // Each player tests one rule. 4018 gains 2 yards at 0.1, so 0.2 points; 96 has no earlier value,
  // which counts as 0, and loses its `rec` line because that scores 0; 7 has only such a line and
  // drops out; 8 didn't start; 5000 is the user's own.
  const corrections = {
    4018: { rec_yd: [8, 10] },
    96: { pass_int: [null, 1], rec: [3, 4] },
    7: { rec: [1, 2] },
    8: { rec_yd: [1, 2] },
    5000: { rec_yd: [10, 8] },
  } as const;
  const players = listCorrections(league, corrections, {
    all: ['4018', '96', '7', '5000'],
    own: ['5000'],
  });
  // JavaScript lists whole-number keys in ascending order, so 96 comes before 4018 although it is
  // written after it. 5000 leads only because it is the user's own.
  expect(players.map(({ playerId }) => playerId)).toEqual(['5000', '96', '4018']);
  expect(players[1].lines).toMatchObject([{ key: 'pass_int', before: 0, after: 1, points: -2 }]);
  // 0.04 rounds to "0.0" and so gets no plus sign, while an exact 0 becomes a dash.
  expect([0, 0.04, 0.2, -2].map(formatCorrection)).toEqual(['-', '0.0', '+0.2', '-2.0']);
});
