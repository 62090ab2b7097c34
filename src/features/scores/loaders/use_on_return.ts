import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/core/store';
import { useDidUpdateEffect } from '@/ui/hooks';
import { useTabViewContext } from '@/ui/tabs';

export type ReturnKind = 'foreground' | 'network' | 'focus';

/** Tells when what came live may have been missed: the app, the network or the view is back. */
export function useOnReturn(onReturn: (kind: ReturnKind) => void): void {
  const isInFront = useAppSelector((state) => state.nativeUI.appState !== 'background');
  const isConnected = useAppSelector((state) => state.network.isConnected !== false);
  const isTabFocused = useTabViewContext()?.isFocused ?? true;
  useDidUpdateEffect(() => isInFront && onReturn('foreground'), [isInFront]);
  useDidUpdateEffect(() => isConnected && onReturn('network'), [isConnected]);
  useDidUpdateEffect(() => isTabFocused && onReturn('focus'), [isTabFocused]);

  // Listened to, not read: no row is drawn again because its screen comes or goes.
  const navigation = use(NavigationContext);
  const tellOfFocus = useEffectEvent(() => onReturn('focus'));
  useEffect(() => navigation?.addListener('focus', () => tellOfFocus()), [navigation]);
}
