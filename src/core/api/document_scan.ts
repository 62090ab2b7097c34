/*
 * Posts the image once and turns the outcome into a value, either an id or a text to show.
 * Whatever throws while sending or reading ends as a network error.
 */
import config, { buildSettings } from '@/core/config';
import { buildQueryText } from './addresses';
import { NETWORK_ERROR } from './failures';
import type { Answered } from './request';
import { requestTimeLimits } from './request_client';
import { AnonymousRequestClient } from './request_clients';

/** Gives an identity document, photographed in base64, to the service that reads it: its id there. */
export async function scanDocument(image: string): Promise<Answered<string>> {
  const address = `${buildSettings.documentScanUrl}${buildQueryText({ key: config.socure.key })}`;
  try {
    const response = await AnonymousRequestClient.post(
      address,
      { image },
      { timeout: requestTimeLimits.upload },
    );
    // Kept unknown until checked: a missing, empty or non-text id counts as an unreadable
    // document.
    const id: unknown = response?.data?.documentUuid;
    if (typeof id === 'string' && id) return { data: id };
    return { errors: ['Your document could not be read. Please try again.'] };
  } catch {
    return { errors: [NETWORK_ERROR] };
  }
}
