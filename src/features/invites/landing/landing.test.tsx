import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import config from '@/core/config';
import { appStore } from '@/core/store';
import { type ReferringParams, setReferringBranchData } from '@/state/branch';
import { getFriends, listMyFriends } from '@/state/friend';
import type { InviteMetadata } from '@/state/invite';
import { type DemoSandbox, startDemoSandbox } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { describeInvitation } from './describe_invitation';
import { InviteScreen } from './invite_screen';
import { findInvitationKind, type InvitationKind } from './kinds';

it('takes a league of the lounge for an invitation to the picks', () => {
  expect(findInvitationKind({ type: 'league_invite', sport: 'lounge' })).toBe('picks');
  expect(findInvitationKind({ type: 'channel_invite', sport: 'lounge' })).toBe('channel');
});

it.each<[InvitationKind, InviteMetadata, string]>([
  ['draft', { rounds: 15, teams: 12, pick_timer: 60 }, '15 rounds - 12 teams - 1 min timer'],
  ['draft', { pick_timer: 90 }, '1.5 mins timer'],
  ['draft', { teams: 10 }, '10 teams'],
  ['league', { num_teams: 12, description: '10-Team  PPR 10-Team' }, '12-Team PPR 10-Team'],
  ['league', { num_teams: 8 }, '8 team league'],
])('a %s with %j reads "%s"', (kind, told, expected) => {
  expect(describeInvitation(kind, told).description).toBe(expected);
});

it.each([
  ['cbb', undefined, 'Ada has invited you to join a college basketball tournament pool.'],
  ['lck', 'post', "Ada has invited you to join a LCS Midseason Pick'em pool."],
])('a pool of %s has no description', (sport, season_type, sentence) => {
  const told = { sport, season_type, num_teams: 9, commissioner_display_name: 'Ada' };
  expect(describeInvitation('league', told)).toMatchObject({ description: undefined, sentence });
});

describe('somebody signed out', () => {
  let demo: DemoSandbox;
  beforeAll(async () => {
    demo = await startDemoSandbox();
    config.app.base_api_url = demo.sandbox.urls.api;
  });
  afterAll(() => demo.stop());

  it('can still join after having declined', async () => {
    appStore.dispatch(setReferringBranchData({ type: 'league_invite', code: 'lakeside' }));
    await renderScreen(<InviteScreen />);
    const readCode = () => appStore.getState().branch.referringParams.code;
    await screen.findByText(/Lakeside/);
    press('No, Thanks');
    expect(readCode()).toBeUndefined();
    press('JOIN LEAGUE');
    await waitFor(() => expect(readCode()).toBe('lakeside'));
  });
});

describe('somebody signed in', () => {
  const session = liveSession();
  const findLakeside = () =>
    [...session.world.leagues.values()].find(({ league }) => league.name === 'Lakeside Lineups')!;
  const arrive = async (link: ReferringParams) => {
    appStore.dispatch(setReferringBranchData(link));
    await renderScreen(<InviteScreen />);
  };

  it('accepts a friendship once, however often the button is pressed', async () => {
    await arrive({ type: 'friend_invite', code: 'friend-of-ivo' });
    await screen.findByText(/^ivokestrel wants to add you as a friend/);
    screen.getByRole('button', { name: 'Ignore the Request' });
    const accept = screen.getByRole('button', { name: 'ACCEPT' });
    fireEvent.press(accept);
    fireEvent.press(accept);
    await waitFor(() =>
      expect(appStore.getState().nativeNav).toMatchObject({
        selectedNavType: 'FRIENDS',
        selectedNavTypeId: session.idOf('ivokestrel'),
      }),
    );
    expect(appStore.getState().branch.referringParams).toEqual({});
    await appStore.dispatch(listMyFriends());
    expect(getFriends(appStore.getState()).map((one) => one.friend_display_name)).toContain(
      'ivokestrel',
    );
  });

  it('is told why a link leads nowhere, and offered the way back', async () => {
    const invitation = `type: "friend_invite", type_id: "${session.idOf('ada')}"`;
    const link = `mutation { create_invite_link(${invitation}) { code } }`;
    const own = (await session.askAs('ada', link)).data.create_invite_link.code;
    for (const roster of findLakeside().rosters.values()) roster.owner_id ??= session.idOf('ben');
    for (const [code, reason] of [
      ['last-summer', /no longer valid/],
      ['lakeside', /league is full/],
      [own, /your own/],
    ] as const) {
      await arrive({ type: 'deep_link_league_invite_code', code });
      await screen.findByText(reason);
      press('BACK TO APP');
      expect(appStore.getState().branch.referringParams).toEqual({});
      screen.unmount();
    }
  });

  it('goes from a squad’s link into the squad and to the picks, where he is asked where he is', async () => {
    await session.control('squads', {});
    const squad = [...session.world.leagues.values()].find(
      ({ league }) => league.name === 'The Long Shots',
    )!;
    const { league_id: id } = squad.league;
    const link = `mutation { create_invite_link(type: "league_invite", type_id: "${id}") { code } }`;
    const { code } = (await session.askAs('ben', link)).data.create_invite_link;
    const count = squad.members.size;

    await arrive({ type: 'league_invite', sport: 'lounge', code });
    await screen.findByText(`VUZER Squad • ${count} members`);
    screen.getByText('@ben has invited you to');
    press('PLAY NOW');
    await waitFor(() => expect(appStore.getState().branch.referringParams).toEqual({}));
    const { branch, nativeNav } = appStore.getState();
    expect([nativeNav.selectedNavType, branch.isPicksInvite]).toEqual(['SOLO_OVER_UNDER', true]);
    expect(squad.members.has(session.idOf('ada'))).toBe(true);
  });

  it('is asked nothing after declining an invitation to the picks', async () => {
    await arrive({ type: 'picks_invite' });
    expect(appStore.getState().branch.isPicksInvite).toBe(true);
    press('No, Thanks');
    const { branch, nativeNav } = appStore.getState();
    expect(branch.referringParams).toEqual({});
    expect([nativeNav.selectedNavType, branch.isPicksInvite]).toEqual([null, false]);
  });

  it('agrees to a contest’s rules before joining it', async () => {
    const state = findLakeside();
    state.league.metadata = { ...state.league.metadata, opt_in_url: 'https://tavolen.example/x' };
    await arrive({ type: 'league_invite', code: 'lakeside' });
    await screen.findByRole('checkbox');
    expect(screen.getByRole('button', { name: 'JOIN LEAGUE' })).toBeDisabled();
    press(/Official Rules/, 'checkbox');
    const sent = jest.spyOn(globalThis, 'fetch');
    press('JOIN LEAGUE');
    await waitFor(() => expect(appStore.getState().nativeNav.selectedNavType).toBe('LEAGUE'));
    const order = sent.mock.calls
      .map(([, options]) => String(options?.body).match(/accept_league_opt_in|use_code/)?.[0])
      .filter(Boolean);
    expect([...new Set(order)]).toEqual(['accept_league_opt_in', 'use_code']);
  });
});
