import { StackActions } from '@react-navigation/native';
import { dismissStack, useAppNavigation } from '@/navigation';

const HOME = 'WalletIndexScreen';

/** Back to the wallet's first page, if the user came by it; else out of all that lies over the tabs. */
export function useLeaveWallet() {
  const navigation = useAppNavigation();
  return ({ isFromOutside = false } = {}) => {
    const hasHome = navigation.getState()?.routes.some(({ name }) => name === HOME);
    if (hasHome && !isFromOutside) navigation.dispatch(StackActions.popTo(HOME));
    else dismissStack();
  };
}
