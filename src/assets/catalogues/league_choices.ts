/*
 * Expands short rows of names and symbols into flat catalogues, looked up by a key joined from
 * sport, name, theme and state.
 */
import { GAME_MODE, LEAGUE_TYPE } from '@/constants/league';
import { token } from '../art/marks';
import type { SymbolName } from '../art/symbols';
import type { Catalogue } from '../art/types';

type Choice = [name: string | number, football: SymbolName, basketball?: SymbolName];

/** Names like "nba_snake_dark_active": grey until chosen, then in the sport's colour. */
function inAllVariants(choices: Choice[]): Catalogue {
  // A row without a basketball symbol reuses the football one. Each row gives two sports times
  // four variants, so the three draft types make 24 entries.
  const entries = choices.flatMap(([name, football, basketball = football]) =>
    (
      [
        ['nfl', football, 'mint'],
        ['nba', basketball, 'orange'],
      ] as const
    ).flatMap(([sport, symbol, tone]) => [
      [`${sport}_${name}_dark`, token(symbol, 'slate', 48)],
      [`${sport}_${name}_light`, token(symbol, 'gray', 48)],
      [`${sport}_${name}_dark_active`, token(symbol, tone, 48)],
      [`${sport}_${name}_light_active`, token(symbol, tone, 48)],
    ]),
  );
  // If two rows shared a name, the later one would replace the earlier.
  return Object.fromEntries(entries);
}

export const draftTypeImages = inAllVariants([
  ['snake', 'snake'],
  ['linear', 'straight'],
  ['auction', 'auction'],
]);

/**
 * The keys contain the values of these constants, so changing a value renames its pictures.
 */
export const leagueKindImages = inAllVariants([
  [LEAGUE_TYPE.REDRAFT, 'sync'],
  [LEAGUE_TYPE.KEEPER, 'helmet', 'jersey'],
  [LEAGUE_TYPE.DYNASTY, 'crown'],
]);

/** By the `game_mode` of a basketball league. */
export const gameModeImages = inAllVariants([
  [GAME_MODE.LOCK_IN, 'lock-closed'],
  [GAME_MODE.GAME_PICK, 'calendar'],
]);
