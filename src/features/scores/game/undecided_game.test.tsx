/*
 * Renders the header, the details, the pill and the square of a game without teams or a start
 * time, and checks what they say of its time. getByText fails on no match and on several, so just
 * one text among the four may tell it.
 */
import { screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import type { Game } from '@/state/score';
import { renderScreen } from '@/test/render_screen';
import { ScoreItemPill } from '../items/score_item_pill';
import { ScoreItemSquare } from '../items/score_item_square';
import { GameDetails } from './details/game_details';
import { GameHeader } from './game_header';

it.each([
  ['its day', '2026-11-08', /Nov 8, time TBD/],
  ['nothing', undefined, /^Time TBD$/],
])('of a game without teams or an hour, %s is told', (_known, date, expected) => {
  // Months count from 0, so the clock stands at 10 October 2026, with 8 November still ahead.
  jest.useFakeTimers({ now: new Date(2026, 9, 10) });
  const score = { sport: 'cbb', game_id: 'a', status: 'pre_game', date, metadata: null };
  const game = { ...score, start_time: null } as unknown as Game;
  renderScreen(
    <>
      <GameHeader bannerEnd={100} offset={new Animated.Value(0)} score={game} />
      <GameDetails score={game} />
      <ScoreItemPill score={game} />
      <ScoreItemSquare score={game} />
    </>,
  );
  screen.getByText(expected);
  expect(screen.queryByText(/Invalid|undefined|FA|\d:\d\d/)).toBeNull();
});
