/*
 * Returns a handler that opens the promo entry at once if the location check has been passed, and
 * otherwise opens that check first and goes on from its callback.
 */
import { logRocketEvent, logRocketInit } from '@/core/analytics';
import { useAppStore } from '@/core/store';
import { navigateMain } from '@/navigation';
import { useAppTheme } from '@/ui/theme';

const RECORDED = 0.1;

const open = () => navigateMain('PicksPromoEntryScreen');

/** Leads to where a code is entered, which needs to know first where the user is. */
export function useWayToPromoEntry(): () => void {
  const store = useAppStore();
  const { backgroundCard } = useAppTheme();
  return () => {
    // Read at the press, so the component needn't render again when these values change.
    const { nativePopup, wallet } = store.getState();
    if (nativePopup.dismissedMap.locationCheckVerified) {
      open();
      return;
    }
    navigateMain('CheckLocationScreen', {
      showCloseButton: true,
      style: { backgroundColor: backgroundCard },
      onLocationVerified: (close) => {
        // About one in ten of those not yet verified is recorded.
        if (!wallet.userIsKYCDepositVerified && Math.random() <= RECORDED) {
          logRocketInit();
          logRocketEvent('FIRST_TIME_ENTER_OU');
        }
        close();
        open();
      },
    });
  };
}
