/*
 * Shows the owner of a player which other teams in the league have marked an interest in him. The
 * roster ids are picked out of the player's league metadata, and for each one InterestedOwner
 * reads the name and avatar from the store by itself. Pressing an entry closes the open modal and
 * goes to that team.
 */
import { closeGlobalModal } from '@/core/message_bus';
import { type RootState, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getOwnerName } from '@/rules/trades/owner_name';
import { getIsOwnerOfPlayer, getTeamOwner, getUserRosterIds } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { openTeam } from '@/v2/fantasy_tab/rosters/open_team';
import { CardSection, SidewaysRow } from '../card_section';

/** Only his owner learns of them; a team without an owner can't be asked, and is left out. */
function getInterestedRosterIds(state: RootState, leagueId: string, playerId: string): number[] {
  const userId = state.auth.user?.user_id;
  const isOwnerOfPlayer = getIsOwnerOfPlayer(state, leagueId, playerId, userId);
  const { leaguePlayersStatusMap, rostersInLeagueMap } = state.league;
  const playerInterestData = leaguePlayersStatusMap[leagueId]?.[playerId]?.metadata?.likes;
  // Missing or empty likes end here. Splitting an empty text would give one empty part, which
  // Number turns into roster 0.
  if (!isOwnerOfPlayer || !playerInterestData) return [];
  const own = getUserRosterIds(state, leagueId, userId);
  // The likes are roster ids joined by commas. With "2,5,9", where 2 is the user's own roster and
  // 9 has no owner, [5] is left. The league's rosters must be in the store by now, as they are
  // looked up by id.
  return playerInterestData
    .split(',')
    .map(Number)
    .filter((id) => rostersInLeagueMap[leagueId][id]?.owner_id && !own.includes(id));
}

function InterestedOwner({ leagueId, rosterId }: { leagueId: string; rosterId: number }) {
  const styles = themed.useThemedStyles();
  const avatar = useAppSelector((state) => getTeamOwner(state, leagueId, rosterId)?.avatar);
  const name = useAppSelector(({ league }) =>
    getOwnerName(rosterId, league.rostersInLeagueMap[leagueId], league.usersInLeagueMap[leagueId]),
  );
  // The modal is closed before the team is opened, so the card doesn't stay over the screen it
  // leads to.
  const open = () => {
    closeGlobalModal();
    openTeam(leagueId, rosterId);
  };
  return (
    <Touchable onPress={open} style={styles.owner}>
      <Avatar avatar={avatar} borderWidth={2.5} displayName={name} useGradient width={32} />
      <AppText numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
    </Touchable>
  );
}

/** The managers who would like to have one of the user's players. Each leads to his team. */
export function PlayerInterestOwnersList(props: { leagueId: string; playerId: string }) {
  const { leagueId, playerId } = props;
  // The selector builds a new array on each run. Comparing its items keeps the list from drawing
  // again whenever something unrelated in the store changes.
  const rosterIds = useAppSelectorShallowEqual((state) =>
    getInterestedRosterIds(state, leagueId, playerId),
  );
  // Leaves out the whole section, title included, and not just the row.
  if (!rosterIds.length) return null;
  return (
    <CardSection title="INTEREST FROM">
      <SidewaysRow>
        {rosterIds.map((rosterId) => (
          <InterestedOwner key={rosterId} leagueId={leagueId} rosterId={rosterId} />
        ))}
      </SidewaysRow>
    </CardSection>
  );
}

/**
 * The name is held to the width of its entry and cut to one line, so a long one can't push its
 * neighbours away.
 */
const themed = createThemedStyleSheet((theme) => ({
  owner: { width: 50, alignItems: 'center', gap: 4 },
  name: { ...Fonts.Styles.Caption1, maxWidth: 50, color: theme.primaryText },
}));
