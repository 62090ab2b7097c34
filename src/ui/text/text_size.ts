import { PixelRatio, type StyleProp, type TextStyle } from 'react-native';

/** Phones scale a text themselves when it allows them to. */
export const followTextSize = (style: StyleProp<TextStyle>) => style;

export const getTextScale = () => PixelRatio.getFontScale();
