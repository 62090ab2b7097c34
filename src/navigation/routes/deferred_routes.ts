import { useEffect, useSyncExternalStore } from 'react';
import { whenIdle } from '@/platform/idle';
import {
  createRouteRenderer,
  type NavigationRouteRegistry,
  type RouteRenderer,
} from './route_registry';

/**
 * The tables of all features. The start does with the first ones; the others are read once it is
 * over, or as soon as somebody asks for more.
 */
export class DeferredRoutes {
  private first?: RouteRenderer;
  private all?: RouteRenderer;
  private readonly listeners = new Set<() => void>();

  constructor(
    private readonly listFirst: () => NavigationRouteRegistry,
    private readonly listAll: () => NavigationRouteRegistry,
  ) {}

  readonly getKnown = (): RouteRenderer => {
    this.first ??= createRouteRenderer(this.listFirst());
    return this.all ?? this.first;
  };

  readonly readAll = (): RouteRenderer => {
    if (!this.all) {
      this.all = createRouteRenderer(this.listAll());
      // The view that asks may be in the middle of its drawing.
      Promise.resolve().then(() => {
        for (const listener of this.listeners) listener();
      });
    }
    return this.all;
  };

  areAll(routes: RouteRenderer): boolean {
    return routes === this.all;
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };
}

/** What the navigators are drawn with: the first tables, and soon all. */
export function useRoutes(source: DeferredRoutes): RouteRenderer {
  useEffect(() => whenIdle(source.readAll), [source]);
  return useSyncExternalStore(source.subscribe, source.getKnown);
}
