import { useEffect, useState } from 'react';
import { type AddressSuggestion, suggestAddresses } from '@/core/api';

const TYPING_PAUSE = 250;

/** What the places service suggests for the text, once typing pauses. A late answer is dropped. */
export function useAddressSuggestions(typed: string): AddressSuggestion[] {
  const [suggestions, setSuggestions] = useState<AddressSuggestion[]>([]);
  const input = typed.trim();

  useEffect(() => {
    if (!input) return setSuggestions([]);
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const found = await suggestAddresses(input);
      if (found && isCurrent) setSuggestions(found);
    }, TYPING_PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [input]);

  return suggestions;
}
