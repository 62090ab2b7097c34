import { ColorsV2, redesignDarkTheme, toLegible } from '../theme';

/** Cards are the lightest ground that a field stands on. */
const onCards = (color: string) => toLegible(color, redesignDarkTheme.backgroundCard);

export const fieldColors = {
  /** The label and the line of a field without the focus, and its placeholder. */
  resting: onCards('#8390AD'),
  error: onCards(ColorsV2.ERROR_RED),
};
