import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { useSelfOpening } from '@/ui/sheets';
import { isDeclared, navigateMain } from '../navigation_service';

const TOUR = 'TabsOnboardingScreen';
const TOUR_DELAY = 250;

/**
 * Shows newcomers around, until the tour notes that they have seen it. Notices and announcements wait
 * for that, so it comes in every window.
 */
export function useTabTour() {
  const hasSeen = useAppSelector((state) => state.nativePopup.dismissedMap.hasSeenTabTutorial);
  // Whoever has been led on from the tour, by a push for example, isn't called back to it.
  const [hasBegun, setHasBegun] = useState(false);
  const begin = () => {
    setHasBegun(true);
    if (isDeclared(TOUR)) navigateMain(TOUR);
  };
  useSelfOpening(begin, hasSeen || hasBegun ? null : TOUR_DELAY);
}
