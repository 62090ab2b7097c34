import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { logException } from '@/core/crash';
import { FailedView, LoadingView } from '@/ui/feedback';

export type LazyComponent<Props> = ((props: Props & object) => ReactNode) & {
  /** Starts loading ahead of the first time that the component is shown. */
  preload: () => void;
};

// biome-ignore lint/suspicious/noExplicitAny: a module's components take props of their own
type ComponentModule<Name extends string> = Record<Name, ComponentType<any>>;

/**
 * A component whose code is loaded when it is first needed:
 *
 *     const TradeScreen = lazyScreen(() => import('./trade_screen'), 'TradeScreen');
 *
 * Until then, or when loading fails, a simpler component can take its place.
 */
export function lazyScreen<
  Name extends string,
  Module extends ComponentModule<Name>,
  Props = Module[Name] extends ComponentType<infer Own> ? Own : never,
>(
  load: () => Promise<Module>,
  name: Name,
  Substitute?: ComponentType<NoInfer<Props>>,
): LazyComponent<Props> {
  // Kept once it is there, so that later openings are drawn at once.
  let Loaded: ComponentType<Props> | undefined;
  const loadOnce = async () => {
    Loaded ??= (await load())[name];
  };

  function LazyScreen(props: Props & object) {
    const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>(
      Loaded ? 'ready' : 'loading',
    );

    useEffect(() => {
      if (status !== 'loading') return;
      let isCurrent = true;
      const finish = (result: 'ready' | 'failed') => isCurrent && setStatus(result);
      loadOnce().then(
        () => finish('ready'),
        (error) => {
          logException(error);
          finish('failed');
        },
      );
      return () => {
        isCurrent = false;
      };
    }, [status]);

    if (Loaded) return <Loaded {...props} />;
    if (Substitute) return <Substitute {...props} />;
    if (status === 'failed') return <FailedView onRetry={() => setStatus('loading')} />;
    return <LoadingView />;
  }

  return Object.assign(LazyScreen, {
    preload: () => {
      // A failure shows, with a way to try again, when the screen opens.
      loadOnce().catch(() => undefined);
    },
  });
}
