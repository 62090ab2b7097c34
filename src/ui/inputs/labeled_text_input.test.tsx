/*
 * Checks LabeledTextInput from outside, by its texts and accessibility labels: which colour its
 * label takes, how the password button works and where the focus goes at submit. The expected
 * colours spell out an order of precedence, so a change to that order in the field logic shows up
 * here.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { type Focusable, LabeledTextInput } from '.';
import { fieldColors } from './field_colors';

type Props = ComponentProps<typeof LabeledTextInput>;

/**
 * The label's style is a nested list, and flattening it gives the colour that wins in the end.
 */
const labelColor = () => StyleSheet.flatten(screen.getByText('Name').props.style).color;

// Later rows add a competing colour: the theme beats the error, a main colour beats the theme's
// own, and a label colour beats the main one.
test.each<[string, Props, string]>([
  ['at rest', {}, '#6A7894'],
  ['with an error', { error: 'Taken' }, fieldColors.error],
  ['in the theme', { error: 'Taken', themed: true }, '#A3BBD3'],
  ['with a main colour', { themed: true, mainColor: 'teal' }, 'teal'],
  ['with a label colour', { mainColor: 'teal', labelColor: 'gold' }, 'gold'],
])('colours its label %s', (_case, props, color) => {
  render(<LabeledTextInput label="Name" {...props} />);
  // Hex colours may be written in either case, so both sides are lowered first.
  expect(labelColor().toLowerCase()).toBe(color.toLowerCase());
});

test('lets the focus colour win over all others', () => {
  render(<LabeledTextInput label="Name" labelColor="gold" focusedLabelColor="lime" />);
  fireEvent(screen.getByLabelText('Name'), 'focus');
  expect(labelColor()).toBe('lime');
});

test('shows and hides a password', () => {
  render(<LabeledTextInput label="Password" isPasswordType />);
  // A function, because the props have to be read again after each press.
  const isHidden = () => screen.getByLabelText('Password').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(isHidden()).toBe(false);
  fireEvent.press(screen.getByLabelText('Hide password'));
  expect(isHidden()).toBe(true);
});

test('hands the focus on when it is submitted', () => {
  // The cast makes current assignable and not null, so that a plain object with a mocked focus can
  // stand in for the next field.
  const next = createRef<Focusable>() as { current: Focusable };
  next.current = { focus: jest.fn() };
  const onSubmitEditing = jest.fn();
  render(<LabeledTextInput label="Name" nextInputRef={next} onSubmitEditing={onSubmitEditing} />);
  fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  expect(next.current.focus).toHaveBeenCalled();
  expect(onSubmitEditing).toHaveBeenCalled();
});
