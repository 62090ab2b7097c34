import { addBreadcrumb } from '@/core/crash';
import { parseGraphQLOperationAndName } from '@/utils/text';
import { type AddressOptions, buildApiUrl } from './addresses';
import { isGivenUp, NETWORK_ERROR, readBodyErrors, readFailure } from './failures';
import { apiHooks } from './hooks';
import { type RequestClient, RequestFailure, type RequestSettings } from './request_client';
import { LegacyRequestClient } from './request_clients';
import type { AnyBody, ApiResponse, Failure } from './types';

const leaveBreadcrumb = (message: string) =>
  addBreadcrumb({ category: 'graphql', message, level: 'info' });

export type Variables = Record<string, unknown>;

/** Posts an operation with one of the request clients; resolves with nothing without an answer. */
export async function postOperation(
  client: RequestClient,
  text: string,
  variables: Variables,
  options: AddressOptions & RequestSettings = {},
): Promise<AnyBody | undefined> {
  const { base_api_url, ...requestSettings } = options;
  const query = text.trim();
  const { operationName } = parseGraphQLOperationAndName(query);
  leaveBreadcrumb(`GraphQL query: ${operationName}`);
  const answer = await client.post(
    buildApiUrl('/graphql', { base_api_url }),
    { operationName, variables, query },
    requestSettings,
  );
  // No body, or a text that a proxy or a broken connection left, must not pass for a success.
  if (answer?.data && typeof answer.data === 'object') {
    return readBodyErrors(answer, `[Graphql] error! ${operationName}`);
  }
  console.log('[API ERROR]', operationName);
  leaveBreadcrumb(`GraphQL API Error: ${operationName}`);
  return undefined;
}

const hasBrokenDown = ({ errors }: Partial<Failure>) =>
  errors?.some((text) => /^internal server error/i.test(text));

/** Sign-out abandons requests on purpose, and leaves nobody to look for their outcome. */
const markIfChange = (text: string): Pick<Failure, 'isLost'> =>
  text.trim().startsWith('mutation') && apiHooks.getToken() ? { isLost: true } : {};

/** What came says nothing of the outcome, so it must not pass for a success. */
export const noAnswerTo = (text: string): Failure => ({
  errors: [NETWORK_ERROR],
  ...markIfChange(text),
});

/** Sends an operation written out as text. `query` and `mutation` write the text themselves. */
export async function graphql<Data = AnyBody>(
  text: string,
  variables: Variables = {},
  options: AddressOptions & RequestSettings = {},
): Promise<ApiResponse<Data>> {
  try {
    const body = await postOperation(LegacyRequestClient, text, variables, options);
    if (!body) return noAnswerTo(text);
    return hasBrokenDown(body) ? { ...body, errors_with_code: null, ...markIfChange(text) } : body;
  } catch (failure) {
    const status = failure instanceof RequestFailure ? failure.response?.status : undefined;
    return { ...readFailure(failure), ...(isGivenUp(status) && markIfChange(text)) };
  }
}
