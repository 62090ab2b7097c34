// The marks that a member of a league can wear on their avatar.
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { avatarParts } from '@/assets/catalogues/avatar_parts';
import { useAppSelector } from '@/core/store';
import { getIsHighEngagementMember, getIsLatestWinner } from '@/state/league';
import { Picture } from '../images';
import { useGetTheme } from '../theme';

interface MarkProps {
  leagueId?: string;
  userId?: string | null;
  imageSize?: number;
}

/** The crown, for those who manage the team that won the league last; a team wears only its own. */
export function LatestWinnerIndicator({
  leagueId = '',
  userId,
  rosterId,
  imageSize = 24,
}: MarkProps & { rosterId?: number }) {
  const isWinner = useAppSelector((state) =>
    getIsLatestWinner(state, leagueId, userId ?? undefined, rosterId),
  );
  if (!isWinner) return null;
  return (
    <Picture
      source={avatarParts.champion_crown}
      size={imageSize}
      style={styles.crown}
      testID="champion-crown"
    />
  );
}

/** The gem, for those of a squad who are in the highest tier of picks. */
export function HepIndicator({
  leagueId = '',
  userId,
  imageSize = 16,
  style,
}: MarkProps & { style?: StyleProp<ImageStyle> }) {
  const { isDark } = useGetTheme();
  const isShown = useAppSelector((state) =>
    getIsHighEngagementMember(state, leagueId, userId ?? undefined),
  );
  if (!isShown) return null;
  return (
    <Picture
      source={isDark ? avatarParts.top_tier_dark : avatarParts.top_tier_light}
      size={imageSize}
      style={[styles.gem, { bottom: -imageSize / 2 }, style]}
      testID="tier-mark"
    />
  );
}

const styles = StyleSheet.create({
  crown: { position: 'absolute', left: -4, bottom: -4 },
  gem: { position: 'absolute', alignSelf: 'center' },
});
