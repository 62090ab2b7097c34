import { Text } from 'react-native';
import type { AppTextProps } from './app_text';
import { getTextScale } from './text_size';

/**
 * A text of few lines that the user has enlarged: where it has no room it shrinks again, but never
 * below its designed size.
 */
export const EnlargedText = (props: AppTextProps) => (
  <Text {...props} adjustsFontSizeToFit minimumFontScale={1 / getTextScale()} />
);
