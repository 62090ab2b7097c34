/*
 * Wraps react-redux's `connect` so that a screen gets store values and bound actions, typed so
 * that its parent needn't supply them.
 */
import type { ComponentType } from 'react';
import { connect as connectToStore } from 'react-redux';
import {
  type ActionCreators,
  type BoundActionCreators,
  typedBindActionCreators,
} from './action_helpers';
import type { AppDispatch, RootState } from './types';

type Props = Record<string, unknown>;

export interface ConnectOptions {
  name: string;
  redrawOn?: readonly string[];
}

/** Options for a screen of this name; of its own properties only the listed ones redraw it. */
export function connectOptions(name: string, redrawOn?: readonly string[]): ConnectOptions {
  return { name, redrawOn };
}

/** Gives a screen values from the store and bound actions as properties. */
export function connect<
  StateProps extends object,
  Creators extends ActionCreators,
  OwnProps = object,
>(
  mapState: ((state: RootState, ownProps: OwnProps) => StateProps) | null,
  actions: Creators | null,
  { name, redrawOn }: ConnectOptions,
) {
  type Supplied = StateProps & BoundActionCreators<Creators>;
  // Without actions an empty table is bound, so that react-redux doesn't hand the screen
  // `dispatch` instead.
  const bindActions = (dispatch: AppDispatch) => typedBindActionCreators(actions ?? {}, dispatch);
  // A property that isn't listed may change unnoticed: the screen goes on with the old value until
  // something else redraws it. An empty list ignores them all, while no list leaves react-redux's
  // own comparison in place.
  const hasSameProps = (next: Props, previous: Props) =>
    Boolean(redrawOn?.every((key) => next[key] === previous[key]));
  const wrap = connectToStore(
    mapState as never,
    bindActions as never,
    null,
    redrawOn ? { areOwnPropsEqual: hasSameProps as never } : {},
  );

  return <ScreenProps extends Supplied>(Screen: ComponentType<ScreenProps>) => {
    const Connected = wrap(Screen as never) as unknown as ComponentType<
      Omit<ScreenProps, keyof Supplied> & OwnProps
    >;
    Connected.displayName = name;
    return Connected;
  };
}
