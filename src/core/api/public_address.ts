import { buildSettings } from '@/core/config';
import { Duration } from '@/utils/duration';
import { AnonymousRequestClient } from './request_clients';

/** A service that is down must not hold a payment. */
const TIME_LIMIT = Duration.seconds(5);

const ADDRESS = /^\d{1,3}(\.\d{1,3}){3}$/;

/** Rejects unless the service answers with an address: it may as well be some network's sign-in page. */
async function ask(echo: string): Promise<string> {
  const answer = await AnonymousRequestClient.get(echo, { timeout: TIME_LIMIT });
  const address = String(answer?.data?.ip ?? answer?.data ?? '').trim();
  if (!ADDRESS.test(address)) throw new Error('This is no address.');
  return address;
}

/** The device's public address, as the first of several services tells it; null when none does. */
export const getPublicIpV4 = (): Promise<string | null> =>
  Promise.any(buildSettings.addressEchoes.map(ask)).catch(() => null);
