/*
 * Checks how a numbered name is split into two texts that share one line.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { wrapper } from '@/test/wrapper';
import { TightText } from './tight_text';

it('gives the room of a numbered name to the whole line, and not to each of its parts', () => {
  render(<TightText style={{ flex: 1, fontSize: 12 }}>Supper Club #2</TightText>, { wrapper });
  expect(screen.toJSON()).toHaveStyle({ flex: 1 });
  // The space before the number has become one that can't break. The flex went to the view around
  // both.
  for (const part of ['Supper Club', '\u00a0#2']) {
    const style = StyleSheet.flatten(screen.getByText(part).props.style);
    expect(style).toMatchObject({ fontSize: 12 });
    expect(style.flex).toBeUndefined();
  }
});
