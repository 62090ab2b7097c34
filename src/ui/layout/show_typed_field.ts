import { Keyboard, TextInput } from 'react-native';

/** What every native view tells of its place, and every view that scrolls can do. */
interface PlacedView {
  parentElement: PlacedView | null;
  scrollLeft: number;
  scrollTop: number;
  getBoundingClientRect: () => { top: number; bottom: number };
  scrollTo?: (place: { x: number; y: number }) => void;
}

/** Stays free below the field. */
const GAP = 16;

/** Only places beside each other are compared: whatever slides in is told of late, with all in it. */
function showTypedField() {
  const input = TextInput.State.currentlyFocusedInput() as unknown as PlacedView | null;
  const field = input?.getBoundingClientRect();
  if (!field) return;
  // Views that scroll may stand in others.
  let risen = 0;
  for (let view = input?.parentElement; view; view = view.parentElement) {
    if (!view.scrollTo) continue;
    const { top, bottom } = view.getBoundingClientRect();
    const hidden = field.bottom - risen - bottom;
    // The beginning of a high one stays in sight.
    const distance = Math.min(hidden + GAP, field.top - risen - top);
    if (hidden <= 0 || distance <= 0) continue;
    view.scrollTo({ x: view.scrollLeft, y: view.scrollTop + distance });
    risen += distance;
  }
}

/**
 * On iPhones a page or sheet that makes room for the keyboard leaves the field that is typed in below
 * its new edge until the first key. Android scrolls there by itself. Returns its end.
 */
export function keepTypedFieldInSight(): () => void {
  const subscription = Keyboard.addListener('keyboardDidShow', showTypedField);
  return () => subscription.remove();
}
