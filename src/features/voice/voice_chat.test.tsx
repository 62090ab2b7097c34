/*
 * Plays two visits to a voice room through the real button, controller and panel, with the voice
 * service replaced. Joining hands the test the listener it would give the service, so the test
 * itself reports who is loud. Time is moved by hand: the clock is set ahead and the check that
 * runs each minute is called directly, so `takeOverClock` has to come before the join that starts
 * it.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { pretend } from '@/platform/pretend';
import type { joinVoiceRoom, VoiceCall, VoiceListener } from '@/platform/voice_room';
import { getVoiceIdFromUserIdString } from '@/state/voice_chat';
import { liveSession } from '@/test/live_session';
import { mockDrafts } from '@/test/mock_draft';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, pressWhenShown } from '@/test/user';
import { VoiceChatButton } from './voice_chat_button';
import { VoiceChatController } from './voice_chat_controller';

/**
 * Unset until a join has gone through, so levels can be reported only after JOIN.
 */
let service: VoiceListener;
const mockCall = { mute: jest.fn(), setSpeaker: jest.fn(), meet: jest.fn(), leave: jest.fn() };

jest.mock('@/platform/voice_room', () => ({
  joinVoiceRoom: async (...[, listener]: Parameters<typeof joinVoiceRoom>) => {
    service = listener;
    return mockCall as unknown as VoiceCall;
  },
}));

const live = liveSession();
const { openMock } = mockDrafts(live);
const { toasts } = recordBus();

const MINUTE = 60_000;

/** Sets the device's clock ahead, and has what is done every minute done once. */
function takeOverClock() {
  const readClock = Date.now;
  let ahead = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => readClock() + ahead);
  // Spied on without a replacement, so intervals still start as usual and are only recorded.
  const repeated = jest.spyOn(globalThis, 'setInterval');
  return async (minutes: number) => {
    ahead += minutes * MINUTE;
    // Of the intervals set so far, the latest with a pause of one minute is the check. It runs
    // once per wait, whether that is 1 minute or 13.
    const check = repeated.mock.calls.findLast(([, pause]) => pause === MINUTE)![0];
    await act(async () => check());
  };
}

afterEach(() => {
  // Gives back the real clock and `setInterval`; the next line empties the calls recorded on
  // `mockCall`, which the tests share.
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

it('warns of a silent room, and leaves it with the microphone on again', async () => {
  pretend({ permissions: { RECORD_AUDIO: 'granted' } });
  const wait = takeOverClock();
  const room = await openMock();
  await renderScreen(
    <>
      <VoiceChatButton channelId={room} />
      <VoiceChatController channelId={room} sport="nfl" />
    </>,
  );
  await press('Voice chat');
  await pressWhenShown('Microphone', 'switch');
  await press('JOIN');
  expect(await screen.findByText('1 Active')).toBeOnTheScreen();
  // The switch was turned off before joining, so the choice has to reach the call once there is
  // one.
  expect(mockCall.mute).toHaveBeenLastCalledWith(true);

  const ben = Number(getVoiceIdFromUserIdString(live.idOf('ben')));
  // Checks fall at minutes 10, 23, 24 and 25. The reports come after the first two, and the 29 and
  // 30 at minute 23 do not put off the warning at 24.
  await wait(10);
  await act(() => service.onLevels([{ voiceId: ben, volume: 40 }]));
  await wait(13);
  // Only the loudest of a report counts.
  const murmur = { voiceId: 1, volume: 29 };
  await act(() => service.onLevels([murmur, { voiceId: ben, volume: 30 }]));
  expect(toasts()).toEqual([]);
  await wait(1);
  expect(toasts()).toEqual(['The voice chat is inactive and will disconnect in 1 minute']);
  expect(mockCall.leave).not.toHaveBeenCalled();
  await wait(1);
  expect(await screen.findByText('JOIN')).toBeOnTheScreen();
  expect(mockCall.leave).toHaveBeenCalled();
  expect(appStore.getState().voiceChat).toMatchObject({
    audioDisabled: false,
    currentActiveVoiceChatId: null,
  });
  await waitFor(() => expect(live.world.voiceRooms.get(room)?.size).toBe(0));
});

it('tells the guest of a league’s mock draft that its room is closed to them', async () => {
  pretend({ permissions: { RECORD_AUDIO: 'granted' } });
  const leagues = [...live.world.leagues.values()];
  // Any league without ada among its members will do.
  const { league } = leagues.find(({ members }) => !members.has(live.idOf('ada')))!;
  await renderScreen(
    <>
      <VoiceChatButton channelId={league.league_id} />
      <VoiceChatController channelId={league.league_id} sport="nfl" />
    </>,
  );
  await press('Voice chat');
  await pressWhenShown('JOIN');
  await waitFor(() => expect(toasts()).toEqual([expect.stringContaining('Only the league')]));
  expect(await screen.findByText('JOIN')).toBeOnTheScreen();
});
