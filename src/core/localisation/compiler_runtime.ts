import { use } from 'react';
import { LanguageContext } from './language_context';

const react: { c: (size: number) => unknown[] } = require('react/compiler-runtime');

const EMPTY = Symbol.for('react.memo_cache_sentinel');

/**
 * The React Compiler keeps what a view has worked out in a cache from this function, among it the
 * results of `localize`, times of day and words such as "Today"; `metro.config.js` leads it here in
 * place of React's own. A new language, time zone or day empties every such cache, so mounted views
 * follow, keep their state, and need no hook for it.
 */
export function c(size: number): unknown[] {
  const language = use(LanguageContext);
  const cache = react.c(size + 1);
  if (cache[size] !== language) {
    cache.fill(EMPTY);
    cache[size] = language;
  }
  return cache;
}
