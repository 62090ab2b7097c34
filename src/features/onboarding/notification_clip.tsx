/*
 * Draws a column of sample notices as cards, one per entry of a fixed table. The row number times
 * 0.14 becomes the card's `at`: 0, 0.14 and 0.28.
 */
import { Card, Column, Lines } from '@/features/clips/pieces';
import { Icon } from '@/ui/icons';
import { ColorsV2 } from '@/ui/theme';

/**
 * The icon name also serves as the React key, so no two entries may share one.
 */
const NOTICES = [
  ['american-football', ColorsV2.APP_MINT, 'Touchdown!', 'Your receiver scores from 41 yards'],
  ['swap-horizontal', ColorsV2.APP_AQUA, 'Trade offer', 'The Night Owls want your kicker'],
  ['timer', ColorsV2.APP_ORANGE, 'You’re on the clock', 'Round 3, pick 7 is yours'],
] as const;

export const NotificationClip = () => (
  <Column>
    {NOTICES.map(([icon, color, name, note], row) => (
      <Card at={row * 0.14} from="above" key={icon}>
        <Icon color={color} name={icon} size={26} />
        <Lines name={name} note={note} />
      </Card>
    ))}
  </Column>
);
