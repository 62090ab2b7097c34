/*
 * Collects samples of the roster parts, each under a title, for the sample pages. Those that need
 * league data are wrapped in inSampleLeague, which passes in the leagueId and players; the others
 * stand alone. Where a part leaves its choice to its parent, SampleOwner holds the value and
 * passes it down with a setter.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { inSampleLeague } from '@/features/players/sample_league';
import { getRostersInLeague } from '@/state/league';
import { FlexFill, Row } from '@/ui/layout';
import { SampleOwner, SampleRow, type Samples } from '@/ui/samples';
import { BestballRosterSlotPositionSquare } from './bestball/bestball_roster_slot_position_square';
import { LeagueRosterTeamHeader } from './league_roster_team_header';
import { DraftPickSelectList } from './pickers/draft_pick_select_list';
import { RosterPickerList } from './pickers/roster_picker_list';
import { SelectablePlayerRow } from './pickers/selectable_player_row';
import { RosterOwnerLabel } from './roster_owner_label';
import { UserTeamItem } from './team/user_team_item';

/**
 * SampleOwner holds one whole pick from this list, while the list component is told only its
 * pickTradeFormat, so the formats have to differ.
 */
const PICKS = [
  { pickTradeFormat: '1,2027,1,2,1', draftPickText: '2027 1st Rd' },
  { pickTradeFormat: '3,2027,2,2,1', draftPickText: '2027 2nd Rd (ben)' },
];

/**
 * A component of its own because it reads the store with hooks. It offers the first two rosters at
 * most and starts with rosterId 1 chosen.
 */
function TeamChoice({ leagueId }: { leagueId: string }) {
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  return (
    <SampleOwner initial={1}>
      {(rosterId, choose) => (
        <RosterPickerList
          onPress={choose}
          rosters={rosters.slice(0, 2)}
          selectedRosterId={rosterId}
          usersInLeagueMap={members}
        />
      )}
    </SampleOwner>
  );
}

/**
 * The two team headers mirror each other: `flip` is set for roster 2 only, as the badge is for
 * roster 1. The second UserTeamItem uses rosterId 99 and omits isMyTeam and numTransactions, to
 * show the row without them. The player row starts unselected and needs at least one player in the
 * sample league.
 */
export const samples: Samples = {
  'Team headers': inSampleLeague(({ leagueId }) => (
    <Row>
      {[1, 2].map((rosterId) => (
        <FlexFill key={rosterId}>
          <LeagueRosterTeamHeader
            avatarSize={30}
            flip={rosterId === 2}
            leagueId={leagueId}
            overallRank={rosterId}
            rosterId={rosterId}
            showCommishBadge={rosterId === 1}
          />
          <RosterOwnerLabel flip={rosterId === 2} leagueId={leagueId} rosterId={rosterId} />
        </FlexFill>
      ))}
    </Row>
  )),
  'Teams before the draft': inSampleLeague(({ leagueId }) => (
    <View>
      <UserTeamItem
        index={0}
        isMyTeam
        leagueId={leagueId}
        numTransactions={2}
        rosterId={1}
        sport="nfl"
      />
      <UserTeamItem index={1} leagueId={leagueId} rosterId={99} sport="nfl" />
    </View>
  )),
  'Choosing a team': inSampleLeague(TeamChoice),
  'Choosing picks': () => (
    <SampleOwner initial={PICKS[0]}>
      {({ pickTradeFormat }, choose) => (
        <DraftPickSelectList onPress={choose} picks={PICKS} selectedPicks={[pickTradeFormat]} />
      )}
    </SampleOwner>
  ),
  'Choosing players': inSampleLeague(({ leagueId, players }) => (
    <SampleOwner initial={false}>
      {(selected, select) => (
        <SelectablePlayerRow
          leagueId={leagueId}
          onSelect={select}
          playerData={players[0]}
          selected={selected}
        />
      )}
    </SampleOwner>
  )),
  'Best-ball slots': () => (
    <SampleRow>
      {['QB', 'FLEX', 'WRRB_FLEX', 'REC_FLEX', 'SUPER_FLEX', 'IDP_FLEX', 'BN'].map((slot) => (
        <BestballRosterSlotPositionSquare key={slot} slotPosition={slot} />
      ))}
    </SampleRow>
  ),
};
