/*
 * Checks which callbacks the two search views send, in what order and how often, and when Cancel
 * is on show. `listen` writes the calls into one array, so a single comparison covers both order
 * and count. `type` focuses the field before changing its text, since it is the focus that brings
 * Cancel.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { closeSearchHeader } from '@/state/native_ui';
import { closeKeyboard } from '@/test/device_events';
import { SearchBar, SearchHeader } from '.';

jest.useFakeTimers();

function listen() {
  const heard: string[] = [];
  const props = {
    placeholder: 'Find',
    onSearch: (text: string) => heard.push(`search ${text}`),
    onCancel: () => heard.push('cancel'),
  };
  return { heard, props };
}

function type(text: string) {
  fireEvent(screen.getByLabelText('Find'), 'focus');
  fireEvent.changeText(screen.getByLabelText('Find'), text);
}

// An entry of `search ` with nothing after it stands for the emptied text. Clearing stops there,
// while Cancel goes on to report `cancel`.
test.each([
  ['Cancel', ['search a', 'search ', 'cancel']],
  ['Clear search', ['search a', 'search ']],
])('the header at "%s"', (name, expected) => {
  const { heard, props } = listen();
  render(<SearchHeader {...props} type="dark" />);
  type('a');
  fireEvent.press(screen.getByRole('button', { name }));
  expect(heard).toEqual(expected);
});

test.each([true, false])(
  'Cancel outlasts the keyboard only if told to (%p); the text always does',
  (stays) => {
    render(<SearchHeader {...listen().props} alwaysShowCancel={stays} type="dark" />);
    type('a');
    closeKeyboard();
    expect(!!screen.queryByText('Cancel')).toBe(stays);
    expect(screen.getByDisplayValue('a')).toBeOnTheScreen();
  },
);

test('the header’s search can be closed from elsewhere', () => {
  const { heard, props } = listen();
  render(<SearchHeader {...props} type="dark" />);
  const close = () => act(() => void closeSearchHeader());
  // Nothing has had the focus yet, so this call must record nothing; only the one after typing
  // counts as a cancel.
  close();
  type('a');
  close();
  expect(heard).toEqual(['search a', 'search ', 'cancel']);
  expect(screen.queryByText('Cancel')).toBeNull();
});

test('the bar ends its search once, by the keyboard or by Cancel', () => {
  const { heard, props } = listen();
  render(<SearchBar {...props} />);
  type('a');
  // Ends the search but keeps the text, so `cancel` is recorded here without an empty search
  // before it.
  closeKeyboard();
  type('ab');
  fireEvent.press(screen.getByText('Cancel'));
  // Cancel has already ended the search, so this closing must not add another `cancel`.
  closeKeyboard();
  expect(heard).toEqual(['search a', 'cancel', 'search ab', 'search ', 'cancel']);
});
