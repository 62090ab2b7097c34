import '@/test/whole_store';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { LEAGUE_TYPE } from '@/constants/league';
import { appStore } from '@/core/store';
import { type Draft, onDraftUpdated } from '@/state/draft';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { RoomProvider } from '../room/room_provider';
import { DraftBanners } from './draft_banners';
import { DraftboardHeader } from './draftboard_header';
import { DraftboardTimer } from './draftboard_timer';

const { lastPosted } = recordBus();
const { dispatch, getState } = appStore;

const MOCK: Draft = {
  draft_id: 'd',
  type: 'snake',
  status: 'drafting',
  sport: 'nfl',
  season: '2026',
  season_type: 'regular',
  creators: ['ada'],
  draft_order: { ada: 1 },
  settings: { teams: 2, rounds: 2, pick_timer: 60 },
  metadata: { name: 'Practice' },
  usersInDraft: [{ user_id: 'ada' }, { user_id: 'ben' }],
  draftPicks: [],
};

const signIn = (userId: string) =>
  dispatch({ type: 'auth/LOGIN_COMPLETED', token: 't', user: { user_id: userId } });

const openRoom = () =>
  renderScreen(
    <RoomProvider draftId="d" isReady sport="nfl">
      <DraftboardHeader />
      <DraftBanners />
    </RoomProvider>,
  );

const HOST = 'ada';
const GUEST = 'ben';
const SETTINGS = 'Draft settings';
const SOUND = 'Mute sounds';
const LINK = 'Copy link';
const DOUBLE = 'Duplicate draft';
const NOTICES = 'Notification settings';

it.each([
  [
    HOST,
    { status: 'pre_draft' },
    ['Start Mock Draft', SETTINGS, SOUND, LINK, DOUBLE, NOTICES, 'Delete draft'],
  ],
  [
    HOST,
    { status: 'paused' },
    ['Resume draft', SETTINGS, SOUND, LINK, DOUBLE, NOTICES, 'Delete draft'],
  ],
  [
    HOST,
    { type: 'auction' },
    [
      'Pause draft',
      'End draft',
      'End phase',
      SETTINGS,
      SOUND,
      LINK,
      DOUBLE,
      NOTICES,
      'Delete draft',
    ],
  ],
  [
    HOST,
    { status: 'complete' },
    [SETTINGS, SOUND, LINK, 'Turn into a league', DOUBLE, NOTICES, 'Delete draft'],
  ],
  [GUEST, {}, [SETTINGS, SOUND, LINK, DOUBLE, 'Leave draft', NOTICES]],
  [HOST, { league_id: '1' }, ['Pause draft', 'End draft', SETTINGS, SOUND, LINK, NOTICES]],
  [GUEST, { metadata: { contest_type: 'daily_draft' } }, [SOUND, NOTICES]],
] as const)('offers %s of a draft with %j what is possible', async (userId, details, titles) => {
  signIn(userId);
  dispatch(onDraftUpdated({ ...MOCK, ...details }));
  await openRoom();
  await press('Draft menu');
  expect(getState().nativeUI.popUpMenuOptions.map(({ title }) => title)).toEqual(titles);
});

it('has whoever nominates on the clock, until the others bid', async () => {
  signIn(HOST);
  const nominating = { nominating_slot: '1', nominating_user_id: HOST };
  const tell = (metadata: object, settings = MOCK.settings) =>
    dispatch(
      onDraftUpdated({
        ...MOCK,
        settings,
        type: 'auction',
        metadata: { ...nominating, ...metadata },
      }),
    );
  tell({});
  await openRoom();
  expect(screen.getByText('ON THE CLOCK')).toBeOnTheScreen();
  act(() => {
    tell({ nominated_player_id: '1', offering_slot: '2' });
  });
  expect(await screen.findByText('Your turn in 2')).toBeOnTheScreen();
  // A full team has no more turns.
  act(() => {
    tell({ nominated_player_id: '1' }, { ...MOCK.settings, rounds: 0 });
  });
  await waitFor(() => expect(screen.queryByText(/^Your turn/)).not.toBeOnTheScreen());
});

it('names the keepers who are not on the board yet before a league’s draft starts', async () => {
  signIn(HOST);
  const league = {
    league_id: 'k',
    name: 'Keepsakes',
    sport: 'nfl',
    settings: { type: LEAGUE_TYPE.KEEPER },
  };
  dispatch({ type: 'league/GET_LEAGUE_COMPLETED', league } as never);
  const player = (player_id: string, first_name: string) => ({
    player_id,
    first_name,
    last_name: 'Moss',
  });
  const rosters = [
    {
      ...{ roster_id: 1, league_id: 'k', owner_id: HOST, keepers: ['1', '2'] },
      player_map: { 1: player('1', 'Ann'), 2: player('2', 'Bo') },
    },
  ];
  dispatch({ type: 'league/GET_LEAGUE_ROSTERS_COMPLETED', leagueId: 'k', rosters } as never);
  const draftPicks = [{ pick_no: 1, player_id: '1' }];
  dispatch(onDraftUpdated({ ...MOCK, league_id: 'k', status: 'pre_draft', draftPicks }));
  await openRoom();
  press('START LEAGUE DRAFT');
  expect(lastPosted('alert')?.message).toMatch(/not on the board yet: B. Moss/);
});

it('says why the draft is paused, and lets only its host go on', async () => {
  signIn(GUEST);
  dispatch(onDraftUpdated({ ...MOCK, status: 'paused' }));
  await openRoom();
  screen.getByText('Draft paused by commish');
  expect(screen.queryByText('RESUME')).toBeNull();
  await act(async () => {
    dispatch(
      onDraftUpdated({
        ...MOCK,
        status: 'paused',
        metadata: { is_autopaused: 'TRUE' },
        settings: { ...MOCK.settings, autopause_start_time: 300, autopause_end_time: 780 },
      }),
    );
  });
  await screen.findByText(/^Draft auto-paused from \d+:00 .M to \d+:00 .M$/);
});

it('sounds once in the last seconds, until the next pick', async () => {
  jest.useFakeTimers();
  const sounds = { onPlayCountDownSound: jest.fn(), stopCountDownSound: jest.fn() };
  const timer = (lastPickTime: number) => (
    <DraftboardTimer {...sounds} lastPickTime={lastPickTime} pickTimer={15} status="drafting" />
  );
  await render(timer(Date.now()), { wrapper });
  screen.getByText('00:15');
  await act(() => jest.advanceTimersByTimeAsync(8000));
  screen.getByText('00:07');
  expect(sounds.onPlayCountDownSound).toHaveBeenCalledTimes(1);
  expect(sounds.stopCountDownSound).not.toHaveBeenCalled();

  await screen.rerender(timer(Date.now()));
  screen.getByText('00:15');
  expect(sounds.stopCountDownSound).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  screen.getByText('Time’s up');
  jest.useRealTimers();
});
