/*
 * Labels a roster with its owner's avatar and name, and a second line if a description is given.
 * Avatar and name come from two hooks that take the same league and roster ids, so both belong to
 * the same team.
 */
import { View } from 'react-native';
import { Avatar } from '@/ui/avatars';
import { Row } from '@/ui/layout';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useOwnerName } from '../../rosters/use_owner_name';
import { useTeam } from '../../rosters/use_team';

interface HistoryOwnerLabelProps {
  leagueId: string;
  rosterId: number;
  descriptionText?: string;
}

export function HistoryOwnerLabel({ leagueId, rosterId, descriptionText }: HistoryOwnerLabelProps) {
  const styles = themed.useThemedStyles();
  // There may be no owner, so the avatar is read with `?.`; the name comes from its own hook and
  // doesn't depend on this result.
  const { owner } = useTeam(leagueId, rosterId);
  const name = useOwnerName(leagueId, rosterId);
  return (
    <Row style={styles.label}>
      <Avatar avatar={owner?.avatar} displayName={name} noBorder width={24} />
      <View style={styles.texts}>
        <TightText style={styles.name}>{name}</TightText>
        {!!descriptionText && (
          <AppText numberOfLines={1} style={styles.description}>
            {descriptionText}
          </AppText>
        )}
      </View>
    </Row>
  );
}

/**
 * The texts take the width left beside the avatar and may shrink below their content, which keeps
 * a long name or description inside the row.
 */
const themed = createThemedStyleSheet((theme) => ({
  label: { gap: 8 },
  texts: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body2Bold, fontSize: 13, color: theme.primaryText },
  description: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
}));
