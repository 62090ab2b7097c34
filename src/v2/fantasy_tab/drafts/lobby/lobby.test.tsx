import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { pushDevice } from '@/platform/push/services.web';
import {
  getDraftsByLeagueId,
  getSortedMockDrafts,
  newDraft,
  updateDraftStatus,
  updateDraftTime,
  updateUserDraftSettings,
} from '@/state/draft';
import { syncPushToken } from '@/state/notification';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { getServerTime } from '@/utils/server_time';
import { DraftReminders } from './draft_reminders';
import { DraftboardListScreen } from './draftboard_list_screen';
import { LeagueMockDraftScreen } from './league_mock_draft_screen';

liveSession();
const { postedAs } = recordBus();
const { dispatch, getState } = appStore;
const MINUTE = 60_000;

it('lists the mock drafts of every sport, the newest first', async () => {
  const plan = { type: 'snake', teams: 4, rounds: 3, seasonType: 'regular' } as const;
  await dispatch(newDraft({ ...plan, sport: 'nba', season: '2026', name: 'Hoops' }));
  await renderScreen(<DraftboardListScreen />);
  await screen.findByText('10-team PPR Snake');
  const names = getSortedMockDrafts(getState(), true).map(({ metadata }) => metadata?.name);
  expect(names).toEqual(['Hoops', 'Bidding practice', '']);
  expect(screen.getByText('Hoops')).toBeVisible();
});

it('rehearses a league’s draft with its settings, once a press', async () => {
  const { league_id: leagueId, draft_id } = findLeague('Back Porch Bowl');
  await dispatch(getDraftsByLeagueId(leagueId));
  const draftId = draft_id!;
  await renderScreen(<LeagueMockDraftScreen draftId={draftId} leagueId={leagueId} />);
  await press('Start a mock draft');
  await screen.findByText('YOUR MOCK DRAFTS');
  const [mock, ...others] = getSortedMockDrafts(getState(), false).filter(
    ({ metadata }) => metadata?.league_id === leagueId,
  );
  expect(others).toEqual([]);
  const { settings } = getState().draft.draftsMap[draftId];
  expect(mock.settings).toEqual({ ...settings, cpu_autopick: 1 });
});

it('calls the people of a league shortly before its draft, when it is due and when it begins', async () => {
  const { league_id: leagueId, draft_id, name } = findLeague('Back Porch Bowl');
  const plan = (minutes: number) =>
    dispatch(updateDraftTime('nfl', draft_id!, getServerTime() + minutes * MINUTE));
  const reminders = () => postedAs('slide_down_notification_handler');
  await dispatch(getDraftsByLeagueId(leagueId));
  await plan(40);
  await renderScreen(<DraftReminders />);
  expect(reminders()).toEqual([]);
  await plan(8);
  await waitFor(() => expect(reminders()).toHaveLength(1));
  expect(reminders()[0].data).toMatchObject({
    notificationType: 'draft_reminder',
    payload: { draftId: draft_id, leagueName: name, stage: 'soon' },
  });
  // A push tells of what happens now.
  await pushDevice.setPermission('authorized');
  await dispatch(syncPushToken({ hasPermission: true, token: 'phone' }));
  await plan(0);
  await plan(-20 * 60);
  await waitFor(() => expect(reminders()).toHaveLength(2));
  await plan(-2);
  await waitFor(() => expect(reminders()).toHaveLength(3));
  await dispatch(updateUserDraftSettings(draft_id!, false, true));
  await dispatch(updateDraftStatus(draft_id!, 'nfl', 'drafting'));
  await waitFor(() => expect(reminders()).toHaveLength(4));
  // Whoever opens the app only then has heard no push in it.
  await dispatch(updateUserDraftSettings(draft_id!, true, true));
  screen.unmount();
  await renderScreen(<DraftReminders />);
  await waitFor(() => expect(reminders()).toHaveLength(5));
  for (const status of ['paused', 'drafting', 'paused'] as const) {
    await dispatch(updateDraftStatus(draft_id!, 'nfl', status));
  }
  expect(reminders().map(({ data }) => data.payload)).toMatchObject([
    { stage: 'soon' },
    { stage: 'due', isCommish: true },
    { stage: 'due', isCommish: true },
    { stage: 'begun' },
    { stage: 'begun' },
  ]);
});
