import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { getOpeningState, type StateNode } from '../navigation_state';
import type { RouteOptions, RouteTable } from './screen_interface';
import { getSubject } from './subject';

export interface Destination {
  name: string;
  params?: object;
  /** A stack or tab that the route has to be in. */
  within?: string;
}

/** Where a request comes from. */
export interface Origin {
  /** The names that each navigator around the caller knows, from the innermost outwards. */
  routeNames: readonly (readonly string[])[];
  tab?: string;
}

export type Move = 'navigate' | 'push' | 'replace';

/** The names of the routes that lead to one, from the outside in, and its own. */
type Path = readonly string[];

/** Leads back to a screen that is open further down, rather than opening it a second time. */
const GO_BACK_TO_OPEN = { pop: true };

const isInChatPanel = (path: Path) => path.some((step) => step.endsWith(':ChatModal'));

/** Knows where each route stands, so that an inner screen opens by its own name. */
export class RoutePlaces {
  private readonly paths = new Map<string, Path[]>();
  private readonly firstScreens = new Map<string, string>();
  private readonly identities = new Map<string, RouteOptions['identity']>();
  /** The drawer and the tabs: always there, so they are led back to and never added again. */
  private readonly skeleton = new Set<string>();

  add(table: RouteTable, skeleton: Path): void {
    skeleton.forEach((name, depth) => {
      if (!this.skeleton.has(name)) this.addPath(skeleton.slice(0, depth + 1));
      this.skeleton.add(name);
    });
    this.addTable(table, skeleton);
  }

  /** The names of all screens, without the stacks around them. */
  getScreenNames(): string[] {
    return [...this.paths.keys()].filter(
      (name) => !this.firstScreens.has(name) && !this.skeleton.has(name),
    );
  }

  getPaths(name: string): readonly Path[] {
    return this.paths.get(name) ?? [];
  }

  /** The routes that lead to the nearest one of this name; nothing when none can be reached. */
  findPath({ name, within }: Destination, { routeNames, tab }: Origin): Path | undefined {
    const all = this.paths.get(name) ?? [within ? [within, name] : [name]];
    // A chat panel takes a page that has another home only when it is asked to, or from inside.
    const hasOtherHome = !routeNames[0]?.includes(name) && !all.every(isInChatPanel);
    const paths = all
      .filter((path) => (within ? path.includes(within) : !(hasOtherHome && isInChatPanel(path))))
      .sort((a, b) => Number(b.includes(tab ?? '')) - Number(a.includes(tab ?? '')));
    for (const known of routeNames) {
      const ways = paths.flatMap((path) => {
        const door = within ?? this.findOwnPanel(path);
        const entrances = door ? path.slice(0, path.indexOf(door) + 1) : path;
        const start = entrances.findLastIndex((step) => known.includes(step));
        return start < 0 ? [] : [path.slice(start)];
      });
      const way = ways.find((steps) => steps.length === 1) ?? ways[0];
      if (way) return way;
    }
  }

  createAction(move: Move, path: Path, given?: object): NavigationAction {
    const { name, params } = this.nest(path, given);
    return move === 'navigate' || this.skeleton.has(name)
      ? CommonActions.navigate(name, params, GO_BACK_TO_OPEN)
      : StackActions[move](name, params);
  }

  /**
   * Whether the path leads into a stack that is open, but neither in front nor with that page in it. To
   * lead back there would close what lies above it, such as a trade that isn't sent yet.
   */
  isBuried(
    [stack, ...inner]: Path,
    given: object | undefined,
    around: StateNode | undefined,
    unsent: ReadonlySet<string | undefined>,
  ): boolean {
    const open = around?.routes?.findLast(({ name }) => name === stack);
    if (!open || open === around?.routes?.at(-1) || !this.firstScreens.has(stack)) return false;
    if (this.skeleton.has(stack) || this.identities.get(stack) === false) return false;
    const { screen, params } = Object(this.nest([stack, ...inner], given).params);
    const getId = (of?: unknown) =>
      getSubject(Object(of), this.identities.get(`${stack} ${screen}`));
    const pages = (open.state ?? getOpeningState(open))?.routes ?? [];
    const place = pages.findLastIndex(
      (page) => page.name === screen && getId(page.params) === getId(params),
    );
    // What lies above the page in its own stack would go without a question.
    return place < 0 || pages.slice(place + 1).some(({ key }) => unsent.has(key));
  }

  /** The outermost route of a path, with params that open the others inside it. */
  nest([name, ...inner]: Path, params?: object): { name: string; params?: object } {
    // A `state` is for the stack itself.
    const first = params && !('state' in params) && this.firstScreens.get(name);
    const rest = inner.length === 0 && first ? [first] : inner;
    if (rest.length === 0) return { name, params };
    const next = this.nest(rest, params);
    return { name, params: { screen: next.name, params: next.params, ...GO_BACK_TO_OPEN } };
  }

  /** A chat panel's first page is entered through the panel, so that the screen under it follows. */
  private findOwnPanel(path: Path): string | undefined {
    const [stack, page] = path.slice(-2);
    return isInChatPanel([stack]) && this.firstScreens.get(stack) === page ? stack : undefined;
  }

  private addTable(table: RouteTable, around: Path): void {
    for (const [name, entry] of Object.entries(table)) {
      this.addPath([...around, name]);
      this.identities.set([...around, name].join(' '), entry.options?.identity);
      if (!('screens' in entry)) continue;
      this.firstScreens.set(name, entry.first);
      this.addTable(entry.screens, [...around, name]);
    }
  }

  private addPath(path: Path): void {
    const name = path[path.length - 1];
    this.paths.set(name, [...this.getPaths(name), path]);
  }
}
