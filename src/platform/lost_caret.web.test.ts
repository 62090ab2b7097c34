/** @jest-environment jsdom */
import { dropLostCaret } from './lost_caret.web';

test('a caret goes when its field is gone, but neither from the next field nor out of a selected text', () => {
  document.body.innerHTML = '<p>Selected</p><div></div><input />';
  const [text, place, field] = document.body.children as unknown as HTMLElement[];
  const selection = document.getSelection() as Selection;
  selection.selectAllChildren(text);
  dropLostCaret();
  expect(String(selection)).toBe('Selected');
  // A collapsed selection in the empty div plays the caret left behind; while the input has the
  // focus, it must stay.
  selection.collapse(place);
  field.focus();
  dropLostCaret();
  expect(selection.rangeCount).toBe(1);
  // Now nothing is being typed in, so the same collapsed range is removed.
  field.blur();
  dropLostCaret();
  expect(selection.rangeCount).toBe(0);
});
