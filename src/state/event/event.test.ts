import { appStore } from '@/core/store';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { Duration } from '@/utils/duration';
import { createEvent, deleteEvent, enterEventQueue, eventQueueCounts, myEvents } from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;

it('lets a commissioner plan events, in their order, and members queue for them', async () => {
  const { league_id: leagueId } = findLeague('Back Porch Bowl');
  const plan = (name: string, days: number, parentId = leagueId) =>
    dispatch(
      createEvent('league', parentId, Date.now() + days * Duration.hours(24), undefined, name),
    );
  const planned = () => getState().event.eventsMap[leagueId];
  await plan('Party', 3);
  await demo.control('lose', { operation: 'create_event' });
  await plan('Draft', 1);
  expect(planned().map(({ name }) => name)).toEqual(['Draft', 'Party']);
  expect((await plan('Coup', 1, findLeague('The Long Haul').league_id)).errors).toHaveLength(1);

  const [draft, party] = planned().map(({ event_id: id }) => id);
  await dispatch(enterEventQueue('league', leagueId, party));
  await dispatch(myEvents('league'));
  await dispatch(eventQueueCounts('all', [draft, party]));
  expect(getState().event).toMatchObject({
    myEventsMap: { league: [{ name: 'Party', started: false }] },
    eventQueueCountMap: { all: { [draft]: 0, [party]: 1 } },
  });

  await dispatch(deleteEvent('league', leagueId, draft));
  expect(planned().map(({ name }) => name)).toEqual(['Party']);
});
