import { findPerson } from '../accounts/contacts';
import { type Command, Refusal, type World } from '../domain';
import { findSport } from '../sport/sports';
import { changeLine, findLinesOfPlayer, type LineChange, linesOf } from './market';
import { playEntries } from './samples';
import { decideEntry, dropPick } from './settling';
import { startSquads } from './squads';

const CHANGES: readonly LineChange[] = ['move', 'reissue', 'suspend', 'close', 'reopen'];
const FRAME = 50;

interface LineBody {
  /** His whole name or his id. */
  player?: string;
  /** All his lines if missing. */
  wager?: string;
  do?: LineChange;
  /** How far it moves. */
  by?: number;
}

const steerLine: Command = (world, { player = '', wager, do: change = 'move', by }: LineBody) => {
  if (!CHANGES.includes(change)) {
    throw new Refusal(`A line can ${CHANGES.join(', ')}.`, 'invalid_request');
  }
  return findLinesOfPlayer(world, player, wager).map((group) => {
    const { wager_type, status, options } = changeLine(world, group, change, by);
    return { wager_type, status, value: options[0].outcome_value };
  });
};

interface MarketBody {
  sport?: string;
  events?: number;
  seconds?: number;
}

/** Moves lines one after the other, spread evenly over the given seconds: for measuring. */
const stirMarket: Command = (world, { sport = 'nfl', events = 500, seconds = 10 }: MarketBody) => {
  const count = linesOf(world, findSport(sport) ? sport : '').length;
  if (count === 0 || !(events > 0 && seconds > 0)) {
    throw new Refusal('It takes a sport with lines, and numbers above 0.', 'invalid_request');
  }
  const start = Date.now();
  let sent = 0;
  const stop = world.repeat(FRAME, () => {
    const due = Math.min(events, Math.ceil(((Date.now() - start) / (seconds * 1000)) * events));
    const lines = sent < due ? linesOf(world, sport) : [];
    // A step that has no divisor with most counts goes round all the lines.
    for (; sent < due; sent += 1) {
      changeLine(world, lines[(sent * 37) % lines.length], 'move', sent % 2 ? 1 : -1);
    }
    if (sent >= events) stop();
  });
  return { lines: count, events, seconds };
};

interface EntriesBody {
  to?: string;
  step?: 'play' | 'settle';
  as?: 'won' | 'lost' | 'canceled' | 'reduced';
}

function steerEntries(world: World, { to = 'ada', step = 'settle', as = 'won' }: EntriesBody) {
  const person = findPerson(world, to);
  if (!person) throw new Refusal(`There is nobody called "${to}".`, 'not_found');
  const endings = ['won', 'lost', 'canceled', 'reduced'];
  if (!['play', 'settle'].includes(step) || !endings.includes(as)) {
    throw new Refusal(`It takes "play", or "settle" as ${endings.join(', ')}.`, 'invalid_request');
  }
  const isOpen = ({ user_id, status }: { user_id: string; status: string }) =>
    user_id === person.user_id && status === 'pending';
  if (step === 'play') return playEntries(world, person).length;
  const open = [...world.parlays.values()].filter(isOpen);
  for (const parlay of open) {
    if (as === 'reduced') dropPick(world, parlay);
    else decideEntry(world, parlay, as);
  }
  return open.length;
}

export const commands: Record<string, Command> = {
  line: steerLine,
  market: stirMarket,
  entries: (world, body: EntriesBody) => ({ entries: steerEntries(world, body) }),
  squads: startSquads,
};
