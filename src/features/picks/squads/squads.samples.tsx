/*
 * Gives the sample gallery four views of squads, fed from the store. Each wrapper picks an id
 * there, most simply the first one, and passes it to the component on show. The sample of friends'
 * picks also loads a squad's entries and members itself before it can draw anything from them.
 */
import { View } from 'react-native';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { readInvitedSquad } from '@/features/chat/panel/use_selected_squad';
import { getSquadLeagueIds, leagueParlays } from '@/state/dfs';
import { getUsersInLeague } from '@/state/league';
import { getPicksInviteRequests } from '@/state/request';
import { useLoadWhenMissing } from '@/ui/hooks';
import { SampleRow, type Samples } from '@/ui/samples';
import { FriendsInParlayAvatars } from '../entries/friends_in_parlay_avatars';
import { PicksSquadEntriesList } from '../entries/picks_squad_entries_list';
import { SquadInvite } from './squad_invite';
import { SquadPicker } from './squad_picker';

/**
 * Widens a sample by 16 on either side.
 */
const toEdges = { marginHorizontal: -16 };

/**
 * Shows the first invitation in the store; further ones are ignored.
 */
function Invitation() {
  const [invitation] = useAppSelector(getPicksInviteRequests);
  return (
    <View style={[toEdges, { height: 480 }]}>
      <SquadInvite leagueId={readInvitedSquad(invitation).league_id ?? ''} />
    </View>
  );
}

function Entries() {
  // The first squad alone. Without one the box below stays empty, as the list needs an id.
  const [leagueId] = useAppSelector(getSquadLeagueIds);
  return (
    <View style={[toEdges, { height: 900 }]}>
      {leagueId && <PicksSquadEntriesList currentLeagueId={leagueId} />}
    </View>
  );
}

/** The members who have taken the first picks of a squad's entries. */
function PicksOfFriends() {
  const [leagueId = ''] = useAppSelector(getSquadLeagueIds);
  // The entries provide the lines selected below. Both requests start together, and the load is
  // done when both are.
  useLoadWhenMissing(`sample squad ${leagueId}`, (dispatch) =>
    Promise.all([dispatch(leagueParlays({ leagueId })), dispatch(getUsersInLeague(leagueId))]),
  );
  // An entry that isn't loaded, or has no first leg, yields an empty array and drops out.
  // `flatMap` builds a new array at each run, so the result is compared shallowly; by identity it
  // would seem changed every time.
  const lines = useAppSelectorShallowEqual(({ dfs }) =>
    (dfs.parlayIdsInLeague[leagueId] ?? []).flatMap(
      (id) => dfs.parlaysMap[id]?.legs?.[0]?.line ?? [],
    ),
  );
  return (
    <SampleRow>
      {lines.map(({ line_id, game_id: gameId, subject_id: playerId, wager_type: wagerType }) => (
        <FriendsInParlayAvatars
          key={line_id}
          outcomes={['over', 'under']}
          leagueId={leagueId}
          gameId={gameId}
          playerId={playerId}
          wagerType={wagerType}
        />
      ))}
    </SampleRow>
  );
}

/**
 * Each key is the name of a sample, and its value the component that draws it.
 */
export const samples: Samples = {
  Chooser: () => (
    <View style={toEdges}>
      <SquadPicker />
    </View>
  ),
  Invitation,
  'Who has a pick': PicksOfFriends,
  'What its members have played': Entries,
};
