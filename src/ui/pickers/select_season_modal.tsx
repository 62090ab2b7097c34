/*
 * Lists the seasons in a sheet, each string serving as both value and name; a press hands onClose
 * and the report of that season to closeThen instead of calling onSelect directly.
 */
import { closeThen, SheetCard } from '../sheets';
import { ChoiceList } from './choice_list';

export interface SelectSeasonModalProps {
  seasons: readonly string[];
  selected?: string;
  onSelect: (season: string) => void;
  onClose: () => void;
}

export function SelectSeasonModal({
  seasons,
  selected,
  onSelect,
  onClose,
}: SelectSeasonModalProps) {
  return (
    <SheetCard onClose={onClose} title="Select Season">
      <ChoiceList
        items={seasons.map((season) => ({ value: season, name: season }))}
        onSelect={(season) => closeThen(onClose, () => onSelect(season))}
        selectedValue={selected}
      />
    </SheetCard>
  );
}
