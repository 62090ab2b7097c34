/*
 * Renders the panel, or its pool alone, inside a room and follows it over several steps: rising
 * for a tab, turning back to the chat, loading the players, showing messages and warning of
 * another week. A test first makes its own draft in the shared store, then draws the room around
 * it. Where the panel stands is read from its animated transform, so those checks wait until the
 * movement has ended.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { appStore } from '@/core/store';
import type { Comment } from '@/state/comment';
import { getDraft, newDraft, updateDraftMetadata } from '@/state/draft';
import { tellDraftMessage } from '@/state/draft/events';
import { blockUser } from '@/state/user';
import { pull } from '@/test/drag';
import { liveSession } from '@/test/live_session';
import { mockDrafts } from '@/test/mock_draft';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { wrapper as Store } from '@/test/wrapper';
import { RoomProvider } from '../room/room_provider';
import { DraftboardPanel } from './draftboard_panel';
import { PoolProvider, usePool } from './use_pool';

const live = liveSession();
const { openMock } = mockDrafts(live);

const getPlace = () => getAnimatedStyle(screen.getByTestId('draft_panel')).transform;
/**
 * Resting offsets in the form of a transform: the collapsed panel lies 214 lower than the one at
 * its default place.
 */
const [LOWEST, USUAL] = [1147, 933].map((translateY) => [{ translateY }]);

it('rises for a tab that is pressed before the pull that lowered the panel is drawn', async () => {
  const draftId = await openMock();
  renderScreen(
    <RoomProvider draftId={draftId} isReady={false} sport="nfl">
      <DraftboardPanel />
    </RoomProvider>,
  );
  // No default tab is given, so the panel starts collapsed.
  expect(getPlace()).toEqual(LOWEST);
  fireEvent.press(screen.getByRole('tab', { name: 'QUEUE' }));
  await waitFor(() => expect(getPlace()).toEqual(USUAL));

  // Pull and press share one `act`, so the press still meets handlers drawn before the pull, for
  // which the panel stands at its usual place. It rises again only because `openTab` asks the ref
  // and not the state.
  await act(async () => {
    pull('draft_panel', 200);
    await Promise.resolve();
    fireEvent.press(screen.getByRole('tab', { name: 'PLAYERS' }));
  });
  await waitFor(() => expect(getPlace()).toEqual(USUAL));
});

/**
 * Gives the route a new params object, as a pressed message would, while the panel's `defaultTab`
 * stays "chat" throughout.
 */
function MessagePressed() {
  const { setParams } = useNavigation<{ setParams: (params: object) => void }>();
  return <Text onPress={() => setParams({ defaultDraftPanelTab: 'chat' })}>A message</Text>;
}

it('turns to the chat again when another message leads to the open room', async () => {
  const draftId = await openMock();
  await renderScreen(
    <RoomProvider draftId={draftId} isReady={false} sport="nfl">
      <DraftboardPanel defaultTab="chat" />
      <MessagePressed />
    </RoomProvider>,
  );
  const isOpen = (name: string) => expect(screen.getByRole('tab', { name })).toBeSelected();
  // Leaves the chat first, so that only the new params can bring it back.
  await press('QUEUE', 'tab');
  isOpen('QUEUE');
  await fireEvent.press(screen.getByText('A message'));
  isOpen('CHAT');
});

it('knows who stands in for a League of Legends player when the players show', async () => {
  const sport = 'lcs';
  const { season } = appStore.getState().sportInfo[sport];
  const { draft } = await appStore.dispatch(
    newDraft({ sport, type: 'snake', teams: 2, rounds: 2, seasonType: 'regular', season }),
  );
  const { draft_id: draftId } = draft!;
  await appStore.dispatch(getDraft(sport, draftId, true));
  const { result } = renderHook(usePool, {
    wrapper: ({ children }) => (
      <Store>
        <RoomProvider draftId={draftId} isReady sport={sport}>
          <PoolProvider>{children}</PoolProvider>
        </RoomProvider>
      </Store>
    ),
  });
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, hasFailed: false }));
  // Players without a team drop out, as `flatMap` spreads an empty list for them.
  const clubs = Object.values(result.current.players).flatMap(({ team }) => team ?? []);
  // Without this, an empty list of clubs would let the next check pass for nothing.
  expect(clubs).not.toHaveLength(0);
  expect(Object.keys(appStore.getState().player.depthCharts[sport])).toEqual(
    expect.arrayContaining(clubs),
  );
});

it('shows the latest message over the board, but none of somebody who is blocked', async () => {
  const draftId = await openMock();
  await appStore.dispatch(blockUser(live.idOf('ben')));
  await renderScreen(
    <RoomProvider draftId={draftId} isReady sport="nfl">
      <DraftboardPanel />
    </RoomProvider>,
  );
  // Hands the message straight to the room's events. Its text doubles as its id, so different
  // texts count as different messages and get bubbles of their own.
  const tell = (author: string, text: string) =>
    act(async () => {
      const message = { message_id: text, author_id: live.idOf(author), text };
      tellDraftMessage(draftId, message as Comment);
    });
  // The message that follows from somebody else shows that messages do arrive, so the absence of
  // this one is due to the block.
  await tell('ben', 'Hidden');
  expect(screen.queryByText('Hidden')).not.toBeOnTheScreen();
  await tell('carlawinslow', 'Seen');
  expect(screen.getByText('Seen')).toBeOnTheScreen();
});

it('warns, until it is read, that a daily draft is for another week', async () => {
  const { week, season } = appStore.getState().sportInfo.nfl;
  // Converted first, since a week held as text would be joined and not added: "9" + 1 gives "91".
  const next = Number(week) + 1;
  const draftId = await openMock({ season });
  // The last part of the period names the week: in week 4 of 2026 it reads "nfl_regular_2026_5",
  // and the warning speaks of week 5.
  const metadata = { contest_type: 'daily_draft', period: `nfl_regular_${season}_${next}` };
  await appStore.dispatch(updateDraftMetadata(draftId, 'nfl', metadata));
  await renderScreen(
    <RoomProvider draftId={draftId} isReady sport="nfl">
      <DraftboardPanel />
    </RoomProvider>,
  );
  await screen.findByText(`This is for week ${next} games`);
  await press('OK');
  await waitFor(() => expect(screen.queryByText(/^This is for week/)).not.toBeOnTheScreen());
});
