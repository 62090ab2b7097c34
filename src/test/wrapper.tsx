import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { appStore } from '@/core/store';

/** Gives the store to what a test renders. */
export const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>{children}</Provider>
);
