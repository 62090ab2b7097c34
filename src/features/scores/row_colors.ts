import { weakMapMemoize } from 'reselect';
import { redesignDarkTheme, toLegible } from '@/ui/theme';

/** The nearest shade of a colour that small letters can have on the lightest ground of a row. */
export const toRowColor = weakMapMemoize(
  (color: string | undefined) => color && toLegible(color, redesignDarkTheme.backgroundCard),
);
