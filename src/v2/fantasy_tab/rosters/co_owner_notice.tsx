/*
 * Compares the owner of the user's roster in a league with the signed-in user and shows a line of
 * text when they differ, or nothing when they match.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { AppText } from '@/ui/text';
import { useGetTheme } from '@/ui/theme';
import { useMyRosterId } from '../hooks';
import { useTeam } from './use_team';

/** Tells a user whose team belongs to somebody else whose it is. */
export function CoOwnerNotice({ leagueId }: { leagueId: string }) {
  const { primaryTextColor } = useGetTheme();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const { roster, owner } = useTeam(leagueId, useMyRosterId(leagueId));
  // The roster is looked up by the user's own roster id, so another owner on it means that he
  // shares the team. Until a roster is found this stays false and no notice is drawn.
  const isUserCoOwner = !!roster && roster.owner_id !== userId;
  if (!isUserCoOwner) return null;
  return (
    <AppText color={primaryTextColor} style={styles.notice}>
      {`You are the co-owner for ${owner?.display_name ?? ''}'s team.`}
    </AppText>
  );
}

const styles = StyleSheet.create({ notice: { marginTop: 10, fontSize: 12, textAlign: 'center' } });
