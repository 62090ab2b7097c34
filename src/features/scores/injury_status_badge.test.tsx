/*
 * Renders the badge once for each row of the table and looks up its word. getByText throws when no
 * text matches exactly, so the lookup itself is the assertion.
 */
import { render, screen } from '@testing-library/react-native';
import '@/test/whole_store';
import { wrapper } from '@/test/wrapper';
import { InjuryStatusBadge } from './injury_status_badge';

// 'Reserve/Injured' replaces 'Out' by IR, which abbreviate leaves whole and minMode cuts to I.
it.each([
  [{ injuryStatus: 'QUESTIONABLE' }, 'QUES'],
  [{ injuryStatus: 'Questionable', fullInjuryStatus: true }, 'QUESTIONABLE'],
  [{ injuryStatus: 'Out', playerStatus: 'Reserve/Injured', abbreviate: true }, 'IR'],
  [{ injuryStatus: 'Out', playerStatus: 'Reserve/Injured', minMode: true }, 'I'],
  [{ injuryStatus: 'Out', playerStatus: 'Suspended' }, 'OUT'],
])('the badge of %j reads %s', (props, word) => {
  render(<InjuryStatusBadge {...props} />, { wrapper });
  screen.getByText(word);
});
