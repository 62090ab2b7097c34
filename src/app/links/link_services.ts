import { getConnection } from '@/core/analytics';
import { AnonymousRequestClient } from '@/core/api';

/** A web link that was pressed, or else the first start, after which one may have been. */
export type LinkQuestion = { link: string } | { isFirstSession: true };

/** What a link service knows of it; nothing from a service that is absent or does not answer. */
export async function askLinkService(
  service: 'branch' | 'singular',
  question: LinkQuestion,
): Promise<Record<string, unknown> | undefined> {
  const connection = getConnection(service);
  if (!connection) return undefined;
  const address = `${connection.address}/open?key=${encodeURIComponent(connection.key)}`;
  const answer = await AnonymousRequestClient.post(address, question).catch(() => undefined);
  return answer?.data ?? undefined;
}
