/*
 * Provides two controls for a team's week: a week picker and a button that shares the roster. Both
 * take their ids from the same team view, and neither keeps state of its own.
 */
import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { ShareButton } from '@/features/share/share_button';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { useLeagueSport } from '../hooks';
import { LeagueWeekSelector } from '../matchups/weeks/league_week_selector';
import type { TeamView } from './roster_sections';
import { useTeam } from './use_team';

/** Its picker lists the opponents of the team that is shown. */
export function TeamWeekSelector({ leagueId, rosterId, week }: TeamView) {
  const sport = useLeagueSport(leagueId) ?? '';
  // The picker wants a user and not a roster, so the owner is looked up. It is undefined while the
  // store lacks the roster.
  const userId = useTeam(leagueId, rosterId).roster?.owner_id;
  return (
    <LeagueWeekSelector leagueId={leagueId} sport={sport} userId={userId} type="team" week={week} />
  );
}

export function ShareRosterButton({ leagueId, rosterId }: TeamView) {
  const { gray300 } = useAppTheme();
  return (
    <ShareButton
      renderButton={() => (
        <Center aria-label={localize(KEYS.common.Share)} role="img" style={styles.share}>
          <Icon color={gray300} name="share-social" size={16} />
        </Center>
      )}
      shareData={{ roster_id: rosterId, league_id: leagueId }}
      shareType="roster"
    />
  );
}

/**
 * Gives the 16-point icon a box of 44 by 44, which leaves more room for a finger.
 */
const styles = StyleSheet.create({ share: { width: 44, height: 44 } });
