/** A function whose calls wait for the end of a window. `cancel` forgets those that are waiting. */
export type Windowed<Item> = ((item: Item) => void) & { cancel(): void };

interface WindowRules<Item> {
  /** Milliseconds from now to the end of a window that opens now. */
  getLength: () => number;
  /** Every item opens the window anew. */
  isProlonged?: boolean;
  deliver: (items: Item[]) => void;
}

/** No timer runs while nothing waits, and so an empty window tells nobody. */
function timeWindow<Item>({ getLength, isProlonged, deliver }: WindowRules<Item>): Windowed<Item> {
  let items: Item[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  const cancel = () => {
    clearTimeout(timer);
    items = [];
  };
  const add = (item: Item) => {
    if (isProlonged) cancel();
    if (items.push(item) > 1) return;
    timer = setTimeout(() => deliver(items.splice(0)), getLength());
  };
  return Object.assign(add, { cancel });
}

/** Runs with the last item, once none has come for so long. */
export const debounce = <Item = void>(milliseconds: number, run: (item: Item) => void) =>
  timeWindow<Item>({
    getLength: () => milliseconds,
    isProlonged: true,
    deliver: ([item]) => run(item),
  });

/** Runs at once, and then at most once in so long, with the last item that came meanwhile. */
export function throttle<Item = void>(
  milliseconds: number,
  run: (item: Item) => void,
): Windowed<Item> {
  let nextRun = 0;
  const runNow = (item: Item) => {
    later.cancel();
    nextRun = Date.now() + milliseconds;
    run(item);
  };
  const later: Windowed<Item> = timeWindow<Item>({
    getLength: () => nextRun - Date.now(),
    deliver: (items) => runNow(items[items.length - 1]),
  });
  const add = (item: Item) => (Date.now() >= nextRun ? runNow(item) : later(item));
  return Object.assign(add, { cancel: later.cancel });
}

interface GatherOptions {
  /** The windows follow one another from now on; else each opens with its first item. */
  isFixed?: boolean;
}

/** Runs with all the items of a window, at its end. */
export function gather<Item>(
  milliseconds: number,
  run: (items: Item[]) => void,
  { isFixed }: GatherOptions = {},
): Windowed<Item> {
  const start = Date.now();
  return timeWindow({
    getLength: () => milliseconds - (isFixed ? Math.abs(Date.now() - start) % milliseconds : 0),
    deliver: run,
  });
}

const gatheredForStore: Pick<Windowed<never>, 'cancel'>[] = [];

/**
 * `gather` for the top of a state module, which has no `dispatch` yet: the function that came with
 * the first item gets them all. What waits when the session ends is dropped.
 */
export function gatherFor<Item>(milliseconds: number, options?: GatherOptions) {
  type Deliver = (items: Item[]) => void;
  const add = gather<[Item, Deliver]>(
    milliseconds,
    (calls) => calls[0][1](calls.map(([item]) => item)),
    options,
  );
  gatheredForStore.push(add);
  return (item: Item, deliver: Deliver) => add([item, deliver]);
}

interface Portions {
  /** Items in one, and portions in all. */
  smallest: number;
  most: number;
  apart: number;
}

/**
 * Hands lists on a portion at a time, each after a pause. On a busy device the next list comes
 * before the last is through: it queues behind, or an older item would follow a newer one.
 */
export function portionsFor<Item>({ smallest, most, apart }: Portions) {
  let waiting: Item[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  gatheredForStore.push({
    cancel() {
      clearTimeout(timer);
      waiting = [];
    },
  });
  return (items: Item[], deliver: (portion: Item[]) => void) => {
    clearTimeout(timer);
    waiting = waiting.concat(items);
    const size = Math.max(smallest, Math.ceil(waiting.length / most));
    const deliverNext = () => {
      deliver(waiting.splice(0, size));
      if (waiting.length > 0) timer = setTimeout(deliverNext, apart);
    };
    timer = setTimeout(deliverNext, apart);
  };
}

/** Forgets all that waits in a `gatherFor` or a `portionsFor`. */
export function dropGathered(): void {
  for (const { cancel } of gatheredForStore) cancel();
}
