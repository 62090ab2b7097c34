import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { type RootState, useAppStore } from '@/core/store';
import { isAppInFront } from '@/state/native_ui';
import { useTabViewContext } from '../tabs/tab_context';
import { useDidUpdateEffect } from './use_did_update_effect';

export type ReturnKind = 'foreground' | 'network' | 'focus';

const isConnected = ({ network }: RootState) => network.isConnected !== false;

/** Tells when what came live may have been missed: the app, the network or the view is back. */
export function useOnReturn(onReturn: (kind: ReturnKind) => void): void {
  const isTabFocused = useTabViewContext()?.isFocused ?? true;
  useDidUpdateEffect(() => isTabFocused && onReturn('focus'), [isTabFocused]);

  // Listened to, not read: no row is drawn again because the app or its screen comes or goes.
  const store = useAppStore();
  const navigation = use(NavigationContext);
  const tell = useEffectEvent(onReturn);
  useEffect(() => navigation?.addListener('focus', () => tell('focus')), [navigation]);
  useEffect(() => {
    let state = store.getState();
    return store.subscribe(() => {
      const before = state;
      state = store.getState();
      if (isAppInFront(state) && !isAppInFront(before)) tell('foreground');
      if (isConnected(state) && !isConnected(before)) tell('network');
    });
  }, [store]);
}
