import { createContext, type ReactNode } from 'react';

/** The name of the panel that a view stands in. */
const PanelContext = createContext('');

export function PanelProvider({ panel, children }: { panel: string; children: ReactNode }) {
  return <PanelContext value={panel}>{children}</PanelContext>;
}
