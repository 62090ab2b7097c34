import { Refusal } from '../domain';

/** Puts a map together again that has travelled as a list of keys and a list of values. */
export function mapOf<Value>(
  keys: string[] | null | undefined,
  values: Value[] | null | undefined,
): Record<string, Value> {
  if ((keys?.length ?? 0) !== (values?.length ?? 0)) {
    throw new Refusal('Every key needs a value.', 'invalid_request');
  }
  return Object.fromEntries((keys ?? []).map((key, index) => [key, values![index]]));
}
