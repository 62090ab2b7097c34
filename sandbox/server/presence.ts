import type { Member } from '../domain';

interface Presence {
  phx_ref: string;
  online_at: number;
}

type PresenceMap = Record<string, { metas: Presence[] }>;

/** Tells those who have joined a topic who else has, and who comes and goes. */
export function createPresence(now: () => number) {
  const topics = new Map<string, Map<Member, Presence>>();
  let lastReference = 0;

  function tellOthers(topic: string, change: { joins: PresenceMap; leaves: PresenceMap }) {
    for (const member of topics.get(topic)?.keys() ?? []) member.send('presence_diff', change);
  }

  return {
    onJoin(topic: string, member: Member) {
      lastReference += 1;
      const presence = { phx_ref: String(lastReference), online_at: now() };
      const present = topics.get(topic) ?? new Map<Member, Presence>();
      topics.set(topic, present);
      tellOthers(topic, { joins: listPresences([[member, presence]]), leaves: {} });
      present.set(member, presence);
      member.send('presence_state', listPresences([...present]));
    },
    onLeave(topic: string, member: Member) {
      const present = topics.get(topic);
      const presence = present?.get(member);
      if (!present || !presence) return;
      present.delete(member);
      if (present.size === 0) topics.delete(topic);
      tellOthers(topic, { joins: {}, leaves: listPresences([[member, presence]]) });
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
