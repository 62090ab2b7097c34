import { useAppSelector } from '@/core/store';
import { ErrorBoundaryWithReporting, LazyModule, useLazyModule } from '@/navigation';
import { isBundleEnabled } from '@/state/mini';
import { DAILY_DRAFTS } from './async_sport_interface';

const views = new LazyModule(() => import('./open_games'));

function LoadedGames() {
  const { loaded } = useLazyModule(views);
  return loaded && <loaded.OpenGames />;
}

/** What games that are loaded on demand draw over the app. Without such a game, none of it is loaded. */
export function RootView() {
  const hasGames = useAppSelector((state) => isBundleEnabled(DAILY_DRAFTS, state));
  return (
    hasGames && (
      <ErrorBoundaryWithReporting name="games on demand">
        <LoadedGames />
      </ErrorBoundaryWithReporting>
    )
  );
}
