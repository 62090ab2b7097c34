import type { RouteArguments, RouteName } from './routes/route_names';

/**
 * Requests to a separate content panel. This layout has none, so they do nothing; callers make
 * them beside their other steps and rely on no result.
 */
function request<Name extends RouteName>(..._route: RouteArguments<Name>): void {}
function requestNested<Name extends RouteName>(_in: RouteName, ..._route: RouteArguments<Name>) {}

export {
  request as navigateContent,
  request as navigatePushContent,
  request as resetContent,
  requestNested as navigateContentNested,
  requestNested as resetContentNested,
};
