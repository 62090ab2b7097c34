import { useEffect, useState } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store';
import { setHasSeenBracketStandingsTutorial } from '@/state/native_popup';
import { LoadingView } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { BracketContainer } from './bracket_container';

interface BracketModalProps {
  leagueId: string;
  rosterId: number;
  onClose: () => void;
}

/** The layer must have come in before a whole bracket is drawn. */
const WAIT = 200;

/** Anybody's bracket above everything else, to look at. */
export function BracketModal({ leagueId, rosterId, onClose }: BracketModalProps) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [isShown, setShown] = useState(false);
  useTimeout(() => setShown(true), WAIT);
  useEffect(() => {
    const { hasSeenBracketStandingsTutorial } = store.getState().nativePopup;
    if (isShown && !hasSeenBracketStandingsTutorial) dispatch(setHasSeenBracketStandingsTutorial());
  }, [isShown, store, dispatch]);

  if (!isShown) return <LoadingView />;
  return <BracketContainer leagueId={leagueId} onClose={onClose} rosterId={rosterId} viewOnly />;
}
