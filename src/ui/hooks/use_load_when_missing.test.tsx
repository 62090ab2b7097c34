import '@/test/whole_store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { updateNetworkState } from '@/state/network';
import { wrapper } from '@/test/wrapper';
import { useLoadWhenMissing } from './use_load_when_missing';

const lost = { errors: ['No answer'] };

const tell = (isInternetReachable: boolean, isInDoubt = !isInternetReachable) =>
  act(async () => {
    appStore.dispatch(updateNetworkState({ type: 'wifi', isInternetReachable, isInDoubt }));
    // Views hear once a frame of all that has changed.
    await new Promise((resolve) => setTimeout(resolve, 50));
  });

afterEach(() => tell(true));

it('asks again for what was lost, once the connection is back', async () => {
  const load = jest.fn(async (): Promise<object | undefined> => lost);
  await tell(false);
  const { result } = renderHook(() => useLoadWhenMissing('lost', load), { wrapper });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  await tell(false);
  expect(load).toHaveBeenCalledTimes(1);

  load.mockResolvedValue({ answer: 1 });
  await tell(true);
  await waitFor(() => expect(result.current).toMatchObject({ result: { answer: 1 } }));
  expect(result.current.hasFailed).toBe(false);

  // What has come is not asked for again.
  await tell(false);
  await tell(true);
  expect(load).toHaveBeenCalledTimes(2);
});

it('repeats what got lost though the platform answers, but not what it has refused', async () => {
  const load = jest.fn(async () => lost);
  const loadLost = jest.fn(async () => {
    if (loadLost.mock.calls.length > 1) return { answer: 1 };
    await tell(true, true);
    await tell(true);
    return lost;
  });
  const refused = renderHook(() => useLoadWhenMissing('refused', load), { wrapper });
  await waitFor(() => expect(refused.result.current.hasFailed).toBe(true));
  const { result } = renderHook(() => useLoadWhenMissing('lost on the way', loadLost), { wrapper });
  await waitFor(() => expect(result.current).toMatchObject({ result: { answer: 1 } }));
  expect(load).toHaveBeenCalledTimes(1);
});
