import { useEffect, useMemo, useRef, useState } from 'react';
import { StoredRecord } from './stored_record';

interface Options<State> {
  /** The fields that are stored; without it, all. */
  whitelist?: readonly (keyof State)[];
  disabled?: boolean;
}

/**
 * State held as a record that is still there after a restart. Gives the record, a function that
 * changes some of its fields, and `saveValue` and `resetValue` for saving and reading again.
 *
 * Nothing is written before the stored record has been read, and what was changed meanwhile wins
 * over it.
 */
export function usePersistentState<State extends object>(
  key: string,
  initial: State,
  { whitelist, disabled = false }: Options<State> = {},
) {
  const [state, setState] = useState(initial);
  // Ahead of the state: a change is saved even if the screen is never drawn with it.
  const latest = useRef(initial);
  const stored = useRef<StoredRecord<State>>(undefined);
  const isRestored = useRef(false);
  const changesSinceRead = useRef<Partial<State>>({});

  const operations = useMemo(() => {
    const apply = (partial: Partial<State>) => {
      latest.current = { ...latest.current, ...partial };
      setState(latest.current);
      if (isRestored.current) stored.current?.schedule(latest.current);
    };

    const mergeState = (partial: Partial<State>) => {
      Object.assign(changesSinceRead.current, partial);
      apply(partial);
    };

    const resetValue = async () => {
      const record = stored.current;
      if (!record) return;
      // Only what has been read once can be read again; until then every change is the newer one.
      if (isRestored.current) changesSinceRead.current = {};
      const changes = changesSinceRead.current;
      const restored = await record.read();

      if (record === stored.current) {
        isRestored.current = true;
        apply({ ...restored, ...changes });
      } else if (Object.keys(changes).length) {
        // The screen was left before the reading was over; its changes count all the same.
        record.schedule({ ...restored, ...changes } as State);
        record.flush();
      }
    };

    return { mergeState, resetValue };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the list of fields is fixed per use
  useEffect(() => {
    if (disabled) return;
    const record = new StoredRecord<State>(key, whitelist);
    stored.current = record;
    operations.resetValue();
    return () => {
      stored.current = undefined;
      isRestored.current = false;
      changesSinceRead.current = {};
      record.flush();
    };
  }, [key, disabled, operations]);

  const { mergeState, resetValue } = operations;
  return [state, mergeState, { saveValue: mergeState, resetValue }] as const;
}
