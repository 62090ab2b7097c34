import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getPlayerName } from '@/rules/players';
import { getDraft } from '@/state/draft';
import {
  getLeague,
  getLeagueDetail,
  getLeagueRosters,
  getMyRosterId,
  setRosterKeepers,
} from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { EditLeagueKeepersScreen } from './edit_league_keepers_screen';
import { EditLeagueTeamScreen } from './edit_league_team_screen';
import { LeagueAlertPrefScreen } from './league_alert_pref_screen';

const session = liveSession();
const { lastPosted, toasts } = recordBus();

async function open(name: string) {
  const { league_id: leagueId } = findLeague(name);
  await appStore.dispatch(getLeagueRosters(leagueId, true));
  const rosterId = getMyRosterId(appStore.getState(), leagueId)!;
  const saved = session.world.leagues.get(leagueId)!;
  return {
    leagueId,
    rosterId,
    roster: saved.rosters.get(rosterId)!,
    member: saved.members.get(session.idOf('ada'))!,
    players: Object.values(
      appStore.getState().league.rostersInLeagueMap[leagueId][rosterId].player_map!,
    ),
  };
}

it('saves a team’s new name and nicknames, and nobody else’s', async () => {
  const { leagueId, roster, member, players } = await open('Sunday Supper Club');
  const before = { ...roster.metadata };
  renderScreen(<EditLeagueTeamScreen leagueId={leagueId} />);
  typeInto('Team name', 'x'.repeat(26));
  press('SAVE');
  expect(lastPosted('alert')!.message).toBe('Team name can only be a max of 25 chars');

  typeInto('Team name', `  ${'x'.repeat(25)} `);
  const [player] = players.filter(({ player_id: id }) => !before[`p_nick_${id}`]);
  typeInto(`Nickname of ${getPlayerName(player)}`, 'Spud');
  const otherDevice = { p_nick_1: 'Ace' };
  Object.assign(roster.metadata, otherDevice);
  press('SAVE');
  await waitFor(() => expect(toasts()).toEqual(['Saved!']));
  expect(member.metadata.team_name).toBe('x'.repeat(25));
  expect(roster.metadata).toEqual({
    ...before,
    ...otherDevice,
    [`p_nick_${player.player_id}`]: 'Spud',
  });
});

it('keeps no more players than the league allows, and says why the server won’t', async () => {
  const { leagueId, rosterId, roster, players } = await open('Finders Keepers');
  const limit = session.world.leagues.get(leagueId)!.league.settings.max_keepers ?? 1;
  roster.keepers = [];
  renderScreen(<EditLeagueKeepersScreen leagueId={leagueId} rosterId={rosterId} />);
  await screen.findByText(`0/${limit}`);
  const marks = screen.getAllByRole('checkbox');
  expect(marks).toHaveLength(players.length);
  for (const mark of marks.slice(0, limit + 1)) fireEvent.press(mark);
  screen.getByText(`${limit}/${limit}`);

  await session.control('refuse', { operation: 'roster_set_keepers', message: 'Too late.' });
  press('SAVE');
  await waitFor(() => expect(lastPosted('alert')!.message).toBe('Too late.'));
  press('SAVE');
  await waitFor(() => expect(roster.keepers).toHaveLength(limit));
});

it('only shows a member’s keepers after their deadline', async () => {
  const { leagueId, rosterId, roster, member, players } = await open('Finders Keepers');
  const { league } = session.world.leagues.get(leagueId)!;
  const [kept, other] = players;
  roster.keepers = [kept.player_id];
  member.is_owner = false;
  Object.assign(league, { status: 'pre_draft', metadata: { keeper_deadline: '1' } });
  await appStore.dispatch(getLeague(leagueId, true));
  await appStore.dispatch(getLeagueDetail(leagueId, [league.settings.leg], false, league.sport));
  await appStore.dispatch(getDraft(league.sport, league.draft_id!));
  renderScreen(<EditLeagueKeepersScreen leagueId={leagueId} />);

  await screen.findByText('The keeper deadline has passed');
  expect(screen.queryByText('SAVE')).not.toBeOnTheScreen();
  await screen.findByText(new RegExp(kept.last_name!));
  expect(screen.queryByText(new RegExp(other.last_name!))).not.toBeOnTheScreen();
  const save = () => appStore.dispatch(setRosterKeepers(leagueId, rosterId, [other.player_id]));
  expect((await save()).errors).toEqual(['The keeper deadline has passed.']);
  member.is_owner = true;
  expect((await save()).errors).toBeUndefined();
});

it('turns a league’s alerts off one by one', async () => {
  const { leagueId, member } = await open('Hardwood Social');
  renderScreen(<LeagueAlertPrefScreen leagueId={leagueId} />);
  fireEvent(screen.getByLabelText('Chat Messages'), 'valueChange', false);
  await waitFor(() => expect(member.metadata.allow_pn).toBe('off'));
  expect(member.metadata.mention_pn).toBeUndefined();
});
