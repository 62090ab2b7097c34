/*
 * Keeps the entries on screen apart from those reported: `given` is read once, and each edit or
 * removal reports the filled ones.
 */
import { useState } from 'react';

/** A list being typed. Its blank entries stay on screen, and are never reported. */
export function useEditableList<Entry extends object>(
  given: readonly Entry[] | null | undefined,
  { blanks, isFilled }: { blanks: readonly Entry[]; isFilled: (entry: Entry) => unknown },
  onChange: (filled: Entry[]) => void,
) {
  const [entries, setEntries] = useState(given?.length ? given : blanks);
  const change = (next: readonly Entry[]) => {
    // Falls back to the blanks, so the list is not left empty.
    setEntries(next.length > 0 ? next : blanks);
    onChange(next.filter(isFilled));
  };
  return {
    entries,
    // Reports nothing, since a blank entry changes nothing in the filled ones.
    add: () => setEntries([...entries, blanks[0]]),
    remove: (index: number) => change(entries.filter((_, at) => at !== index)),
    update: (index: number, entry: Entry) =>
      change(entries.map((held, at) => (at === index ? entry : held))),
  };
}
