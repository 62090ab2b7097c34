import { createReducer } from '@/core/store';
import { type ById, keepEqual, withEntry } from '@/utils/records';

export interface ScheduledEvent {
  event_id: string;
  parent_type: string;
  parent_id: string;
  bucket: string | null;
  /** In milliseconds. */
  start_time: number;
  end_time: number | null;
  /** For a managed league, who manages it; `description` is its title. */
  name: string;
  description: string | null;
  started: boolean;
}

type Events = readonly ScheduledEvent[];

/** Every list has the earliest event first. */
export interface EventState {
  /** By kind. */
  myEventsMap: ById<Events>;
  /** By parent id. */
  eventsMap: ById<Events>;
  /** Group id → event id → how many wait in its queue. */
  eventQueueCountMap: ById<ById<number>>;
}

declare module '@/core/store/types' {
  interface RootState {
    event: EventState;
  }
  interface ActionPayloads {
    'event/LIST_SUCCESS': { parentId: string; events: Events };
    'event/MY_LIST_SUCCESS': { eventType: string; myEvents: Events };
    'event/CREATE_SUCCESS': { parentId: string; event: ScheduledEvent };
    'event/DELETE_SUCCESS': { parentId: string; event: ScheduledEvent };
    'event/QUEUE_ENTER_SUCCESS': { eventType: string; typeId: string };
    'event/QUEUE_COUNT_SUCCESS': { groupId: string; eventQueueCountMap: ById<number> };
  }
}

export const initialState: EventState = { myEventsMap: {}, eventsMap: {}, eventQueueCountMap: {} };

function withEvents(map: ById<Events>, key: string, events: Events) {
  const ordered = [...events].sort((one, other) => one.start_time - other.start_time);
  return withEntry(map, key, keepEqual(map[key], ordered));
}

const othersThan = ({ event_id: id }: ScheduledEvent, events: Events = []) =>
  events.filter((event) => event.event_id !== id);

export const reducer = createReducer(initialState, {
  'event/MY_LIST_SUCCESS': ({ myEventsMap }, { eventType, myEvents }) => ({
    myEventsMap: withEvents(myEventsMap, eventType, myEvents),
  }),
  'event/LIST_SUCCESS': ({ eventsMap }, { parentId, events }) => ({
    eventsMap: withEvents(eventsMap, parentId, events),
  }),
  'event/CREATE_SUCCESS': ({ eventsMap }, { parentId, event }) => ({
    eventsMap: withEvents(eventsMap, parentId, [...othersThan(event, eventsMap[parentId]), event]),
  }),
  'event/DELETE_SUCCESS': ({ eventsMap }, { parentId, event }) => ({
    eventsMap: withEvents(eventsMap, parentId, othersThan(event, eventsMap[parentId])),
  }),
  'event/QUEUE_COUNT_SUCCESS': (state, { groupId, eventQueueCountMap: counts }) => ({
    eventQueueCountMap: withEntry(state.eventQueueCountMap, groupId, counts),
  }),
});
