import { DAY, HOUR, MINUTE, SECOND } from '../clock';
import { type Command, type Domain, Refusal, type Setup } from '../domain';
import { mergeTables } from '../merge_tables';
import type { WorldHandle } from '../world';
import type { Fault, Faults } from './faults';

type FaultBody = Partial<Omit<Fault, 'kind' | 'milliseconds'>> & { ms?: number };

interface ClockBody {
  now?: number | string;
  days?: number;
  hours?: number;
  minutes?: number;
}

/** Commands for tests and for trying things: trouble on demand, the clock, and the domains' own. */
export function createControl(
  domains: Domain[],
  handle: WorldHandle,
  faults: Faults,
  cut: (userId: string, milliseconds: number) => void,
) {
  const planFault =
    (kind: Fault['kind']): Command =>
    (_world, { ms, times = 1, ...fault }: FaultBody) =>
      faults.plan({ ...fault, kind, times, milliseconds: ms });

  const commands: Record<string, Command> = {
    refuse: planFault('refuse'),
    delay: planFault('delay'),
    drop: planFault('drop'),
    hang: planFault('hang'),
    lose: planFault('lose'),
    empty: planFault('empty'),
    release: () => faults.release(),
    /** Takes somebody's live connections away for some seconds; his requests still get through. */
    cut(world, { name, seconds = 10 }: { name: string; seconds?: number }) {
      const person = [...world.people.values()].find(({ display_name }) => display_name === name);
      if (!person) throw new Refusal(`There is nobody called "${name}".`, 'not_found');
      cut(person.user_id, seconds * SECOND);
      return { seconds };
    },
    reset(_world, { now, ...setup }: Omit<Setup, 'now'> & { now?: number | string }) {
      faults.clear();
      handle.reset({ ...setup, now: now === undefined ? undefined : parseTime(now) });
    },
    /** Sets the clock ahead, to a time or by some: `{ now }`, or `{ days, hours, minutes }`. */
    clock(world, { now, days = 0, hours = 0, minutes = 0 }: ClockBody) {
      const time = parseTime(now ?? world.now() + days * DAY + hours * HOUR + minutes * MINUTE);
      if (time < world.now() - MINUTE) {
        throw new Refusal(
          'The clock only goes ahead; "reset" can begin earlier.',
          'invalid_request',
        );
      }
      handle.moveClock(time);
      return { now: world.now() };
    },
    /** Lets the clock run `speed` times as fast as the real one; 0 holds it. */
    play(_world, { speed = 20 }: { speed?: number }) {
      if (!(speed >= 0)) throw new Refusal('"speed" must be 0 or more.', 'invalid_request');
      handle.setSpeed(speed);
      return { speed };
    },
  };
  const all = mergeTables('command', [commands, ...domains.map((domain) => domain.commands)]);

  return (name: string, body: object) => {
    const command = all.get(name);
    if (!command) {
      const known = [...all.keys()].sort().join(', ');
      throw new Refusal(`There is no command "${name}". Known: ${known}.`, 'not_found', 404);
    }
    return command(handle.world, body, handle);
  };
}

/** Milliseconds since the epoch, or any text that names a time. */
function parseTime(time: number | string): number {
  const parsed = new Date(time).getTime();
  if (Number.isNaN(parsed)) throw new Refusal(`"${time}" is not a time.`, 'invalid_request');
  return parsed;
}
