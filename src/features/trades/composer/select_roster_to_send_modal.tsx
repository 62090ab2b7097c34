/*
 * Asks which of the other teams gets an item, when a trade has more than one candidate. A press on
 * a row hands that team's id to onSelect and then closes the sheet.
 */
import { useAppSelector } from '@/core/store';
import type { Player } from '@/state/player';
import { TeamRow, TeamSheet } from '../team_sheet';

interface SelectRosterToSendModalProps {
  leagueId: string;
  /** None for a pick. */
  player?: Player;
  allOtherRosterIds: readonly number[];
  onSelect: (rosterId: number) => void;
  onClose: () => void;
}

/** Which of several teams gets a player or a pick. */
export function SelectRosterToSendModal({
  allOtherRosterIds,
  onSelect,
  ...sheet
}: SelectRosterToSendModalProps) {
  const { leagueId, onClose } = sheet;
  // Teams without a loaded roster get no row. While the league has no rosters in the store, the
  // list is empty.
  const rosters = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]);
  const send = (rosterId: number) => {
    onSelect(rosterId);
    onClose();
  };
  return (
    <TeamSheet {...sheet} heading="SEND TO" title="Select Roster To Send">
      {allOtherRosterIds
        .filter((rosterId) => rosters?.[rosterId])
        .map((rosterId) => (
          <TeamRow
            key={rosterId}
            leagueId={leagueId}
            rosterId={rosterId}
            onPress={() => send(rosterId)}
            text="SEND"
          />
        ))}
    </TeamSheet>
  );
}
