import { Refusal, type World } from '../domain';

/** One thing that an outside service was told or asked. */
export interface ServiceCall {
  service: string;
  event: string;
  properties: Record<string, unknown>;
}

declare module '../domain' {
  interface WorldRecords {
    serviceCalls: ServiceCall[];
  }
}

const MOST_CALLS = 5000;

/** Any key will do, but a real service would refuse a call without one. */
export function requireKey(query: URLSearchParams, name = 'key'): void {
  if (!query.get(name)) throw new Refusal('The key is missing.', 'forbidden', 403);
}

export function parseBody<Value>(text = ''): Value {
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal('The body must be JSON.', 'invalid_request');
  }
}

export function recordCall({ serviceCalls }: World, call: ServiceCall): void {
  if (serviceCalls.push(call) > MOST_CALLS) serviceCalls.shift();
}

export const listCalls = ({ serviceCalls }: World, service?: string | null) =>
  serviceCalls.filter((call) => !service || call.service === service);
