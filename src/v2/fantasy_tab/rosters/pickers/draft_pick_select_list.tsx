import { DragScrollView } from '@/ui/drag';
import { CheckedRow } from './checked_row';

export interface SelectablePick {
  pickTradeFormat: string;
  draftPickText: string;
}

interface DraftPickSelectRowProps<Pick> {
  pick: Pick;
  isSelected: boolean;
  onPress: (pick: Pick) => void;
}

export function DraftPickSelectRow<Pick extends SelectablePick>(
  props: DraftPickSelectRowProps<Pick>,
) {
  const { pick, isSelected, onPress } = props;
  return (
    <CheckedRow
      kind="checkbox"
      onPress={() => onPress(pick)}
      selected={isSelected}
      text={pick.draftPickText}
    />
  );
}

interface DraftPickSelectListProps<Pick> {
  picks: readonly Pick[];
  /** The `pickTradeFormat` of each chosen pick; its owner keeps the choice. */
  selectedPicks: readonly string[];
  onPress: (pick: Pick) => void;
}

/** Draft picks to tick. */
export function DraftPickSelectList<Pick extends SelectablePick>(
  props: DraftPickSelectListProps<Pick>,
) {
  return (
    <DragScrollView>
      {props.picks.map((pick, index) => (
        <DraftPickSelectRow
          isSelected={props.selectedPicks.includes(pick.pickTradeFormat)}
          key={index}
          onPress={props.onPress}
          pick={pick}
        />
      ))}
    </DragScrollView>
  );
}
