import { type Command, Refusal, type World } from '../domain';

function findSessions(world: World, name: string) {
  const person = [...world.people.values()].find(({ display_name }) => display_name === name);
  const account = person && world.accounts.get(person.user_id);
  if (!account) throw new Refusal(`Nobody is called "${name}".`, 'not_found', 404);
  return account.sessions;
}

export const sessionCommands: Record<string, Command> = {
  /** The tokens of `{ name }` run out: a request with one is refused, and brings a fresh one. */
  renew_sessions(world, { name }: { name: string }) {
    findSessions(world, name).generation += 1;
  },
  /** The tokens of `{ name }` are refused for good. */
  end_sessions(world, { name }: { name: string }) {
    const sessions = findSessions(world, name);
    sessions.generation += 1;
    sessions.oldestRenewable = sessions.generation;
  },
};
