import type { Answered, PaymentMethodInput } from '@/core/api';
import type { PaymentMethod } from '../types';

/** Money must not seem to have moved because a failure came without a reason. */
export const UNEXPLAINED = 'Error';

/** An empty list says something, an empty record nothing. */
const isEmptyRecord = (data: unknown) =>
  typeof data === 'object' && !!data && !Array.isArray(data) && Object.keys(data).length === 0;

/** An answer that lacks what was asked for is a failure, and every failure has a text. */
export async function requireAnswer<Answer>(
  request: Promise<Answered<Answer>>,
  isWhole: (answer: Answer) => unknown = () => true,
): Promise<Answered<Answer>> {
  const answer = await request;
  if (answer.errors?.length) return answer;
  const { data } = answer;
  const isThere = data !== undefined && data !== null && !isEmptyRecord(data);
  const isComplete = !answer.errors && isThere && isWhole(data);
  return isComplete ? answer : { ...answer, errors: [UNEXPLAINED] };
}

/**
 * For a change that only prepares something: without its answer nobody can go on from there, so
 * there is nothing to look for, and it may simply be asked for again.
 */
export async function withoutTrace<Answer>(
  request: Promise<Answered<Answer>>,
): Promise<Answered<Answer>> {
  const { isLost: _isHarmless, ...answer } = await request;
  return answer;
}

type Unsent = null | undefined | '' | 0;

/** Leaves out what is empty or zero, which the server takes as a value. */
export const givenOnly = <Args extends object>(args: Args) =>
  Object.fromEntries(
    Object.entries(args).filter(([, value]) => value && !(Array.isArray(value) && !value.length)),
  ) as { [Name in keyof Args]: Exclude<Args[Name], Unsent> | undefined };

export const toMethodInput = (method: PaymentMethod): PaymentMethodInput => {
  const { label, name, provider, type } = method;
  return { label, name, provider, type };
};
