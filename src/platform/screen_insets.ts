import { Dimensions, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };
const isIos = Platform.OS === 'ios';

/** The window's size now; hooks tell components of its changes. */
export const getWindowSize = () => Dimensions.get('window');

/**
 * Only Android tells it; iOS counts the bar among its insets. An app that was started without a window,
 * as for a push, never learns it here: views go by `useSafeAreaInsets`.
 */
export const getStatusBarHeightIfAndroid = (): number => StatusBar.currentHeight ?? 0;

export const getStatusBarHeightIncludingNotch = (): number =>
  isIos ? insets.top : getStatusBarHeightIfAndroid();

/** Elsewhere than on iOS the screens report this inset once they know it. */
export const getSafeAreaBottom = (): number => (isIos ? insets.bottom : 0);

/** The bar with Android's own buttons, which takes all of the lower inset. */
export const getSoftMenuBarHeight = (bottom = insets.bottom): number =>
  Platform.OS === 'android' ? bottom : 0;
