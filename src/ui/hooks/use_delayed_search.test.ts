import { act, renderHook } from '@testing-library/react-native';
import { useDelayedSearch } from './use_delayed_search';

it('asks once for a run of letters, and drops the late answer to an older text', async () => {
  jest.useFakeTimers();
  const answer: Record<string, (found: string) => void> = {};
  const search = (text: string) =>
    new Promise<string>((resolve) => {
      answer[text] = resolve;
    });
  const { result, rerender } = renderHook((text: string) => useDelayedSearch(text, 500, search), {
    initialProps: 'sun',
  });
  for (const [text, pause] of [
    ['sund', 500],
    ['sunda', 499],
    ['sunday', 500],
  ] as const) {
    rerender(text);
    act(() => jest.advanceTimersByTime(pause));
  }
  expect(Object.keys(answer)).toEqual(['sund', 'sunday']);
  expect(result.current.loading).toBe(true);

  await act(async () => answer.sunday('new'));
  await act(async () => answer.sund('old'));
  expect(result.current).toMatchObject({ answer: 'new', loading: false });
  jest.useRealTimers();
});
