import { PixelRatio, type StyleProp, type TextStyle, useWindowDimensions } from 'react-native';

/** Phones scale a text themselves when it allows them to. */
export const followTextSize = (style: StyleProp<TextStyle>) => style;

export const getTextScale = () => PixelRatio.getFontScale();

/** The device's, which the user may change while the app is open. */
export const useDeviceTextScale = () => useWindowDimensions().fontScale;
