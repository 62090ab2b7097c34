/*
 * Tests the game's screen against a demo server, and a football field's moving plays by
 * themselves. The first test steers a baseball game through the server's `game` control and waits
 * for the screen to follow. The second needs no server data: it counts the timers started while a
 * scroll offset moves the field out of sight.
 */
import { act, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { Animated, Button } from 'react-native';
import type { Play } from '@/core/services';
import { appStore } from '@/core/store';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { CastSight } from './cast/sight';
import { TavolenCastFieldPlays } from './cast/tavolen_cast_field_plays';
import { ScoreDetailScreen } from './score_detail_screen';

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

/**
 * `to` is a share of the game, such as 0.5 for halfway, or its end. The answer names the game,
 * whose id can be passed again to move the same one on.
 */
const goTo = async (to: number | 'final', game_id?: string) =>
  (await demo.control('game', { sport: 'mlb', to, game_id })).json();

it('follows a baseball game to its final, and then names the winner', async () => {
  const { game_id: gameId } = await goTo(0.5);
  const { season, season_type: seasonType } = appStore.getState().sportInfo.mlb!;
  // The id begins with eight digits for the day, up to an underscore; cut into 4, 2 and 2 they
  // give the dashed form that the screen and the address of the scores expect.
  const [day] = gameId.split('_');
  const date = `${day.slice(0, 4)}-${day.slice(4, 6)}-${day.slice(6)}`;
  renderScreen(
    <ScoreDetailScreen
      sport="mlb"
      seasonType={seasonType}
      season={season}
      gameId={gameId}
      date={date}
    />,
  );

  const plays = await screen.findByTestId('plays');
  const [newest] = await within(plays).findAllByText(/^(Top|Bot) \d+$/);
  // The newest play's inning must be on the screen at least twice, not just once in the list of
  // plays.
  expect(screen.getAllByText(newest.props.children).length).toBeGreaterThan(1);

  await act(() => goTo('final', gameId));
  await screen.findAllByText(/^FINAL/);
  // The expected scores are read from the server after the end, as they aren't fixed in the test.
  const scores = await (await fetch(`${demo.sandbox.urls.api}/scores/mlb/date/${date}`)).json();
  const { metadata } = scores.find(({ game_id }: { game_id: string }) => game_id === gameId);
  for (const { score } of [metadata.away_team, metadata.home_team])
    await screen.findAllByText(`${score}`);
});

const RUN = { type: 'Rush', possession: 'PIT', yard_line: 30, yards_gained: 5 };

function FieldWithPlays({ offset }: { offset: Animated.Value }) {
  // A new id makes the same run count as another play.
  const [id, setId] = useState(1);
  return (
    <CastSight end={264} offset={offset}>
      <TavolenCastFieldPlays
        gameId="1"
        gameMetadata={{ away_team: 'PIT', home_team: 'DAL' }}
        gameStatus="in_game"
        plays={[{ play_id: id, metadata: RUN } as Play]}
        width={400}
      />
      <Button onPress={() => setId(id + 1)} title="NEXT" />
    </CastSight>
  );
}

it('moves the field’s newest play only while the field is in sight', () => {
  const started = jest.spyOn(globalThis, 'setInterval');
  // The spy still lets real timers start; the delay of 25 picks out the ones meant here.
  const countTicking = () => started.mock.calls.filter(([, delay]) => delay === 25).length;
  const offset = new Animated.Value(0);
  renderScreen(<FieldWithPlays offset={offset} />);
  press('NEXT');
  expect(countTicking()).toBe(2);
  // 300 lies past the field's `end` of 264, so the next play must leave the count at 2.
  act(() => offset.setValue(300));
  press('NEXT');
  expect(countTicking()).toBe(2);
});
