/*
 * Keeps, for each topic, a map from members to the entries made when they joined, and derives
 * every message from it. Joins and leaves change the map and then send the new count; a topic
 * whose last member leaves is dropped.
 */
import type { Member, Person } from '../domain';

interface Presence {
  phx_ref: string;
  online_at: number;
  display_name: string;
  avatar: string | null;
}

type PresenceMap = Record<string, { metas: Presence[] }>;

/** Tells those who have joined a topic who else has, how many they are, and who comes and goes. */
export function createPresence(now: () => number) {
  const topics = new Map<string, Map<Member, Presence>>();
  // Shared by the topics, so that no two joins get the same `phx_ref`, even when one person joins
  // twice.
  let lastReference = 0;

  function tellAll(topic: string, event: string, payload: object) {
    for (const member of topics.get(topic)?.keys() ?? []) member.send(event, payload);
  }

  // Counts people, not devices: three members of whom two share a user id make 2 viewers.
  function countViewers(topic: string) {
    const people = [...(topics.get(topic)?.keys() ?? [])].map(({ person }) => person.user_id);
    tellAll(topic, 'presence_viewers', { viewers: new Set(people).size });
  }

  function onJoin(topic: string, member: Member) {
    lastReference += 1;
    const { display_name, avatar } = member.person;
    const presence = { phx_ref: String(lastReference), online_at: now(), display_name, avatar };
    const present = topics.get(topic) ?? new Map<Member, Presence>();
    topics.set(topic, present);
    // Sent before the newcomer is in the map, so he gets no news of his own arrival; the full
    // state that follows includes him.
    tellAll(topic, 'presence_diff', { joins: listPresences([[member, presence]]), leaves: {} });
    present.set(member, presence);
    member.send('presence_state', listPresences([...present]));
    countViewers(topic);
  }

  function onLeave(topic: string, member: Member) {
    const present = topics.get(topic);
    const presence = present?.get(member);
    // Leaving twice, or without having joined, tells nobody anything.
    if (!present || !presence) return;
    present.delete(member);
    if (present.size === 0) topics.delete(topic);
    tellAll(topic, 'presence_diff', { joins: {}, leaves: listPresences([[member, presence]]) });
    countViewers(topic);
  }

  return {
    onJoin,
    onLeave,
    /** Somebody made up, who has no device to be told on. */
    visit(topic: string, person: Person) {
      const member: Member = { person, send: () => undefined };
      onJoin(topic, member);
      return () => onLeave(topic, member);
    },
  };
}

/** By user id; who is there with several devices has several entries. */
function listPresences(present: [Member, Presence][]): PresenceMap {
  const map: PresenceMap = {};
  for (const [{ person }, presence] of present) {
    map[person.user_id] ??= { metas: [] };
    map[person.user_id].metas.push(presence);
  }
  return map;
}
