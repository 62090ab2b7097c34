import { useState } from 'react';

/**
 * State that a view may change ahead of its owner. The owner's value is back whenever `version`
 * changes, which is the value itself unless something else is given.
 */
export function useLocalCopy<Value>(value: Value, version: unknown = value) {
  const [copy, setCopy] = useState(value);
  const [copied, setCopied] = useState({ version });
  if (!Object.is(copied.version, version)) {
    setCopied({ version });
    setCopy(value);
  }
  return [copy, setCopy] as const;
}
