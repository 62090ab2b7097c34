import { field, mutation, query } from '@/core/api';
import type { ScheduledEvent } from './reducer';

const EVENT_FIELDS =
  'event_id parent_type parent_id bucket start_time end_time name description started';

const PARENT = { parent_type: 'String!', parent_id: 'String!' } as const;
interface ParentArgs {
  parent_type: string;
  parent_id: string;
}

export const eventsRequest = query<ParentArgs, ScheduledEvent[]>('events', PARENT, EVENT_FIELDS);

export const myEventsRequest = query<{ type: string }, ScheduledEvent[]>(
  'my_events',
  { type: 'String!' },
  EVENT_FIELDS,
);

export const createEventRequest = mutation<
  ParentArgs & { name: string; start_time?: number; end_time?: number; description?: string },
  ScheduledEvent
>(
  'create_event',
  { ...PARENT, name: 'String!', start_time: 'Float', end_time: 'Float', description: 'String' },
  EVENT_FIELDS,
);

export const deleteEventRequest = mutation<ParentArgs & { event_id: string }, ScheduledEvent>(
  'delete_event',
  { ...PARENT, event_id: 'String!' },
  EVENT_FIELDS,
);

export const enterQueueRequest = mutation<
  { type: string; type_id: string; event_id: string },
  boolean
>('enter_event_queue', { type: 'String!', type_id: 'String!', event_id: 'String!' });

export const queueCountField = (eventId: string) =>
  field<number>('event_queue_count', { event_id: ['String!', eventId] });
