import { navigateMain } from '@/navigation';

/** Where a payment that goes on outside of the app will show. */
export const openWalletHome = () => navigateMain('WalletIndexScreen');
