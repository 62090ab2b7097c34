import { areParted } from '../accounts/blocks';
import { accountOf, requirePerson } from '../accounts/people';
import type { Person, World } from '../domain';

export interface Push {
  title?: string;
  body?: string;
  type?: string;
  /** What it is about. A text goes as it is, also one that is no JSON. */
  data?: object | string;
  [field: string]: unknown;
}

/**
 * Sends a push to each device that the person has registered, as a flat map of texts; nothing when
 * there is none. Browsers have no push service, so they hear it on the person's topic.
 */
export function sendPush(world: World, person: Person, push: Push) {
  const { pushTokens, badgeCount } = accountOf(world, person);
  if (pushTokens.size === 0) return undefined;
  const fields = { target_user_id: person.user_id, badge_count: badgeCount + 1, ...push };
  const data = Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
  for (const token of pushTokens.keys()) {
    world.publish(`user:${person.user_id}`, 'push', { token, data });
  }
  return { data };
}

/** Whether the person has turned off a switch of that channel, or, by their own id, of the account. */
export const isSwitchedOff = (world: World, person: Person, typeId: string, name = 'allow_pn') =>
  accountOf(world, person).preferences.get(`${typeId}_${name}`)?.value === 'off';

/** Whether the person has turned on a switch that is off at first. */
export const isSwitchedOn = (world: World, person: Person, typeId: string, name: string) =>
  accountOf(world, person).preferences.get(`${typeId}_${name}`)?.value === 'on';

/**
 * Sends what has happened, unless the user has turned off push for the account, has done it himself,
 * or has blocked whoever did, or is blocked by him.
 */
export function notify(world: World, userId: string, push: Push, actorId?: string): void {
  const person = requirePerson(world, userId);
  if (userId === actorId || isSwitchedOff(world, person, userId)) return;
  if (actorId && areParted(world, person, actorId)) return;
  sendPush(world, person, push);
}

const REFERENCES: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&' };

/** A message's text as it was typed. */
export const plainText = (text: string | null) =>
  text?.replace(/[<>]|&(?:lt|gt|amp);/g, (sign) => REFERENCES[sign] ?? '');
