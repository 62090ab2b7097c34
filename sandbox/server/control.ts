import { type Command, type Domain, Refusal } from '../domain';
import type { WorldHandle } from '../world';
import type { Fault, Faults } from './faults';

type FaultBody = Partial<Omit<Fault, 'kind' | 'milliseconds'>> & { ms?: number };

/** Commands for tests and for trying things: trouble on demand, the clock, and the domains' own. */
export function createControl(domains: Domain[], handle: WorldHandle, faults: Faults) {
  const planFault =
    (kind: Fault['kind']): Command =>
    (_world, { ms, times = 1, ...fault }: FaultBody) =>
      faults.plan({ ...fault, kind, times, milliseconds: ms });

  const commands: Record<string, Command> = {
    refuse: planFault('refuse'),
    delay: planFault('delay'),
    drop: planFault('drop'),
    reset(_world, { now }: { now?: number | string }) {
      faults.clear();
      handle.reset(now === undefined ? undefined : parseTime(now));
    },
    clock(world, { now }: { now: number | string }) {
      world.setNow(parseTime(now));
      return { now: world.now() };
    },
  };
  for (const domain of domains) Object.assign(commands, domain.commands);

  return (name: string, body: object) => {
    if (!Object.hasOwn(commands, name)) {
      const known = Object.keys(commands).sort().join(', ');
      throw new Refusal(`There is no command "${name}". Known: ${known}.`, 'not_found', 404);
    }
    return commands[name](handle.world, body);
  };
}

/** Milliseconds since the epoch, or any text that names a time. */
function parseTime(time: number | string): number {
  const parsed = new Date(time).getTime();
  if (Number.isNaN(parsed)) throw new Refusal(`"${time}" is not a time.`, 'invalid_request');
  return parsed;
}
