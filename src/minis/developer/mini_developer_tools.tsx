import { ErrorBoundaryWithReporting, LazyModule, useLazyModule } from '@/navigation';
import { useThirdPartyDevModeEnabled } from './third_party';

const server = new LazyModule(() => import('./mini_dev_server'));

function LoadedTools() {
  const { loaded } = useLazyModule(server);
  return loaded && <loaded.MiniDevServerWithContext />;
}

/** For users who build a mini; nobody else loads any of it. */
export function MiniDeveloperTools() {
  return (
    useThirdPartyDevModeEnabled() && (
      <ErrorBoundaryWithReporting name="mini developer tools">
        <LoadedTools />
      </ErrorBoundaryWithReporting>
    )
  );
}
