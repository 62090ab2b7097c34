/*
 * Shows a team's owner as a small avatar and a name, both taken from the owner that useTeam finds
 * for the roster.
 */
import { getOwnerLabel } from '@/rules/teams';
import { Avatar } from '@/ui/avatars';
import { Row } from '@/ui/layout';
import { TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useTeam } from './use_team';

interface RosterOwnerLabelProps {
  leagueId: string;
  rosterId: number;
  /**
   * Reverses the row, so that the avatar stands to the right of the name.
   */
  flip?: boolean;
}

/** Whose a team is, on one line. */
export function RosterOwnerLabel({ leagueId, rosterId, flip }: RosterOwnerLabelProps) {
  const styles = themed.useThemedStyles();
  const { owner } = useTeam(leagueId, rosterId);
  // The owner can be missing. The avatar is then left out, and the label is made with rosterId
  // alone to go by.
  const name = getOwnerLabel(owner, rosterId);
  return (
    <Row style={[styles.row, flip && styles.flipped]}>
      {owner && <Avatar avatar={owner.avatar} displayName={name} noBorder width={16} />}
      <TightText style={styles.name}>{name}</TightText>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexShrink: 1, maxWidth: '100%', gap: 6 },
  flipped: { flexDirection: 'row-reverse' },
  name: { ...Fonts.Styles.Body3Bold, flexShrink: 1, color: theme.primaryText },
}));
