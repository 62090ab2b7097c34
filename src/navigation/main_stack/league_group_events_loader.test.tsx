/*
 * Runs the loader against a demo session and watches the store for what it fetches. The loader is
 * driven only through the store, the demo clock and changes to the demo world's event.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { appStore } from '@/core/store';
import { enterEventQueue } from '@/state/event';
import { liveSession } from '@/test/live_session';
import { LeagueGroupEventsLoader } from './league_group_events_loader';

const demo = liveSession();
const { dispatch, getState } = appStore;

const titles = () => getState().event.myEventsMap.league_group?.map((event) => event.description);
/**
 * The extra frame lets work that follows the dispatch run before act ends.
 */
const setAppState = (state: string) =>
  act(async () => {
    dispatch({ type: 'native.ui/SET_APP_STATE', state });
    await new Promise(requestAnimationFrame);
  });

it('fetches once there is an event, and again on the way back from the background', async () => {
  await demo.followOwnTopic();
  render(
    <Provider store={appStore}>
      <LeagueGroupEventsLoader />
    </Provider>,
  );
  const [event] = demo.world.scheduledEvents.values();
  await dispatch(enterEventQueue('league_group', event.parent_id, event.event_id));
  expect(titles()).toBeUndefined();
  await waitFor(() => expect(titles()).toEqual(['Second Chance League']));

  // This alters the demo world's own object, so the store can show the new name only after another
  // fetch.
  event.description = 'Renamed';
  await setAppState('background');
  await setAppState('active');
  await waitFor(() => expect(titles()).toEqual(['Renamed']));

  // Its draft begins, and then another league's does, with the same count as before.
  await act(() => demo.control('clock', { days: 3 }));
  await waitFor(() => expect(titles()).toEqual([]));
  // One minute past the demo clock makes the event upcoming again, after three days had emptied
  // the list.
  event.start_time = demo.world.now() + 1000 * 60;
  await dispatch(enterEventQueue('league_group', event.parent_id, event.event_id));
  await waitFor(() => expect(titles()).toEqual(['Renamed']));
});
