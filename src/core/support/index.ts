import { getConnection, tell } from '@/core/analytics';
import { messageStream, showToast } from '@/core/message_bus';
import { getStoreState } from '@/core/store';
import { randomText } from '@/platform/random_text';
import type { HelpContent } from './articles';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    /** The page to show; without an address none is. */
    support: { '': { title?: string; address?: string } };
  }
}

export { type HelpContent, IntercomArticles, IntercomCollections } from './articles';

/** Joins a conversation's page to the registered user, whose own data stay out of its address. */
let visitorId: string | undefined;

function getVisitorId(): string {
  visitorId ??= randomText(16);
  return visitorId;
}

/** `SupportViewer` shows the service's page over the app. */
function present(path: string, title: string, query: Record<string, string> = {}): void {
  const connection = getConnection('intercom');
  if (!connection) {
    showToast({ icon: 'error', text: 'Support is not available right now' });
    return;
  }
  const values = new URLSearchParams({ ...query, key: connection.key });
  messageStream.onNext({
    type: 'support',
    title,
    address: `${connection.address}/${path}?${values}`,
  });
}

export const presentIntercomHelpCenter = () => present('help', 'Help Center');

export const presentIntercomContent = (content: HelpContent) =>
  present(`help/${content}`, 'Help Center');

/** The source tells the support team where in the app the question arose. */
export function openCSConversationMessenger(source: string): void {
  registerUserWithCustomerSuccess();
  present('conversation', 'Support', { source, visitor: getVisitorId() });
}

/** Tells the service who is here: the signed-in user, or else a visitor without a name. */
export function registerUserWithCustomerSuccess(): void {
  const state = getStoreState();
  const user = 'auth' in state ? state.auth.user : undefined;
  tell('intercom', '$register', {
    visitor: getVisitorId(),
    userId: user?.user_id,
    name: user?.display_name,
    email: user?.email,
  });
}

/** The next person on this device sees none of the conversations. */
export function logoutCSConversationService(): void {
  tell('intercom', '$logout', { visitor: getVisitorId() });
  visitorId = undefined;
  // An open one stands over all navigators, and would outlast the session.
  messageStream.onNext({ type: 'support' });
}
