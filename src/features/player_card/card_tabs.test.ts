import { getCardTabs } from './card_tabs';
import type { CardValues } from './card_values';

test.each([
  ['nfl', 'summary game_log team career'],
  ['mlb', 'summary game_log'],
  ['nhl', 'summary game_log'],
  ['cfb', 'game_log team career'],
])('a card of %s has only tabs with something in them: %s', (sport, keys) => {
  const card = { sport, hasOutlook: false, isDefense: false } as CardValues;
  expect(getCardTabs(card).map(({ key }) => key)).toEqual(keys.split(' '));
});
