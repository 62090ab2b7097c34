/*
 * Draws a pair of players who face each other in one slot, with the slot's badge between them.
 * MatchupPositionRow checks who has left his roster and whether the left player's game has
 * started, then fills the two halves of FacingRow. SlotBetween turns the badge into a button when
 * there is a handler and a left player to move.
 */
import { useAppSelector } from '@/core/store';
import { hasStarted } from '@/rules/games';
import { RosterSlotBadge, RosterSlotButton } from '@/ui/positions';
import { getPlayerGame } from '../../rosters/player_week';
import type { RosterSlotItem } from '../../rosters/roster_sections';
import { describeMove } from '../../rosters/use_lineup_editing';
import { MatchupPlayerRow } from './matchup_player_row';
import { FacingRow } from './matchup_sections';
import { type MatchupRowPlace, useIsOffRoster } from './row_place';

export interface MatchupPositionRowProps extends MatchupRowPlace {
  /** The entries of the two teams; one may have fewer. */
  item1?: RosterSlotItem;
  /**
   * Drawn only if `rosterId2` is there too.
   */
  item2?: RosterSlotItem;
  slotPosition: string;
  /**
   * The place in the section before any trimming: reserve rows whose first slot is empty on both
   * sides start at 1, not 0. It goes to `onMove` unchanged.
   */
  index: number;
  isStarter: boolean;
  hideTooltips?: boolean;
  /** Given where the player on the left may be moved. */
  onMove?: (item: RosterSlotItem, index: number) => void;
}

/**
 * Shared by button and badge, so the middle column keeps its width from row to row.
 */
const BADGE_WIDTH = 36;

/** The two players who fill the same slot, with its badge between them. */
export function MatchupPositionRow(props: MatchupPositionRowProps) {
  const { leagueId, week, rosterId1, rosterId2, item1, item2, isStarter, onMove } = props;
  const [isOffRoster1, isOffRoster2] = useIsOffRoster(props, item1?.playerId, item2?.playerId);
  // Without `onMove` the game isn't looked up at all, since only the button shows the lock.
  const isLocked = useAppSelector(
    (state) =>
      !!onMove && hasStarted(getPlayerGame(state, { leagueId, week, player: item1?.player })),
  );
  const shared = { leagueId, week, isStarter };
  return (
    <FacingRow
      left={
        item1 && (
          <MatchupPlayerRow
            {...shared}
            isOffRoster={isOffRoster1}
            playerData={item1.player}
            rosterId={rosterId1}
          />
        )
      }
      right={
        item2 &&
        rosterId2 !== undefined && (
          <MatchupPlayerRow
            {...shared}
            flip
            isOffRoster={isOffRoster2}
            playerData={item2.player}
            rosterId={rosterId2}
          />
        )
      }
    >
      <SlotBetween {...props} isLocked={isLocked} />
    </FacingRow>
  );
}

/** A button where the player on the left may be moved. */
export function SlotBetween(props: MatchupPositionRowProps & { isLocked: boolean }) {
  // A row can have a handler but no left entry, when the right team has more of them. It then
  // shows the plain badge.
  const { item1, slotPosition, onMove } = props;
  return onMove && item1 ? (
    <RosterSlotButton
      isLocked={props.isLocked}
      label={describeMove(item1)}
      onPress={() => onMove(item1, props.index)}
      slotPosition={slotPosition}
      width={BADGE_WIDTH}
    />
  ) : (
    <RosterSlotBadge disabled slotPosition={slotPosition} width={BADGE_WIDTH} />
  );
}
