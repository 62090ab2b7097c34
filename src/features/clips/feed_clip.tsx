/*
 * Plays a made-up news feed whose cards drop in from above, the oldest first.
 */
import { Icon } from '@/ui/icons';
import { ColorsV2 } from '@/ui/theme';
import { Card, Column, Lines, Words } from './pieces';

/** The newest is on top, and comes last. */
const NEWS = [
  ['flash', ColorsV2.APP_ORANGE, 'Calloway will start', 'Cleared to play on Sunday', 'now'],
  ['swap-horizontal', ColorsV2.APP_AQUA, 'Blockbuster trade', 'Okonkwo joins the Foxes', '2m'],
  ['medkit', ColorsV2.LOL_RED, 'Injury update', 'Ferreira is questionable', '9m'],
  ['trending-up', ColorsV2.APP_MINT, 'Trending', 'Everybody is adding Lindgren', '14m'],
] as const;

/**
 * The delay counts from the bottom row: with four entries the last starts at 0 and the first at 3
 * × 0.16 = 0.48. Icons serve as keys, so each may appear once.
 */
export const FeedClip = () => (
  <Column>
    {NEWS.map(([icon, color, name, note, age], row) => (
      <Card at={(NEWS.length - 1 - row) * 0.16} from="above" key={icon}>
        <Icon color={color} name={icon} size={26} />
        <Lines name={name} note={note} />
        <Words look="note" text={age} />
      </Card>
    ))}
  </Column>
);
