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

/** For a while that ends by itself, such as that of the system's camera above the app. */
export const occupyDuring = <Result>(task: Promise<Result>): Promise<Result> =>
  task.finally(occupy());

/** The newest question, which is about what the user sees. */
export const getLeavingQuestion = () =>
  [...occupations].findLast(({ question }) => question)?.question;
