import { Pressable, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getRecordText, getTeamAvatar, getTeamName } from '@/rules/teams';
import { Avatar } from '@/ui/avatars';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { openTeam } from './open_team';

interface LeagueRosterTeamHeaderProps {
  leagueId: string;
  rosterId: number;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
  avatarSize?: number;
}

/** A team's picture, name, owner and record. */
export function LeagueRosterTeamHeader({
  leagueId,
  rosterId,
  flip = false,
  avatarSize = 22,
}: LeagueRosterTeamHeaderProps) {
  const styles = themed.useThemedStyles();
  const roster = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]);
  const owner = useAppSelector(
    ({ league }) => league.usersInLeagueMap[leagueId]?.[roster?.owner_id ?? ''],
  );
  const handle = owner && `@${owner.display_name}`;
  const textStyle = flip && styles.flippedText;

  const name = getTeamName(owner, rosterId);

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => openTeam(leagueId, rosterId, owner?.user_id)}
      style={({ pressed }) => [styles.row, flip && styles.flippedRow, pressed && styles.pressed]}
    >
      {owner ? (
        <Avatar avatar={getTeamAvatar(owner)} displayName={name} width={avatarSize} noBorder />
      ) : (
        <View style={[styles.noOwner, { width: avatarSize, height: avatarSize }]} />
      )}
      <View style={styles.texts}>
        <AppText numberOfLines={2} screenShrink={2} style={[styles.name, textStyle]}>
          {name}
        </AppText>
        {handle && (
          <AppText numberOfLines={1} style={[styles.detail, textStyle]}>
            {handle}
          </AppText>
        )}
        <AppText style={[styles.detail, textStyle]}>{getRecordText(roster)}</AppText>
      </View>
    </Pressable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', gap: 8 },
  pressed: { opacity: 0.6 },
  flippedRow: { flexDirection: 'row-reverse' },
  noOwner: { borderRadius: 100, backgroundColor: theme.gray600 },
  texts: { flex: 1, minWidth: 0 },
  flippedText: { textAlign: 'right' },
  name: { ...Fonts.Styles.Body2Bold, fontSize: 13, lineHeight: 17, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, fontSize: 11, lineHeight: 15, color: theme.secondaryText },
}));
