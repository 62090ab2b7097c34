import { setCounters } from '../accounts/own_record';
import { requirePerson } from '../accounts/people';
import { DAY, HOUR } from '../clock';
import { type Context, type Domain, Refusal, requireUser, type World } from '../domain';
import { findManagedLeague, findOwnLeague } from '../leagues/state';

interface Parent {
  parent_type: string;
  parent_id: string;
}

interface ScheduledEvent extends Parent {
  event_id: string;
  start_time: number;
  end_time?: number | null;
  name: string;
  description?: string | null;
  /** Who waits for it → the type under which they entered. */
  queue: Map<string, string>;
}

declare module '../domain' {
  interface WorldRecords {
    scheduledEvents: Map<string, ScheduledEvent>;
  }
}

/** Their events are the platform's own, and open to everybody. */
const MANAGED = 'league_group';

const hasStarted = (world: World, event: ScheduledEvent) => event.start_time <= world.now();

const awaitedBy = (world: World, userId: string, type: string) =>
  [...world.scheduledEvents.values()].filter(
    (event) => event.queue.get(userId) === type && !hasStarted(world, event),
  );

function recount(world: World, userIds: Iterable<string>) {
  for (const userId of userIds) {
    const { length } = awaitedBy(world, userId, MANAGED);
    setCounters(world, requirePerson(world, userId), { league_group_events: length });
  }
}

function addEvent(world: World, details: Omit<ScheduledEvent, 'event_id' | 'queue'>) {
  const event: ScheduledEvent = { ...details, event_id: world.nextId(), queue: new Map() };
  world.scheduledEvents.set(event.event_id, event);
  world.at(event.start_time, () => recount(world, event.queue.keys()));
  return event;
}

function requireSight(context: Context, { parent_type: type, parent_id: id }: Parent) {
  if (type !== MANAGED) findOwnLeague(context.world, id, requireUser(context));
}

function requireManager(context: Context, { parent_type: type, parent_id: id }: Parent) {
  if (type !== 'league') throw new Refusal('You may not plan events here.', 'forbidden');
  findManagedLeague(context.world, id, requireUser(context));
}

function findEvent(context: Context, eventId: string): ScheduledEvent {
  const event = context.world.scheduledEvents.get(eventId);
  if (!event) throw new Refusal('There is no such event.', 'not_found');
  requireSight(context, event);
  return event;
}

/** Ben waits for a managed league's draft. */
function seedEvents(world: World) {
  const [, ben, ...others] = world.people.keys();
  const event = addEvent(world, {
    parent_type: MANAGED,
    parent_id: world.nextId(),
    name: 'Midweek Mixer',
    description: 'Second Chance League',
    start_time: world.setup.now + 2 * DAY + 5 * HOUR,
  });
  for (const userId of [ben, ...others.slice(0, 6)]) event.queue.set(userId, MANAGED);
  recount(world, event.queue.keys());
}

export const eventsDomain: Domain = {
  directory: __dirname,
  records: { scheduledEvents: () => new Map() },
  seed: seedEvents,
  hears: { counters_wanted: (world) => world.scheduledEvents },
  resolvers: {
    ScheduledEvent: { started: (event, _, { world }) => hasStarted(world, event) },
    Query: {
      events(_, parent: Parent, context) {
        requireSight(context, parent);
        return [...context.world.scheduledEvents.values()].filter(
          ({ parent_type: type, parent_id: id }) =>
            type === parent.parent_type && id === parent.parent_id,
        );
      },
      my_events: (_, { type }, context) =>
        awaitedBy(context.world, requireUser(context).user_id, type),
      event_queue_count: (_, { event_id: id }, context) => findEvent(context, id).queue.size,
    },
    Mutation: {
      create_event(_, details, context) {
        requireManager(context, details);
        const start = details.start_time ?? context.world.now();
        if (!details.name.trim() || (details.end_time ?? start) < start) {
          throw new Refusal('An event needs a name, and ends after it begins.', 'invalid_request');
        }
        return addEvent(context.world, { ...details, start_time: start });
      },

      delete_event(_, { event_id: id }, context) {
        const event = findEvent(context, id);
        requireManager(context, event);
        context.world.scheduledEvents.delete(id);
        recount(context.world, event.queue.keys());
        return event;
      },

      enter_event_queue(_, { type, event_id: id }, context) {
        const event = findEvent(context, id);
        if (hasStarted(context.world, event)) throw new Refusal('This event has begun already.');
        const { user_id: userId } = requireUser(context);
        event.queue.set(userId, type);
        recount(context.world, [userId]);
        return true;
      },
    },
  },
};
