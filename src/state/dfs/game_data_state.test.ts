/*
 * Checks that a score answer with a newer status reaches a held game, and that an older answer
 * coming afterwards leaves it alone.
 */
import type { PayloadOf } from '@/core/store';
import type { Game } from '../score/types';
import { type GameDataState, gameDataChanges } from './game_data_state';

const ahead = { sport: 'nhl', game_id: 'g', status: 'pre_game', metadata: { home_rank: 3 } };

it('hears of a kick-off by any answer about the game, and no older one takes it back', () => {
  const follow = gameDataChanges['score/BATCH_GET_SCORES_BY_WEEK_COMPLETED']!;
  const load = (state: GameDataState, score: object) =>
    follow(state, { scores: [score] } as PayloadOf<'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED'>);
  const held = {
    scoresForDfs: { nhl: { g: ahead as unknown as Game } },
  } as unknown as GameDataState;

  // The handler returns only the field it changes, hence the spread of held first. An undefined
  // metadata in the answer must not wipe the held home_rank of 3.
  const begun = { ...held, ...load(held, { ...ahead, status: 'in_game', metadata: undefined }) };
  expect(begun.scoresForDfs.nhl.g).toEqual({ ...ahead, status: 'in_game' });
  expect(load(begun, ahead)).toEqual({ scoresForDfs: begun.scoresForDfs });
});
