/*
 * Draws the rows of the organize modal. Both kinds share a card with avatar, name and one button,
 * and an active league has a drag handle before it.
 */
import type { League } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { IconButton } from '@/ui/buttons';
import { DragHandle } from '@/ui/drag/sortable_list';
import type { IconName } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface RowProps {
  league: League;
  onPress: () => void;
}

/**
 * The verb and the league's name make up the button's label, such as "Archive Sunday Football", so
 * a screen reader can tell the rows apart.
 */
function Card({ league, onPress, verb, icon }: RowProps & { verb: string; icon: IconName }) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  return (
    <Row style={styles.card}>
      <AvatarLeague avatar={league.avatar} name={league.name} sport={league.sport} width={24} />
      <TightText style={styles.name}>{league.name}</TightText>
      <IconButton color={gray300} label={`${verb} ${league.name}`} name={icon} onPress={onPress} />
    </Row>
  );
}

/**
 * `onStep` goes to the handle alone; what is left in `card` is passed on whole.
 */
export function ActiveRow({ onStep, ...card }: RowProps & { onStep: (places: number) => void }) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  return (
    <Row>
      <DragHandle color={gray300} name={card.league.name} onStep={onStep} style={styles.handle} />
      <Card {...card} icon="archive-outline" verb="Archive" />
    </Row>
  );
}

/**
 * Has no handle, because archived leagues are all saved with the same place.
 */
export const ArchivedRow = (card: RowProps) => (
  <Row>
    <Card {...card} icon="add-circle-outline" verb="Restore" />
  </Row>
);

/**
 * Shared by handle and card, so the handle can be held along the full height of the row.
 */
const HEIGHT = 62;

/**
 * `minWidth: 0` lets a long name shrink instead of pushing the button out of the card.
 */
const themed = createThemedStyleSheet((theme) => ({
  handle: { width: 44, height: HEIGHT, paddingLeft: 4, justifyContent: 'center' },
  card: {
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    gap: 12,
    paddingLeft: 16,
    paddingRight: 6,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  name: { ...Fonts.Styles.Body1Bold, flex: 1, minWidth: 0, color: theme.primaryText },
}));
