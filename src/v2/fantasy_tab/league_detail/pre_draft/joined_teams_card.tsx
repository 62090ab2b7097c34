import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getTeamAvatar, getTeamName } from '@/rules/teams';
import { getLeagueDraft, type Roster } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { LeagueCard } from '@/ui/cards';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { openTeam } from '../../rosters/open_team';

/** Who is in, in the order of the draft once there is one. */
export function JoinedTeamsCard({ leagueId }: { leagueId: string }) {
  const total = useLeagueValue(leagueId, (league) => league?.total_rosters ?? 0);
  const rosters = useAppSelector(({ league }) => league.rostersInLeague[leagueId]);
  const order = useAppSelector((state) => getLeagueDraft(state, leagueId)?.draft_order);
  const teams = (rosters ?? [])
    .filter((roster) => roster.owner_id)
    .map((roster) => ({ roster, position: order?.[roster.owner_id ?? ''] }))
    .sort((one, other) => (one.position ?? total + 1) - (other.position ?? total + 1));

  return (
    <LeagueCard
      description={localize(KEYS.leagueNav.teamsJoined, { joined: teams.length, total })}
      icon="people"
      title={localize(KEYS.common.Teams)}
    >
      {teams.map((team) => (
        <JoinedTeam key={team.roster.roster_id} {...team} />
      ))}
    </LeagueCard>
  );
}

function JoinedTeam({ roster, position }: { roster: Roster; position?: number }) {
  const { league_id: leagueId, roster_id: rosterId } = roster;
  const styles = themed.useThemedStyles();
  const owner = useAppSelector(
    ({ league }) => league.usersInLeagueMap[leagueId]?.[roster.owner_id ?? ''],
  );
  const name = getTeamName(owner, rosterId);
  const details = [
    owner?.display_name && `@${owner.display_name}`,
    position && localize(KEYS.leagueTeamItem.draftPosition, { position }),
  ];
  return (
    <Touchable hitSlop={8} onPress={() => openTeam(leagueId, rosterId)} style={styles.team}>
      <Avatar avatar={getTeamAvatar(owner)} displayName={name} noBorder width={36} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        <AppText numberOfLines={1} style={styles.details}>
          {details.filter(Boolean).join(' · ')}
        </AppText>
      </View>
      {owner?.is_owner && <AppText style={styles.commish}>COMMISH</AppText>}
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  team: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 20, color: theme.primaryText },
  details: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
  commish: { ...Fonts.Styles.Overline, color: theme.mint },
}));
