import { setCounters } from '@sandbox/accounts/own_record';
import { accountOf } from '@sandbox/accounts/people';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { pushMessaging } from '@/platform/push';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { ToastHost } from '@/ui/feedback';
import { NotificationClearTool } from './notification_clear_tool';
import { NotificationDiagnosisScreen } from './notification_diagnosis_screen';

const session = liveSession();
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
const isGone = (text: RegExp) =>
  waitFor(() => expect(screen.queryByText(text)).not.toBeOnTheScreen());

function show(Tool: () => React.ReactNode) {
  render(
    <>
      <Tool />
      <ToastHost />
    </>,
    { wrapper },
  );
}

it('clears what is selected, can try again after a refusal, and clears all', async () => {
  await session.followOwnTopic();
  show(NotificationClearTool);
  setCounters(session.world, session.person('ada'), { unread_mentions: 2, kyc_promo_7: 1 });
  await press(/^Unread league messages/);
  await press('Clear selected');
  await isGone(/^Unread league messages/);
  expect(await screen.findByText('Unread mentions (2)')).toBeOnTheScreen();

  await session.control('refuse', { operation: 'clear_notifications' });
  await press('Clear all');
  await screen.findByText(/something went wrong/);
  await press('Clear all');
  await screen.findByText('Device notifications: 0');
  await isGone(/^KYC Promo/);
});

it('asks for permission, syncs the token, and fails a reset that gets no new one', async () => {
  show(NotificationDiagnosisScreen);
  await press(/Please enable notification permissions/);
  await screen.findByText('✅ Notification permissions enabled!');
  await press(/Token out of sync/);
  await screen.findByText('Sync complete');
  await isGone(/Token out of sync/);
  expect(accountOf(session.world, session.person('ada')).pushTokens.size).toBe(1);

  jest.spyOn(pushMessaging, 'getToken').mockRejectedValue(new Error('No service'));
  await press('Tap here to full reset and resync');
  await screen.findByText('Sync errored out :(');
  expect(screen.getByText('❌ Token error: No service')).toBeOnTheScreen();
});
