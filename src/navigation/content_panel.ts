import type { RouteName } from './route_names';

type Params = Record<string, unknown>;

/**
 * Requests to a separate content panel. This layout has none, so they do nothing; callers make
 * them beside their other steps and rely on no result.
 */
export function navigateContent(_name: RouteName, _params?: Params): void {}
export function navigatePushContent(_name: RouteName, _params?: Params): void {}
export function resetContent(_name: RouteName, _params?: Params): void {}
export function navigateContentNested(
  _name: RouteName,
  _screen: RouteName,
  _params?: Params,
): void {}
export function resetContentNested(_name: RouteName, _screen: RouteName, _params?: Params): void {}
