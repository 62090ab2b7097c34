/*
 * Draws one league member as a rounded chip: a picture, the team's name, and the person's name in
 * brackets. One helper works out both picture and team name from the team and the user, and the
 * avatar and the label share its result.
 */
import { StyleSheet } from 'react-native';
import {
  getTeamAvatarAndDisplayName,
  type TeamMember,
  type TeamMetadata,
} from '@/utils/member_team';
import { Touchable } from '../buttons';
import { AppText } from '../text';
import { useGetTheme } from '../theme';
import { Avatar } from './avatar';

interface LeagueMemberRowProps {
  user: TeamMember;
  team?: TeamMetadata | null;
  /**
   * Its presence also decides whether the role `button` is passed on.
   */
  onPress?: () => void;
  disabled?: boolean;
}

/** A chip that names a member of a league by team and by person. */
export function LeagueMemberRow({ user, team, onPress, disabled }: LeagueMemberRowProps) {
  const theme = useGetTheme();
  const { teamAvatar, teamDisplayName } = getTeamAvatarAndDisplayName(team, user);
  // The `??` keeps the word `undefined` out of the brackets. `Hawks` and `sam` give `Hawks (sam)`.
  const label = `${teamDisplayName} (${user.user_display_name ?? ''})`;
  return (
    <Touchable
      accessibilityRole={onPress && 'button'}
      disabled={disabled}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: theme.isLight ? '#ffffff' : '#344153' }]}
    >
      <Avatar avatar={teamAvatar} displayName={teamDisplayName} width={28} />
      <AppText color={theme.primaryTextColor} numberOfLines={1} style={styles.text}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * The radius is half the height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    maxWidth: '100%',
    height: 36,
    paddingLeft: 4,
    paddingRight: 14,
    borderRadius: 18,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
  text: { flexShrink: 1, fontSize: 14 },
});
