import { createContext, type ReactNode, use, useState } from 'react';

interface InnerKey {
  innerKey?: string;
  setInnerKey: (key?: string) => void;
}

const InnerKeyContext = createContext<InnerKey>({ setInnerKey: () => {} });

/**
 * Holds the key of the tab that a nested tab view is to show. One of that view's tabs jumps there
 * once it has loaded, and the tab that is meant clears the key.
 */
export function InnerKeyProvider({ children }: { children: ReactNode }) {
  const [innerKey, setInnerKey] = useState<string>();
  return <InnerKeyContext value={{ innerKey, setInnerKey }}>{children}</InnerKeyContext>;
}

export const useInnerTabViewContext = () => use(InnerKeyContext);
