import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { logException } from '@/core/crash';
import { FailedView, LoadingView } from '@/ui/feedback';

/** A file whose code is loaded when it is first needed. */
export class LazyModule<Module> {
  /** Kept once it is there, so that later openings are drawn at once. */
  loaded?: Module;

  constructor(private readonly fetch: () => Promise<Module>) {}

  async load(): Promise<Module> {
    this.loaded ??= await this.fetch();
    return this.loaded;
  }

  /** Starts loading ahead. A failure shows, with a way to try again, when the screen opens. */
  preload(): void {
    this.load().catch(() => undefined);
  }
}

interface LazyViewProps {
  module: LazyModule<unknown>;
  exportName: string;
  props?: object;
  /** Gives a failure the way out and the ground that the component brings only once it is there. */
  frame?: (failure: ReactNode) => ReactNode;
}

/** Loads a module for a view that draws it; a failure waits for `retry`. */
export function useLazyModule<Module>(module: LazyModule<Module>) {
  const [loaded, setLoaded] = useState(() => module.loaded);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (hasFailed) return;
    module.load().then(
      (answer) => setLoaded(() => answer),
      (error) => {
        logException(error);
        setHasFailed(true);
      },
    );
  }, [module, hasFailed]);

  return { loaded, hasFailed, retry: () => setHasFailed(false) };
}

/** Draws a component of a file that may still have to be loaded. */
export function LazyView({ module, exportName, props, frame }: LazyViewProps) {
  const { loaded, hasFailed, retry } = useLazyModule(module);
  if (hasFailed) {
    const failure = <FailedView onRetry={retry} />;
    return frame ? frame(failure) : failure;
  }
  if (!loaded) return <LoadingView />;
  const Loaded = (loaded as Record<string, ComponentType>)[exportName];
  return <Loaded {...props} />;
}

/** The props of the component that a file exports under this name. */
export type PropsOf<Module, Name> = Module[Name & keyof Module] extends infer Component
  ? Component extends ((props: infer Props) => unknown) | (new (props: infer Props) => unknown)
    ? Props
    : never
  : never;

/**
 * A component that is neither a route nor a sheet, and whose code is loaded when it is first drawn:
 *
 *     const Chart = lazyScreen(() => import('./chart'), 'Chart');
 */
export function lazyScreen<Module, Name extends keyof Module & string>(
  load: () => Promise<Module>,
  exportName: Name,
): (props: PropsOf<Module, Name> & object) => ReactNode {
  const module = new LazyModule(load);
  return (props) => <LazyView exportName={exportName} module={module} props={props} />;
}
