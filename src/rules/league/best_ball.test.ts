/*
 * Checks which players end up in which slots when candidates compete, including chains in which
 * seated players move over.
 */
import { fillBestLineup } from '.';

/** A player is named by his positions; the best comes first. */
test.each([
  ['the third runner takes the flex', 'FLEX RB RB BN', 'RB RB RB WR', 'RB RB RB'],
  ['a flex listed first leaves the only runner alone', 'FLEX RB TE', 'RB WR WR', 'WR RB -'],
  ['a guard of both kinds makes room for a point guard', 'PG SG', 'PG,SG PG SG', 'PG PG,SG'],
  ['two move over, one after the other', 'PG SG SF', 'PG,SG SG,SF PG SF', 'PG PG,SG SG,SF'],
  ['nobody leaves the lineup for a lesser player', 'PG UTIL', 'PG,SG PG PG', 'PG,SG PG'],
  ['a receiver leaves the tight end his only flex', 'REC_FLEX WRRB_FLEX', 'WR TE RB', 'TE WR'],
])('%s', (_case, slots, players, expected) => {
  // Each player is simply his positions text, so the expected lineup reads slot by slot, with a
  // dash for one left open.
  const lineup = fillBestLineup(slots.split(' '), players.split(' '), (positions) => positions);
  expect(lineup.map(({ chosen = '-' }) => chosen).join(' ')).toBe(expected);
});
