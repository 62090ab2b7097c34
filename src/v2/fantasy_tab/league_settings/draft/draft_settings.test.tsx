import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { AUTOPAUSE_END_TIME_DEFAULT, AUTOPAUSE_START_TIME_DEFAULT } from '@/rules/draft';
import { type Draft, getDraft, selectDraft } from '@/state/draft';
import { getLeagueRosters } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen, renderScreenWithLayers } from '@/test/render_screen';
import { press, pressWhenShown } from '@/test/user';
import { DraftOrderSection } from './draft_order_section';
import { DraftboardSettingsScreen } from './draftboard_settings_screen';
import { OPEN_SLOT } from './use_draft_edits';

const live = liveSession();
const { lastPosted, sayYes, toasts } = recordBus();
const { dispatch, getState } = appStore;

async function open(name: string) {
  const { draft_id: draftId, sport } = findLeague(name);
  const read = async () => {
    await dispatch(getDraft(sport, draftId!, true));
    return selectDraft(getState(), draftId!)!;
  };
  const before = await read();
  renderScreenWithLayers(<DraftboardSettingsScreen draftId={draftId!} sport={sport} />);
  await act(async () => {});
  const save = async () => {
    const count = toasts().length;
    press('SAVE');
    await waitFor(() => expect(toasts().slice(count)).toEqual(['Saved!']));
    return read();
  };
  return { before, read, save };
}

const answerPrompt = (text: string) =>
  act(async () => lastPosted('global_modal')!.modalParams.onUpdateValue(text));

it('makes an auction of a draft and back, with budgets only while it is one', async () => {
  const { before, save } = await open('Back Porch Bowl');
  press(/^Auction/, 'radio');
  expect(screen.queryByRole('radio', { name: 'Limit' })).not.toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: /^@ada/ }));
  await answerPrompt('3');
  expect(toasts()).toEqual(['Budget must be equal to or higher than the number of draft rounds.']);
  await answerPrompt('250');
  const auction = await save();
  const slot = before.draft_order![getState().auth.user!.user_id];
  expect(auction).toMatchObject({
    type: 'auction',
    settings: { budget: 200, [`budget_${slot}`]: 250, cpu_autopick: 1 },
  });

  press(/^Linear/, 'radio');
  const { type, settings } = await save();
  expect(type).toBe('linear');
  expect(Object.keys(settings!).filter((key) => key.startsWith('budget'))).toEqual([]);
});

it('drafts a round more for a slot more, and frees and fills places in the order', async () => {
  const { before, save } = await open('Back Porch Bowl');
  const { slots_rb = 0, rounds = 0 } = before.settings!;
  press('More: Running Back (RB)');
  press(/@?ada/);
  await pressWhenShown('REMOVE');
  const saved = await save();
  expect(saved.settings).toMatchObject({ slots_rb: slots_rb + 1, rounds: rounds + 1 });
  expect(saved.draft_order).not.toHaveProperty(getState().auth.user!.user_id);
});

it('has only owners of a team wait for a place in the order', async () => {
  const { league_id: leagueId } = findLeague('Back Porch Bowl');
  const teams = [...live.world.leagues.get(leagueId)!.rosters.values()];
  const [adas, bens] = ['ada', 'ben'].map(
    (name) => teams.find(({ owner_id }) => owner_id === live.idOf(name))!,
  );
  adas.co_owners = [bens.owner_id!];
  bens.owner_id = null;
  await dispatch(getLeagueRosters(leagueId));
  const { before } = await open('Back Porch Bowl');
  expect(before.draft_order).not.toHaveProperty(live.idOf('ben'));
  expect(screen.queryByText('No draft position yet')).not.toBeOnTheScreen();
});

it('rests a slow draft at the hours that it shows', async () => {
  const { save } = await open('Back Porch Bowl');
  // Hours for a pick.
  press('24', 'radio');
  fireEvent(screen.getByLabelText('Slow draft auto-pause'), 'valueChange', true);
  expect((await save()).settings).toMatchObject({
    autopause_enabled: 1,
    autopause_start_time: AUTOPAUSE_START_TIME_DEFAULT,
    autopause_end_time: AUTOPAUSE_END_TIME_DEFAULT,
  });
});

it('saves the start time, a new draw and a reset at once', async () => {
  const { before, read } = await open('Back Porch Bowl');
  press(/DRAFT TIME/);
  const time = new Date(Math.ceil(Date.now() / 60_000) * 60_000 + 86_400_000);
  await act(async () => lastPosted('global_modal')!.modalParams.onValueChange(time));
  await waitFor(async () => expect((await read()).start_time).toBe(time.getTime()));

  press('Randomize');
  await sayYes();
  await waitFor(() => expect(toasts()).toEqual(['The draft order has been randomized']));
  press(/^Linear/, 'radio');
  press(/^Reset draft/);
  await sayYes();
  await waitFor(() => expect(toasts()).toContain('Done!'));
  expect((await read()).type).toBe(before.type);
  expect(before.status).toBe('pre_draft');
});

it('lets a draft be added during the season, and set up', async () => {
  await live.followLeague(findLeague('Sunday Supper Club').league_id);
  await open('Sunday Supper Club');
  expect(screen.queryByRole('radio', { name: /^Auction/ })).not.toBeOnTheScreen();
  expect(screen.queryByText('Reset draft')).not.toBeOnTheScreen();
  press(/^Supplemental draft/);
  await sayYes();
  await waitFor(() => expect(toasts()).toEqual([expect.stringContaining('draft added')]));
  await waitFor(() => expect(findLeague('Sunday Supper Club').status).toBe('pre_draft'));
  screen.unmount();

  const { save } = await open('Sunday Supper Club');
  expect(screen.queryByText(/^Bench/)).not.toBeOnTheScreen();
  press('9', 'radio');
  press(/^Auction/, 'radio');
  expect(await save()).toMatchObject({
    type: 'auction',
    status: 'pre_draft',
    settings: { rounds: 9 },
  });
  // So many fill a team's starting slots, but the next choice can be lower.
  press('7', 'radio');
  expect((await save()).settings).toMatchObject({ rounds: 7 });
});

it('is only read once the season has begun, and by members', async () => {
  await open('The Long Haul');
  expect(screen.getByText('The season has begun, so these are fixed')).toBeOnTheScreen();
  expect(screen.queryAllByRole('radio')).toEqual([]);
});

it.each([
  ['lcs', 1],
  ['nfl', 0],
])('names members of a league of %s %i people without a draft position', (sport, count) => {
  const draft: Draft = {
    draft_id: '2',
    sport,
    type: 'snake',
    status: 'pre_draft',
    season: '2026',
    season_type: 'regular',
    usersInDraft: [{ user_id: '1', user_display_name: 'ben' }],
  };
  renderScreen(
    <DraftOrderSection
      change={jest.fn()}
      draft={draft}
      forgetOrder={jest.fn()}
      isEditable={false}
      leagueId={undefined}
      order={[OPEN_SLOT]}
    />,
  );
  expect(screen.queryAllByText(/ben/)).toHaveLength(count);
});
