import { createContext } from 'react';

/** Hears of every load under way in a part of a page (`Gathered`); gives what tells that it has ended. */
export const Gathering = createContext<(() => () => void) | undefined>(undefined);
