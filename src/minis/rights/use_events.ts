import type { Mini } from '@/state/mini';
import type { MiniEvents } from '../sdk/types';

/** Mini id → the handlers that the mini has put there. */
export type EventsMap = Record<string, MiniEvents>;

function eventsOf(eventsMap: EventsMap, id: string): MiniEvents {
  if (!Object.hasOwn(eventsMap, id)) eventsMap[id] = {};
  return eventsMap[id];
}

/** All views of a mini share one record. */
export const useEvents = (mini: Mini | undefined, eventsMap: EventsMap): MiniEvents =>
  mini ? eventsOf(eventsMap, mini.id) : {};
