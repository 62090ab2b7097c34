/*
 * Puts the windowed functions through one harness: `play` schedules items on fake timers and
 * records each run under its time, and the table says what that record must be. Portions have a
 * test of their own, since they take whole lists.
 */
import { debounce, gather, portionsFor, throttle, type Windowed } from './time_windows';

type Make = (run: (given: unknown) => void) => Windowed<number>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each item is the time at which it comes; gives the time of each run, and what it got. */
function play(make: Make, times: number[], cancelAt = Number.NaN) {
  const start = Date.now();
  const runs: Record<number, unknown> = {};
  const add = make((given) => {
    runs[Date.now() - start] = given;
  });
  for (const time of times) setTimeout(() => add(time), time);
  // NaN counts as false, so nothing is cancelled unless a time is given.
  if (cancelAt) setTimeout(add.cancel, cancelAt);
  jest.runAllTimers();
  return runs;
}

// In the throttle row 30 runs at once; 60 and 120 wait until 130, when only the later is passed
// on.
describe.each<[string, Make, object]>([
  ['debounce', (run) => debounce(100, run), { 220: 120, 550: 450 }],
  ['throttle', (run) => throttle(100, run), { 30: 30, 130: 120, 450: 450 }],
  ['gather', (run) => gather(100, run), { 130: [30, 60, 120], 550: [450] }],
  [
    'gather in fixed windows',
    (run) => gather(100, run, { isFixed: true }),
    { 100: [30, 60], 200: [120], 500: [450] },
  ],
])('%s', (_name, make, expected) => {
  it('passes a burst and a straggler on', () => {
    expect(play(make, [30, 60, 120, 450])).toEqual(expected);
  });

  it('forgets what waits when it is cancelled, and goes on working', () => {
    // `gather` records lists and the others single items; `flat` lets the same checks serve both.
    const given = Object.values(play(make, [30, 60, 450], 70)).flat();
    expect(given).not.toContain(60);
    expect(given).toContain(450);
  });
});

it('lets no portion of a later list overtake one of an earlier', () => {
  const delivered: number[][] = [];
  const inPortions = portionsFor<number>({ smallest: 2, most: 5, apart: 60 });
  inPortions([1, 2, 3, 4, 5], (portion) => delivered.push(portion));
  jest.advanceTimersByTime(60);
  // Here 3, 4 and 5 still wait, so 6 queues behind them and this newer callback gets all four.
  inPortions([6], (portion) => delivered.push(portion));
  jest.advanceTimersByTime(1000);
  expect(delivered).toEqual([
    [1, 2],
    [3, 4],
    [5, 6],
  ]);
});
