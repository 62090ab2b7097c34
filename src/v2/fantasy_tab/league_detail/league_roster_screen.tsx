/*
 * Shows one team of a league under a header with the team's name, and keeps the week that is being
 * looked at. Owner and league are read from the store by id, so if the league is deleted while the
 * screen is open, LeagueGoneView takes the team's place.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getTeamName } from '@/rules/teams';
import { createThemedStyleSheet } from '@/ui/theme';
import { LeagueGoneView } from './league_gone_view';
import { TeamInWeek } from './team_in_week';

interface Props {
  leagueId: string;
  rosterId: number;
  /**
   * Names the owner directly; if it is null or left out, the roster's owner_id is used.
   */
  userId?: string | null;
}

/** Any team of a league, opened from wherever it is named. */
export function LeagueRosterScreen({ leagueId, rosterId, userId }: Props) {
  const navigation = useAppNavigation();
  const styles = themed.useThemedStyles();
  // A roster without an owner finds no user, so getTeamName has to manage with the roster id.
  const owner = useAppSelector(({ league }) => {
    const ownerId = userId ?? league.rostersInLeagueMap[leagueId]?.[rosterId]?.owner_id;
    return league.usersInLeagueMap[leagueId]?.[ownerId ?? ''];
  });
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  // A leg of 0 or none becomes week 1. This is read at the first draw only, so a later change of
  // the league's leg doesn't pull the user away from a chosen week.
  const [week, setWeek] = useState(league?.settings.leg || 1);
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        rightContent={<DefaultHeader.ContentPlaceholder />}
        title={getTeamName(owner, rosterId)}
      />
      {league ? (
        <TeamInWeek league={league} onChangeWeek={setWeek} rosterId={rosterId} week={week} />
      ) : (
        <LeagueGoneView />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
}));
