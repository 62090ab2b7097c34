import { performance } from 'node:perf_hooks';

type Library = typeof import('@testing-library/react-native');
type Element = Library['screen']['root'];

const Nothing = () => null;

/**
 * A failed `expect` prints what it received, and an element leads to React's whole tree: that takes
 * seconds. `waitFor` fails again and again, and so would starve the very answer that it waits for.
 */
function printBriefly(elements: object) {
  Object.assign(elements, {
    toJSON(this: Element) {
      return { type: this.type, texts: this.children.filter((child) => typeof child === 'string') };
    },
  });
}

interface Fiber {
  return: Fiber | null;
  stateNode: { current: Fiber };
}
interface Followed {
  _fiber: Fiber;
  _currentFiber: () => Fiber;
}

/**
 * React keeps two versions of each element. A test's element looks up which one shows whenever it is
 * read, by a walk to the root; here it does so once after each time that something was drawn.
 */
function findVersionsOnce(elements: Followed) {
  const findVersion = elements._currentFiber;
  const found = new WeakMap<Followed, { fiber: Fiber; drawing: number }>();
  const roots = new WeakSet<Fiber['stateNode']>();
  let drawing = 0;

  function follow(fiber: Fiber) {
    let top = fiber;
    while (top.return) top = top.return;
    const root = top.stateNode;
    if (roots.has(root)) return;
    roots.add(root);
    let { current } = root;
    Object.defineProperty(root, 'current', {
      get: () => current,
      set(next) {
        current = next;
        drawing += 1;
      },
    });
  }

  elements._currentFiber = function (this: Followed) {
    const known = found.get(this);
    if (known?.drawing === drawing) return known.fiber;
    const fiber = findVersion.call(this);
    follow(fiber);
    found.set(this, { fiber, drawing });
    return fiber;
  };
}

const LONGEST_WAIT = 15_000;
const LOOK = 250;

const getIdleTime = () => performance.eventLoopUtilization().idle;

/**
 * What a test waits for may first have to be compiled, on a machine that is busy. So a wait ends when
 * nothing has been going on for so long, all in all: then it would be in vain.
 */
function countIdleTimeOnly() {
  const timers = jest.requireActual('@testing-library/react-native/build/helpers/timers');
  timers.setTimeout = (end: () => void, longest: number) => {
    const start = getIdleTime();
    const timer = setInterval(() => {
      if (getIdleTime() - start < longest) return;
      clearInterval(timer);
      end();
    }, LOOK);
    return timer;
  };
}

/**
 * Whoever awaits a step without a promise gives React a moment more, in which it takes what the app does
 * by itself for a part of the step. The library tells it to expect that only where there is a promise.
 */
function awaitAllStepsAlike() {
  const steps = jest.requireActual('@testing-library/react-native/build/act');
  const { default: act, getIsReactActEnvironment, setReactActEnvironment } = steps;
  steps.default = (step: () => unknown) => {
    const end = act(step);
    // It goes on, or is a part of another one.
    if (getIsReactActEnvironment()) return end;
    type Go = (outcome: unknown) => void;
    const leaveBefore = (go: Go) => (outcome: unknown) => {
      setReactActEnvironment(false);
      go(outcome);
    };
    return {
      // biome-ignore lint/suspicious/noThenProperty: the library's own answer can be awaited, too
      then(resolve: Go, reject: Go) {
        setReactActEnvironment(true);
        end.then(leaveBefore(resolve), leaveBefore(reject));
      },
    };
  };
}

/** What all elements have in common. Their class is not exported. */
function findPrototype({ render }: Library) {
  const { UNSAFE_root: sample, unmount } = render(<Nothing />);
  unmount();
  return Object.getPrototypeOf(sample);
}

/** The testing library as every test gets it. */
export function loadTestingLibrary(): Library {
  const library = jest.requireActual<Library>('@testing-library/react-native');
  // The app works by itself between the steps, as on a phone: answers come, pages slide and are
  // built. Only what a step does itself is to be drawn at once, and the library sees to that.
  beforeAll(() => {
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  });

  countIdleTimeOnly();
  awaitAllStepsAlike();
  library.configure({ asyncUtilTimeout: LONGEST_WAIT });
  const elements = findPrototype(library);
  printBriefly(elements);
  findVersionsOnce(elements);
  return library;
}
