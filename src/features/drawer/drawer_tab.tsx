import { useDrawerStatus } from '@react-navigation/drawer';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { isAppInFront } from '@/state/native_ui';
import { FailedView } from '@/ui/feedback';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import { DmListLoadingView } from '@/ui/loading';

interface DrawerTabProps {
  load: () => Promise<{ errors?: readonly string[] }>;
  /** The store holds nothing to show in place of a load that failed. */
  isEmpty: boolean;
  children: ReactNode;
}

/** Loads each time that somebody can see it: drawer open, app in front, tab selected. */
export function DrawerTab({ load, isEmpty, children }: DrawerTabProps) {
  const isOpen = useDrawerStatus() === 'open';
  const isInFront = useAppSelector(isAppInFront);
  const { isScreenAndTabFocused } = useIsScreenAndTabFocused();
  const isActive = isOpen && isInFront && isScreenAndTabFocused;
  const [outcome, setOutcome] = useState<'loaded' | 'failed'>();

  const refresh = async () => setOutcome((await load()).errors ? 'failed' : 'loaded');
  const onActive = useEffectEvent(refresh);
  useEffect(() => {
    if (isActive) onActive();
  }, [isActive]);

  const retry = () => {
    setOutcome(undefined);
    refresh();
  };

  if (!outcome) return isActive && <DmListLoadingView />;
  return outcome === 'failed' && isEmpty ? <FailedView onRetry={retry} /> : children;
}
