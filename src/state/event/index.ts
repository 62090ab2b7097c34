import { sendQuery } from '@/core/api';
import { serverOperation } from '@/core/store';
import * as requests from './requests';

export type { ScheduledEvent } from './reducer';

export const events = (parentType: string, parentId: string) =>
  serverOperation({
    request: () => requests.eventsRequest({ parent_type: parentType, parent_id: parentId }),
    completed: (found = []) => ({ type: 'event/LIST_SUCCESS', events: found, parentId }),
    failed: { type: 'event/LIST_ERROR' },
  });

export const myEvents = (eventType: string) =>
  serverOperation({
    request: () => requests.myEventsRequest({ type: eventType }),
    completed: (found = []) => ({ type: 'event/MY_LIST_SUCCESS', eventType, myEvents: found }),
    failed: { type: 'event/MY_LIST_ERROR' },
  });

export const createEvent = (
  parentType: string,
  parentId: string,
  startTime: number | undefined,
  endTime: number | undefined,
  name: string,
  description?: string,
) =>
  serverOperation({
    request: () =>
      requests.createEventRequest({
        parent_type: parentType,
        parent_id: parentId,
        name,
        start_time: startTime || undefined,
        end_time: endTime || undefined,
        description: description || undefined,
      }),
    completed: (event) => event && { type: 'event/CREATE_SUCCESS', parentId, event },
    failed: { type: 'event/CREATE_ERROR' },
    reload: events(parentType, parentId),
  });

export const deleteEvent = (parentType: string, parentId: string, eventId: string) =>
  serverOperation({
    request: () =>
      requests.deleteEventRequest({
        parent_type: parentType,
        parent_id: parentId,
        event_id: eventId,
      }),
    completed: (event) => event && { type: 'event/DELETE_SUCCESS', parentId, event },
    failed: { type: 'event/DELETE_ERROR' },
    reload: events(parentType, parentId),
  });

export const enterEventQueue = (eventType: string, typeId: string, eventId: string) =>
  serverOperation({
    request: () =>
      requests.enterQueueRequest({ type: eventType, type_id: typeId, event_id: eventId }),
    completed: (hasEntered) =>
      hasEntered ? { type: 'event/QUEUE_ENTER_SUCCESS', eventType, typeId } : undefined,
    failed: { type: 'event/QUEUE_ENTER_ERROR' },
    reload: myEvents(eventType),
  });

export const eventQueueCounts = (groupId: string, eventIds: readonly string[]) =>
  serverOperation({
    request: () =>
      sendQuery(
        'event_queue_count',
        Object.fromEntries(eventIds.map((id) => [id, requests.queueCountField(id)])),
      ),
    completed: (counts) => ({
      type: 'event/QUEUE_COUNT_SUCCESS',
      groupId,
      eventQueueCountMap: Object.fromEntries(eventIds.map((id) => [id, counts?.[id] ?? 0])),
    }),
    failed: { type: 'event/QUEUE_COUNT_ERROR' },
  });
