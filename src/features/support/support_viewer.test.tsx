import { act, render, screen } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { logoutCSConversationService } from '@/core/support';
import { wrapper } from '@/test/wrapper';
import { SupportViewer } from './support_viewer';

it('leaves no conversation open over the sign-in when the session ends', async () => {
  // Outside of all navigators.
  render(<SupportViewer />, { wrapper });
  const address = 'https://support.example/conversation';
  act(() => messageStream.onNext({ type: 'support', title: 'Support', address }));
  expect(screen.getAllByLabelText('Support')).not.toHaveLength(0);
  act(() => logoutCSConversationService());
  expect(screen.queryAllByLabelText('Support')).toHaveLength(0);
});
