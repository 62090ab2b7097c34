import { useAppSelectorDeepEqual } from '@/core/store';
import { getRosterMatchup, getSortedBestballRoster } from '@/state/league';
import { BestballRosterMatchupItem } from '../../rosters/bestball/bestball_roster_matchup_item';
import { BestballRosterSlotPositionSquare } from '../../rosters/bestball/bestball_roster_slot_position_square';
import type { MatchupRowsProps } from './lineup_rows';
import { FacingRow, MatchupSections } from './matchup_sections';
import type { RowPair } from './pair_rows';
import { type MatchupRowPlace, useIsOffRoster } from './row_place';

interface Entry {
  playerId: string;
  slotPosition: string;
}

/** Without their points, which the rows follow by themselves: only a new order redraws the list. */
const toEntries = (items: readonly Entry[]) =>
  items.map(({ playerId, slotPosition }) => ({ playerId, slotPosition }));

const useBestballLineup = (leagueId: string, round: number, rosterId: number | undefined) =>
  useAppSelectorDeepEqual((state) => {
    const { leg } = getRosterMatchup(state, leagueId, round, rosterId);
    if (!leg) return undefined;
    const { reserve, taxi } = state.league.rostersInLeagueMap[leagueId]?.[leg.roster_id] ?? {};
    const sorted = getSortedBestballRoster(state, leagueId, { ...leg, reserve, taxi }, round);
    return {
      starters: toEntries(sorted.starters),
      bench: toEntries(sorted.bench),
      reserve: toEntries(sorted.reserve),
      taxi: toEntries(sorted.taxi),
    };
  });

/** The lineups of a best-ball matchup, which set themselves as the points come in. */
export function BestballRows({ weekSelector, ...place }: MatchupRowsProps) {
  const left = useBestballLineup(place.leagueId, place.round, place.rosterId1);
  const right = useBestballLineup(place.leagueId, place.round, place.rosterId2);
  if (!left) return null;
  return (
    <MatchupSections
      left={left}
      renderRow={(pair, section) => (
        <BestballRow {...place} {...pair} isStarter={section === 'starters'} />
      )}
      right={right}
      weekSelector={weekSelector}
    />
  );
}

function BestballRow(props: MatchupRowPlace & RowPair<Entry> & { isStarter: boolean }) {
  const { leagueId, round, rosterId1, rosterId2, item1, item2, isStarter } = props;
  const [isOffRoster1, isOffRoster2] = useIsOffRoster(props, item1?.playerId, item2?.playerId);
  const shared = { leagueId, round, isStarter };
  return (
    <FacingRow
      left={
        item1 && (
          <BestballRosterMatchupItem
            {...shared}
            isOffRoster={isOffRoster1}
            playerId={item1.playerId}
            rosterId={rosterId1}
          />
        )
      }
      right={
        item2 &&
        rosterId2 !== undefined && (
          <BestballRosterMatchupItem
            {...shared}
            flip
            isOffRoster={isOffRoster2}
            playerId={item2.playerId}
            rosterId={rosterId2}
          />
        )
      }
    >
      <BestballRosterSlotPositionSquare slotPosition={props.slotPosition} />
    </FacingRow>
  );
}
