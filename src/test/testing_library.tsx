type Library = typeof import('@testing-library/react-native');
type Element = Library['screen']['root'];

const Nothing = () => null;

/**
 * A failed `expect` prints what it received, and an element leads to React's whole tree: that takes
 * seconds. `waitFor` fails again and again, and so would starve the very answer that it waits for.
 */
function printElementsBriefly({ render }: Library) {
  // The elements' class is not exported.
  const { UNSAFE_root: sample, unmount } = render(<Nothing />);
  Object.getPrototypeOf(sample).toJSON = function (this: Element) {
    return { type: this.type, texts: this.children.filter((child) => typeof child === 'string') };
  };
  unmount();
}

/** The testing library as every test gets it. */
export function loadTestingLibrary(): Library {
  const library = jest.requireActual<Library>('@testing-library/react-native');
  // The app works by itself between the steps, as on a phone: answers come, pages slide and are
  // built. Only what a step does itself is to be drawn at once, and the library sees to that.
  beforeAll(() => {
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  });

  // What a test waits for may first have to be compiled, on a machine that is busy.
  library.configure({ asyncUtilTimeout: Number(process.env.LONGEST_WAIT ?? 180_000) });
  printElementsBriefly(library);
  return library;
}
