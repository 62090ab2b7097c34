import { act, waitFor } from '@testing-library/react-native';
import { type MessageBusEvent, messageStream } from '@/core/message_bus';

/** Keeps all that is posted on the bus, and forgets it before each test of the file. */
export function recordBus() {
  const posted: MessageBusEvent[] = [];
  messageStream.filter(() => true).subscribe((event) => posted.push(event));
  beforeEach(() => {
    posted.length = 0;
  });

  const postedAs = (kind: string) => posted.filter(({ type }) => type === kind);
  const lastPosted = (kind: string) => postedAs(kind).at(-1);
  return {
    posted,
    postedAs,
    lastPosted,
    /** The texts of the toasts so far. */
    toasts: () => postedAs('toast').flatMap(({ text }) => text ?? []),
    /** Does what brings a question, and answers that one: 1 is a yes. */
    async answering<Result>(answer: number, start: () => Promise<Result>): Promise<Result> {
      const before = postedAs('alert').length;
      const result = start();
      await waitFor(() => expect(postedAs('alert')).toHaveLength(before + 1));
      lastPosted('alert')!.resolve(answer);
      return result;
    },
    /** Takes the second answer of the question that was asked last. */
    sayYes: () => act(async () => lastPosted('alert')!.resolve(1)),
  };
}
