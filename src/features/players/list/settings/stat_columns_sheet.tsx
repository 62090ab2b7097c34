/*
 * Lets the user pick, for one position at a time, which player and team statistics appear as
 * columns. What is shown is merged on each render from three layers: the sport's defaults, the
 * columns saved under toggleId and the edits not yet saved, a later layer replacing a position's
 * entry whole. Taps only touch the local edits; saving dispatches the merged result, and closing
 * drops the edits. Confirming is blocked while a position in the list has no player stat.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  DEFAULT_STAT_KEYS,
  type FieldsByPosition,
  PlayerStatFields,
  TeamStatFields,
} from '@/rules/stats';
import { setPlayerGridStatFields } from '@/state/local_preference';
import { DragScrollView } from '@/ui/drag';
import { SelectionSheet } from '@/ui/pickers/selection_sheet';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { toggleItem } from '@/utils/lists';
import { ChipGroup } from './chip_group';
import { getFieldsForPosition, validatePositions } from './stat_fields';

interface StatColumnsSheetProps {
  sport: string;
  toggleId: string;
  positions: readonly string[];
  isVisible: boolean;
  onClose: () => void;
}

/** Which statistics a list shows of each position. The choice stays on the device. */
export function StatColumnsSheet({ sport, toggleId, positions, ...sheet }: StatColumnsSheetProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const saved = useAppSelector(
    ({ localPreference }) => localPreference.playerGridStatFields[toggleId],
  );
  // Only the first render reads positions[0], so a later change of the prop leaves the chosen
  // position as it was.
  const [position, setPosition] = useState(positions[0]);
  const [changes, setChanges] = useState<FieldsByPosition>();
  // Positions that this league lacks keep their columns for the leagues that have them.
  const selectedFieldsByPosition = { ...DEFAULT_STAT_KEYS[sport], ...saved, ...changes };
  // A position without an entry spreads nothing, which leaves both lists empty rather than
  // undefined for the chips and for toggleItem.
  const selected = { player: [], team: [], ...selectedFieldsByPosition[position] };
  const { playerFields, teamFields } = getFieldsForPosition(sport, position);
  const lacking = validatePositions(positions, selectedFieldsByPosition);

  // Returns the press handler for one kind. The entry is rebuilt from selected because the merge
  // above is by position, not by kind: after a first tap on a team rank, storing { team } alone
  // would lose the position's saved player columns.
  const toggle = (kind: 'player' | 'team') => (key: string) => {
    const keys = toggleItem<string>(selected[kind], key);
    setChanges({ ...changes, [position]: { ...selected, [kind]: keys } });
  };
  const close = () => {
    setChanges(undefined);
    sheet.onClose();
  };
  // Stores the merged record, so positions the user didn't touch are written too, with their
  // defaults if nothing was saved for them.
  const save = () => {
    dispatch(setPlayerGridStatFields(toggleId, selectedFieldsByPosition));
    close();
  };

  return (
    <SelectionSheet
      buttonText="Save"
      canConfirm={lacking.length === 0}
      isVisible={sheet.isVisible}
      onClose={close}
      onConfirm={save}
      title="Stat Columns"
    >
      <ChipGroup
        onPress={setPosition}
        options={positions.map((value) => ({ value, name: value }))}
        selected={position}
        sport={sport}
        title="Position"
      />
      <DragScrollView key={position} style={styles.fields}>
        <ChipGroup
          onPress={toggle('player')}
          options={playerFields.map((value) => ({
            value,
            name: PlayerStatFields[sport]?.[value]?.abbr ?? value,
          }))}
          selected={selected.player}
          sport={sport}
          title="Player stats"
        />
        <ChipGroup
          onPress={toggle('team')}
          options={teamFields.map((value) => ({
            value,
            name: TeamStatFields[value]?.name ?? value,
          }))}
          selected={selected.team}
          sport={sport}
          title="Team ranks"
        />
      </DragScrollView>
      <AppText role="alert" style={styles.lacking}>
        {lacking.length > 0 ? `Choose at least one player stat for ${lacking.join(', ')}.` : ''}
      </AppText>
    </SelectionSheet>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  // Of one height, so that the positions stay under the finger.
  fields: { height: 400, flexGrow: 0, flexShrink: 1 },
  lacking: { ...Fonts.Styles.Body3, minHeight: 16, marginVertical: 4, color: theme.yellow },
}));
