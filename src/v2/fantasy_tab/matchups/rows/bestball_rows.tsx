/*
 * Reads the best-ball sections of both rosters and gives them to MatchupSections, which pairs them
 * and calls back for each row. BestballRow then sets one item on either side of the slot's square,
 * the right one mirrored. No row gets a handler for moving a player.
 */
import { BestballRosterMatchupItem } from '../../rosters/bestball/bestball_roster_matchup_item';
import { BestballRosterSlotPositionSquare } from '../../rosters/bestball/bestball_roster_slot_position_square';
import { useBestballSections } from '../../rosters/bestball/use_bestball_sections';
import type { RosterSlotItem } from '../../rosters/roster_sections';
import type { MatchupRowsProps } from './lineup_rows';
import { FacingRow, MatchupSections } from './matchup_sections';
import type { RowPair } from './pair_rows';
import { type MatchupRowPlace, useIsOffRoster } from './row_place';

/** The lineups of a best-ball matchup, which set themselves as the points come in. */
export function BestballRows({ weekSelector, isAwaited, ...place }: MatchupRowsProps) {
  // Without an opponent the 0 is only there for the second hook, which has to run on every render.
  // The spread `place` still carries an undefined `rosterId2`, and BestballRow goes by that.
  const { leagueId, week, rosterId1, rosterId2 = 0 } = place;
  const left = useBestballSections({ leagueId, week, rosterId: rosterId1 });
  const right = useBestballSections({ leagueId, week, rosterId: rosterId2 });
  // Stands below both hooks, so that their order never changes. A missing right lineup is fine,
  // since MatchupSections takes it as optional.
  if (!left) return null;
  return (
    <MatchupSections
      isAwaited={isAwaited}
      left={left}
      renderRow={(pair, section) => (
        <BestballRow {...place} {...pair} isStarter={section === 'starters'} />
      )}
      right={right}
      weekSelector={weekSelector}
    />
  );
}

function BestballRow(props: MatchupRowPlace & RowPair<RosterSlotItem> & { isStarter: boolean }) {
  const { leagueId, week, rosterId1, rosterId2, item1, item2, isStarter } = props;
  // Called before either item is checked: for a missing one the hook falls back to an empty id.
  const [isOffRoster1, isOffRoster2] = useIsOffRoster(props, item1?.playerId, item2?.playerId);
  const shared = { leagueId, week, isStarter };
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
