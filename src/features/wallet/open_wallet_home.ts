import { navigateMain } from '@/navigation';

/** The wallet's first page, from anywhere. */
export const openWalletHome = () => navigateMain('WalletIndexScreen');
