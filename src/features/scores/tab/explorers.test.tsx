import { renderHook, screen } from '@testing-library/react-native';
import { useAppSelector } from '@/core/store';
import { RememberedPlaceProvider } from '@/navigation/main_stack/remembered_place';
import { liveSession } from '@/test/live_session';
import { turnTo } from '@/test/main_stack';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { useIsFirstLoad } from './first_load';
import { ScoreExplorerByWeek } from './score_explorer_by_week';
import { ScoreIndexScreenContext, useScoreIndex } from './score_index_context';

liveSession();

it('opens on the present week, and says that another one has no games', async () => {
  renderScreen(<ScoreExplorerByWeek sport="nfl" />);
  // A record or a score: the week has games.
  await screen.findAllByText(/^\d+-\d+(-\d+)?$/);
  await pressWhenShown('HOF', 'tab');
  await screen.findByText('No games this week');
});

/** On a tablet that lies lengthwise it stands elsewhere, and somebody has been led to a week. */
function MovedExplorer() {
  const index = useScoreIndex();
  const isSplit = useAppSelector((state) => state.device.isSplit);
  const deepLinkRouteKeys = isSplit ? { nfl: 'pre:3' } : {};
  return (
    <ScoreIndexScreenContext.Context value={{ ...index, deepLinkRouteKeys }}>
      <ScoreExplorerByWeek key={String(isSplit)} sport="nfl" />
    </ScoreIndexScreenContext.Context>
  );
}

it('opens on the week that somebody is led to, or else on the one from before a turn', async () => {
  const findSelected = (name: string) => screen.findByRole('tab', { name, selected: true });
  await turnTo('portrait');
  renderScreen(
    <RememberedPlaceProvider>
      <MovedExplorer />
    </RememberedPlaceProvider>,
  );
  await pressWhenShown('HOF', 'tab');
  await findSelected('HOF');
  await turnTo('landscape');
  await findSelected('PRE W3');
  await turnTo('portrait');
  await findSelected('PRE W3');
});

it('never takes a page away because something on it loads again', async () => {
  const { result, rerender } = await renderHook(
    (isPending: boolean) => useIsFirstLoad(isPending, { enabled: true }),
    { initialProps: true },
  );
  expect(result.current).toBe(true);
  await rerender(false);
  await rerender(true);
  expect(result.current).toBe(false);
});
