/*
 * Lets the user set a range on a slider inside a sheet and reports it on confirmation. The markers
 * are a local copy of the start values, tied to a text of the visibility and the two numbers, so
 * an equal array made anew by the owner doesn't undo a drag. They may pass each other while
 * dragged and are sorted on the way out.
 */
import { useLocalCopy } from '../hooks/use_local_copy';
import { useModalSize } from '../sheets';
import { DOLLAR_SLIDER_SIDE, DollarSlider } from './dollar_slider';
import { type Range, sortRange } from './range_slider';
import { SelectionSheet, type SelectionSheetProps } from './selection_sheet';

interface MultiSliderModalProps extends SelectionSheetProps {
  initValues: Range;
  maxValue: number;
  sport?: string;
  onConfirm?: (range: Range) => void;
}

/** Asks for a range of dollar amounts. */
export function MultiSliderModal({
  initValues,
  maxValue,
  sport,
  onConfirm,
  ...sheet
}: MultiSliderModalProps) {
  // What isn't confirmed goes with the sheet.
  const [markers, setMarkers] = useLocalCopy(initValues, `${sheet.isVisible} ${initValues.join()}`);
  // Leaves 40 on either side of the track: a width of 390 gives a length of 310.
  const length = useModalSize().width - 2 * DOLLAR_SLIDER_SIDE;
  return (
    <SelectionSheet {...sheet} onConfirm={() => onConfirm?.(sortRange(markers))}>
      <DollarSlider
        length={length}
        max={maxValue}
        onChange={setMarkers}
        sport={sport}
        style={{ marginTop: 30, marginBottom: 36 }}
        values={markers}
      />
    </SelectionSheet>
  );
}
