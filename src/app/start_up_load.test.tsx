/*
 * Tests when useStartUpLoad loads and which status it shows, with initializeApp mocked. Each test
 * decides through mockLoad whether a load is answered, ends without an answer or never ends. Most
 * then move fake timers across the hook's limits: 15 s for a load, 5 s between retries, and 2 s in
 * which a refresh may forestall the hook's own load.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import type { StartUpData } from '@/state/bootstrap';
import { setAppState } from '@/state/native_ui';
import { wrapper } from '@/test/wrapper';
import { connection } from './connection';
import './reducers';
import { useStartUpLoad } from './start_up_load';

type Answer = (data: StartUpData) => void;

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables whose names
 * begin with "mock". This one is read only when the operation runs, so it is set by then.
 */
const mockLoad = jest.fn();

jest.mock('@/state/bootstrap', () => ({
  ...jest.requireActual('@/state/bootstrap'),
  initializeApp:
    (isRefresh: boolean, _options: undefined, _onCached: Answer, onLoaded: Answer) => async () =>
      mockLoad(isRefresh, onLoaded),
}));

// A mock that was reset returns undefined: the load ends without calling onLoaded, which the hook
// shows as "failed".
beforeEach(() => mockLoad.mockReset());

const answer = async (_isRefresh: boolean, onLoaded: Answer) => onLoaded({});

it('says that nothing came, and loads by itself once the server answers again', async () => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('refused'));
  const { result } = renderHook(useStartUpLoad, { wrapper });
  await waitFor(() => expect(result.current.status).toBe('failed'));

  jest.useFakeTimers();
  await act(async () => void connection.suspect());
  expect(connection.isOnline()).toBe(false);

  // While nothing is on the screen, the hook loads as soon as the connection is back, without the
  // 2 s wait.
  mockLoad.mockImplementation(answer);
  fetchMock.mockResolvedValue(new Response());
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(connection.isOnline()).toBe(true);
  expect(result.current.status).toBe('ready');

  // With something on the screen, every later load is a refresh. The live connections ask for it as
  // soon as they are back, and then once is enough.
  const loseConnection = async () => {
    // Only the next request fails. Later ones fall back to the resolved Response above, which lets
    // the connection recover.
    fetchMock.mockRejectedValueOnce(new Error('refused'));
    await act(async () => void connection.suspect());
    expect(connection.isOnline()).toBe(false);
    // Unlike mockReset, this forgets the calls but keeps the answering implementation.
    mockLoad.mockClear();
  };
  await loseConnection();
  await act(() => jest.advanceTimersByTimeAsync(3_000));
  expect(connection.isOnline()).toBe(true);
  // The hook's 2 s timer starts only once it has seen the connection return, so a second step has
  // to carry the clock past it.
  await act(() => jest.advanceTimersByTimeAsync(3_000));
  expect(mockLoad.mock.calls).toEqual([[true, expect.any(Function)]]);

  await loseConnection();
  // The answer arrives before the connection is back and marks the data as fresh, so the 2 s timer
  // later finds nothing to do: one call, not two.
  await act(async () => result.current.refresh());
  await act(() => jest.advanceTimersByTimeAsync(3_000));
  await act(() => jest.advanceTimersByTimeAsync(3_000));
  expect(mockLoad).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('gives up on an answer that never comes, and may be asked again', async () => {
  jest.useFakeTimers();
  mockLoad.mockReturnValue(new Promise(() => undefined));
  const { result } = renderHook(useStartUpLoad, { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.status).toBe('loading');
  // The limit of 15 s lies between the two steps: at 10 s the hook still waits, at 20 s it has let
  // go of the load. Otherwise retry() would return at once, as it does while a load is under way.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.status).toBe('failed');

  mockLoad.mockImplementation(answer);
  await act(async () => result.current.retry());
  expect(result.current.status).toBe('ready');
  jest.useRealTimers();
});

it('goes on asking a server that was too slow, while it says that nothing came', async () => {
  jest.useFakeTimers();
  mockLoad.mockResolvedValue(undefined);
  const { result } = renderHook(useStartUpLoad, { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(result.current.status).toBe('failed');

  mockLoad.mockImplementation(answer);
  // Long enough for the retry that comes after 5 s.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.status).toBe('ready');
  jest.useRealTimers();
});

it('loads anew after the background, not after what iOS lays over the app for a moment', async () => {
  mockLoad.mockImplementation(answer);
  renderHook(useStartUpLoad, { wrapper });
  await waitFor(() => expect(mockLoad).toHaveBeenCalledTimes(1));

  // One act for each state, so that the hook renders every one; batched, it might see only the
  // last.
  const pass = async (...states: string[]) => {
    for (const state of states) await act(async () => void appStore.dispatch(setAppState(state)));
  };
  await pass('inactive', 'active');
  expect(mockLoad).toHaveBeenCalledTimes(1);
  await pass('inactive', 'background', 'active');
  expect(mockLoad).toHaveBeenCalledTimes(2);
});
