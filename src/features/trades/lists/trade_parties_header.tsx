/*
 * Names the other teams in a trade next to their avatars. The roster ids are turned into teams,
 * the user's own is taken out, and the members behind the rest supply names and pictures.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getTeamAvatar } from '@/rules/teams';
import { Avatar, AvatarPair } from '@/ui/avatars';
import { FlexFill, Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { TradeText } from '../trade_text';

const NOBODY = '[User Removed]';

/** With whom the user trades. */
export function TradePartiesHeader(props: { leagueId: string; rosters: readonly number[] }) {
  const { leagueId, rosters } = props;
  const { backgroundCard } = useAppTheme();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  const teams = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]);
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  // A roster that is not loaded drops out, and so does a team the user owns or co-owns. A team
  // whose member is unknown stays in, without a name, so it still counts for the choice between
  // one avatar and a pair.
  const others = rosters
    .flatMap((id) => teams?.[id] ?? [])
    .filter((team) => team.owner_id !== userId && !team.co_owners?.includes(userId))
    .map((team) => members?.[team.owner_id ?? ''])
    .map((member) => ({ display_name: member?.display_name, avatar: getTeamAvatar(member) }));
  // Leaves out missing and empty names; if none remain, the placeholder is shown. The number of
  // ways counts the user too: three rosters read "3-way trade" above two names.
  const names = others.flatMap(({ display_name }) => display_name || []);

  return (
    <Row style={styles.row}>
      {others.length > 1 ? (
        <AvatarPair backgroundBorderColor={backgroundCard} users={others} width={40} />
      ) : (
        <Avatar avatar={others[0]?.avatar} displayName={names[0]} useGradient width={40} />
      )}
      <FlexFill>
        <TradeText isQuiet look="note">{`${rosters.length}-way trade`}</TradeText>
        <TradeText look="name">{names.join(', ') || NOBODY}</TradeText>
      </FlexFill>
    </Row>
  );
}

const styles = StyleSheet.create({ row: { gap: 10, paddingHorizontal: 12 } });
