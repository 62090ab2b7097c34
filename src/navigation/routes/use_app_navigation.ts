/*
 * Gives a screen its navigation object, with the three moves replaced by ones that hand the
 * route's name and params to `moveFrom`.
 */
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { moveFrom } from '../navigation_service';
import type { RouteArguments, RouteName } from './route_names';
import type { Move } from './route_places';

type Navigation = StackNavigationProp<ParamListBase>;
type Open = <Name extends RouteName>(...route: RouteArguments<Name>) => void;

/**
 * The library's signatures are dropped first; intersected, they would remain as overloads that
 * accept any name.
 */
export type AppNavigation = Omit<Navigation, Move> & Record<Move, Open>;

/** A screen's navigation. Any route opens by its own name, in the nearest stack that has it. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation<Navigation>();
  const opener = (move: Move) => (name: string, params?: unknown) => {
    moveFrom(navigation, move, { name, params: params as object | undefined });
  };
  // The spread has to come first, or it would put the original methods back.
  return {
    ...navigation,
    navigate: opener('navigate'),
    push: opener('push'),
    replace: opener('replace'),
  };
}
