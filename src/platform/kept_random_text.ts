import { once } from '@/utils/once';
import { randomText } from './random_text';

interface TextStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
}

/** A random text made at its first use and kept in the store from then on. */
export function keptRandomText(name: string, store: TextStore): () => Promise<string> {
  return once(async () => {
    const kept = await store.getItem(name);
    if (kept) return kept;
    const text = randomText(32);
    await store.setItem(name, text);
    return text;
  });
}
