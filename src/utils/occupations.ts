import { Duration } from './duration';
import { wait } from './wait';
import { withinTime } from './within_time';

/** Something that the user is amid and would lose if the app began anew, such as a payment. */
export interface Occupation {
  /** Asked before a push or a link leads away from it. */
  question?: { title: string; message: string };
}

const occupations = new Set<Occupation>();
const waiting = new Set<() => void>();

/** Holds updates back until the function that it gives is called. */
export function occupy(occupation: Occupation = {}): () => void {
  const own = { ...occupation };
  occupations.add(own);
  return () => {
    if (!occupations.delete(own) || occupations.size) return;
    for (const goOn of waiting) goOn();
    waiting.clear();
  };
}

export const isOccupied = (): boolean => occupations.size > 0;

/** At once, or when the last occupation has ended. */
export const whenUnoccupied = (): Promise<void> =>
  isOccupied() ? new Promise((resolve) => waiting.add(resolve)) : Promise.resolve();

const LONGEST_TASK = Duration.minutes(10);

/**
 * For what lies above the app, such as the system's camera. Android may end the window beneath it, and
 * then no answer ever comes.
 */
export function occupyDuring<Result>(task: Promise<Result>): Promise<Result> {
  const end = occupy();
  withinTime(task, LONGEST_TASK).then(end, end);
  return task;
}

const LONGEST_WAY = Duration.seconds(10);

/** Whoever has pressed a link or a notification is on his way, which a new start would forget. */
export function occupyForPress(): void {
  occupyDuring(wait(LONGEST_WAY));
}

/** The newest question, which is about what the user sees. */
export const getLeavingQuestion = () =>
  [...occupations].findLast(({ question }) => question)?.question;
