import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { MatchmakingInviteCardFooter } from '@/features/matchmaking/recruiting/matchmaking_invite_card_footer';
import { navigateMain } from '@/navigation';
import { getNumberOfLeagueUsersExcludingCoOwners } from '@/state/league';
import { ButtonLeagueInviteFriends } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport } from '@/ui/theme';
import type { Invitation } from '../invitation';
import { InviteLinkBlock } from '../invite_link_block';
import { useInviteLink } from '../use_invite_data';
import { InviteFriendItem, InviteTile, MoreTile } from './invite_friend_item';
import { LolLeagueInviteSection } from './lol_league_invite_section';
import { fillRow } from './tiles';
import { useInvitees } from './use_invitations';

interface InviteFriendsCardProps {
  leagueId: string;
  sport: string;
  /** Offers the league to strangers too. */
  isCommish?: boolean;
  hideHeader?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Helps a league's members to fill its free teams. */
export function InviteFriendsCard(props: InviteFriendsCardProps) {
  const styles = themed.useThemedStyles();
  const { leagueId, sport, isCommish, hideHeader } = props;
  const settings = useAppSelector(({ league }) => league.leaguesMap[leagueId]?.settings);
  const taken = useAppSelector((state) => getNumberOfLeagueUsersExcludingCoOwners(state, leagueId));

  return (
    <View style={[styles.card, props.containerStyle]}>
      <View style={styles.body}>
        {!hideHeader && (
          <Row style={styles.header}>
            <AppText accessibilityRole="header" style={styles.title}>
              Invite friends to play
            </AppText>
            <AppText style={styles.seats}>
              <AppText style={styles.taken}>{settings ? taken : 0}</AppText>
              {` / ${settings?.num_teams ?? 0}`}
            </AppText>
          </Row>
        )}
        <LeagueInviteSection isCommish={isCommish} leagueId={leagueId} sport={sport} />
        {!settings?.commissioner_direct_invite && <LeagueLink leagueId={leagueId} sport={sport} />}
      </View>
      {isCommish && <MatchmakingInviteCardFooter leagueId={leagueId} sport={sport} />}
    </View>
  );
}

function LeagueLink({ leagueId, sport }: { leagueId: string; sport: string }) {
  const invitation: Invitation = { inviteType: 'league_invite', inviteTypeId: leagueId, sport };
  const { link: inviteLink, retry } = useInviteLink(invitation);
  return <InviteLinkBlock invitation={{ ...invitation, inviteLink }} onRetry={retry} />;
}

type LeagueInviteSectionProps = Pick<InviteFriendsCardProps, 'leagueId' | 'sport' | 'isCommish'>;

/** Who has been asked, and whom one could ask; one wide button if there is nobody. */
function LeagueInviteSection({ leagueId, sport, isCommish }: LeagueInviteSectionProps) {
  const styles = themed.useThemedStyles();
  const { width } = useAppWindowDimensions();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const invitees = useInvitees(leagueId);
  const { pending, moreCount, suggested } = fillRow(invitees, width);
  const color = getMainColorForSport(sport);
  const openInvitation = () => navigateMain('LeagueInviteScreen', { leagueId });
  const recruits = isLeagueOfLegends(sport) && !isBracketLeague(sport, league?.season_type);

  if (pending.length + suggested.length === 0 && !invitees.loading) {
    const pressWideButton = () => {
      AnalyticsTracker.trackLeagueInvite(sport);
      AnalyticsTracker.branch_trackLeagueInvite();
      AnalyticsTracker.fb_trackLeagueInvite(sport);
      openInvitation();
    };
    return league && recruits ? (
      <LolLeagueInviteSection isCommish={isCommish} league={league} onInvite={pressWideButton} />
    ) : (
      <ButtonLeagueInviteFriends color={color} onPressInvite={pressWideButton} />
    );
  }
  const tiles = (
    <Row style={styles.tiles}>
      <InviteTile color={color} onPress={openInvitation} />
      {pending.map((friend) => (
        <InviteFriendItem
          color={color}
          friend={friend}
          isPending
          key={friend.userId}
          leagueId={leagueId}
        />
      ))}
      {moreCount > 0 && (
        <MoreTile
          count={moreCount}
          onPress={() =>
            openGlobalModal({
              modal: 'league_pending_invite',
              modalParams: { leagueId, pendingInvites: invitees.pending },
            })
          }
        />
      )}
      {suggested.length > 0 && <View key="divider" style={styles.divider} />}
      {suggested.map((friend) => (
        <InviteFriendItem color={color} friend={friend} key={friend.userId} leagueId={leagueId} />
      ))}
    </Row>
  );
  return (
    <>
      {tiles}
      {league && recruits && isCommish && <LolLeagueInviteSection isCommish league={league} />}
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { overflow: 'hidden', borderRadius: 16, backgroundColor: theme.backgroundCard },
  body: { gap: 16, padding: 16 },
  header: { gap: 12 },
  title: { ...Fonts.Styles.Subhead, flex: 1, lineHeight: 22, color: theme.primaryText },
  seats: {
    ...Fonts.Styles.H4,
    fontFamily: Fonts.INTER_BOLD,
    fontVariant: ['tabular-nums'],
    color: theme.secondaryText,
  },
  taken: { fontFamily: Fonts.INTER_BOLD, color: theme.red },
  // The tiles bring half of their gaps along.
  tiles: { alignItems: 'flex-start', marginHorizontal: -6 },
  divider: {
    width: StyleSheet.hairlineWidth,
    height: 32,
    marginTop: 8,
    marginHorizontal: 4,
    backgroundColor: theme.gray400,
  },
}));
