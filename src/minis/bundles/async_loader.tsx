import { type ReactNode, useEffect, useInsertionEffect, useMemo, useRef, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { useLazyModule } from '@/navigation';
import { isBundleEnabled } from '@/state/mini';
import { FailedView } from '@/ui/feedback';
import { useMessageBus } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { BundleLoadingView } from './bundle_loading_view';
import { type Bundle, BundleRegistry } from './bundle_registry';
import { MiniErrorBoundary } from './mini_error_boundary';

interface AsyncLoaderProps {
  /** The name of a part of the app, or a mini's id. */
  bundle?: string;
  /** A developer's machine serves it, and it comes anew with each of his builds. */
  canReload?: boolean;
  /** A spinner while the code is on its way. */
  showFallback?: boolean;
  /** Milliseconds after which the load counts as failed. It goes on, without the spinner. */
  timeout?: number;
  onLoadComplete?: (bundle: string, hasLoaded: boolean) => void;
  /** The others are the loaded view's. */
  [prop: string]: unknown;
}

/** Draws a mini, or a part of the app that isn't installed with it, once its code is here. */
export function AsyncLoader({
  bundle = '',
  canReload = false,
  showFallback = true,
  timeout = Duration.seconds(2.5),
  onLoadComplete,
  ...props
}: AsyncLoaderProps): ReactNode {
  const isEnabled = useAppSelector((state) => !!bundle && isBundleEnabled(bundle, state));
  const { build, isBetweenBuilds } = useBuilds();
  const isShown = isEnabled && !isBetweenBuilds;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each build is a new bundle
  const entry = useMemo(
    () => (isShown ? BundleRegistry.getBundle(bundle, canReload) : undefined),
    [bundle, canReload, isShown, build],
  );
  const [isSpinning, setIsSpinning] = useState(showFallback);
  const [attempt, setAttempt] = useState(0);
  const completion = useRef<(hasLoaded: boolean) => void>(undefined);

  // Ahead of the effects of the loaded view, which may report at once.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt has its time
  useInsertionEffect(() => {
    const complete = (hasLoaded: boolean) => {
      clearTimeout(timer);
      onLoadComplete?.(bundle, hasLoaded);
      if (!hasLoaded) setIsSpinning(false);
    };
    const timer = setTimeout(() => complete(false), timeout);
    completion.current = complete;
    return () => clearTimeout(timer);
  }, [timeout, bundle, onLoadComplete, attempt]);

  if (!entry) return null;
  return (
    <LoadedBundle
      canReload={canReload}
      entry={entry}
      id={bundle}
      isSpinning={isSpinning}
      key={`${bundle} ${canReload} ${build}`}
      onFailure={() => completion.current?.(false)}
      onRetry={() => {
        setIsSpinning(showFallback);
        setAttempt(attempt + 1);
      }}
      props={{ ...props, _onLoadComplete: () => completion.current?.(true) }}
    />
  );
}

/** While a developer's new build takes the place of the former one, his mini is off the screen. */
function useBuilds() {
  const [builds, setBuilds] = useState({ build: 0, isBetweenBuilds: false });
  useMessageBus(
    (stream) =>
      stream
        .filter((event) => event.type === 'mini_dev_server')
        .subscribe(({ action }) => {
          // Both may come before the next drawing.
          if (action === 'onRefreshStart') {
            setBuilds(({ build }) => ({ build: build + 1, isBetweenBuilds: true }));
          } else if (action === 'onRefreshComplete') {
            setBuilds(({ build }) => ({ build, isBetweenBuilds: false }));
          }
        }),
    [],
  );
  return builds;
}

interface LoadedBundleProps {
  entry: Bundle;
  id: string;
  canReload: boolean;
  isSpinning: boolean;
  onFailure: () => void;
  onRetry: () => void;
  props: object;
}

function LoadedBundle({ entry, id, canReload, isSpinning, ...handlers }: LoadedBundleProps) {
  const { loaded, hasFailed, retry } = useLazyModule(entry.module);
  const { onFailure, onRetry, props } = handlers;

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once a failure
  useEffect(() => {
    if (hasFailed) onFailure();
  }, [hasFailed]);

  if (hasFailed && !canReload) {
    const tryAgain = () => {
      onRetry();
      retry();
    };
    return <FailedView onRetry={tryAgain} />;
  }
  // A developer's mini waits for his next build.
  if (!loaded) return (isSpinning || hasFailed) && <BundleLoadingView isDevMini={canReload} />;
  const view = <loaded.default {...props} />;
  return entry.isMini ? <MiniErrorBoundary id={id}>{view}</MiniErrorBoundary> : view;
}
