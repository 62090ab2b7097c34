import { buildSettings } from '@/core/config';
import { buildQueryText } from './addresses';
import { NETWORK_ERROR } from './failures';
import type { Answered } from './request';
import { requestTimeLimits } from './request_client';
import { AnonymousRequestClient } from './request_clients';

interface Refusable {
  error?: { message?: string };
}

interface DetectionAnswer extends Refusable {
  responses?: (Refusable & { fullTextAnnotation?: { text?: string } })[];
}

/** The text that the outside service finds in a picture, given in base64. */
export async function detectText(image: string, platform: string): Promise<Answered<string>> {
  const { url, key, iosKey } = buildSettings.textDetection;
  const answer: DetectionAnswer | string | undefined = await AnonymousRequestClient.post(
    `${url}${buildQueryText({ key: platform === 'ios' ? iosKey : key })}`,
    { requests: [{ image: { content: image }, features: [{ type: 'TEXT_DETECTION' }] }] },
    { timeout: requestTimeLimits.upload },
  ).then(
    (response) => response?.data,
    () => undefined,
  );
  if (!answer || typeof answer === 'string') return { errors: [NETWORK_ERROR] };
  const { responses = [] } = answer;
  const refusal = [answer, ...responses].find(({ error }) => error)?.error;
  if (refusal) return { errors: [refusal.message ?? NETWORK_ERROR] };
  return { data: responses.map((response) => response.fullTextAnnotation?.text ?? '').join('') };
}
