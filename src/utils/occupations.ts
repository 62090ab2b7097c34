import { Duration } from './duration';
import { wait } from './wait';

/** Something that the user is amid, such as a payment or a half-written topic. */
export interface Occupation {
  /** Asked before a push, a link or a press beside the page leads away from it. */
  question?: { title: string; message: string };
  /** Whether the page that it is on lies on top of all others. */
  isOnTop?: () => boolean;
  /** He is on his way somewhere: what fills the window may come first, and only a new start forgets it. */
  isWay?: boolean;
}

/** Long enough to see how it has ended, and for a payment's page to give way to its receipt. */
const CALM = Duration.seconds(1);

const occupations = new Set<Occupation>();
const listeners = new Set<() => void>();

const tell = () => {
  for (const listener of listeners) listener();
};

/** Until a moment after the function that it gives is called, nothing takes the window by itself. */
export function occupy(occupation: Occupation = {}): () => void {
  const own = { ...occupation };
  occupations.add(own);
  tell();
  return () => {
    own.question = undefined;
    tell();
    setTimeout(() => {
      if (occupations.delete(own)) tell();
    }, CALM);
  };
}

export function followOccupations(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Whatever would fill the window by itself asks this, and comes once it is false: else it would take
 * what is unsent or unpaid away.
 */
export const isWindowTaken = (): boolean => [...occupations].some(({ isWay }) => !isWay);

/** The same for what starts the app anew, or ends in that. */
export const isOccupied = (): boolean => occupations.size > 0;

/** At once, or when the last occupation has ended. */
export const whenUnoccupied = (): Promise<void> =>
  new Promise((resolve) => {
    const look = () => {
      if (isOccupied()) return;
      unfollow();
      resolve();
    };
    const unfollow = followOccupations(look);
    look();
  });

/** For what lies above the app, such as the system's camera. */
export function occupyDuring<Result>(task: Promise<Result>, occupation?: Occupation) {
  const end = occupy(occupation);
  task.then(end, end);
  return task;
}

const LONGEST_WAY = Duration.seconds(10);

/** Whoever has pressed a link or a notification is on his way, which a new start would forget. */
export function occupyForPress(): void {
  occupyDuring(wait(LONGEST_WAY), { isWay: true });
}

/** The newest question, which is about what the user sees; or only that of the page on top, if it has one. */
export const getLeavingQuestion = ({ isTopOnly = false } = {}) =>
  [...occupations].findLast(
    ({ question, isOnTop }) => question && (!isTopOnly || (isOnTop?.() ?? true)),
  )?.question;
