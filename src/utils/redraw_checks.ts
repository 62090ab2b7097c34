import isDeepEqual from 'fast-deep-equal';
import { shallowEqual } from 'react-redux';

/** For `memo`: keeps the drawing unless one of the named properties has another value. */
export function shouldSkipRender<Props>(
  previous: Props,
  next: Props,
  names: readonly (keyof Props)[],
): boolean {
  return names.every((name) => isDeepEqual(previous[name], next[name]));
}

export function isPropsOrStateUpdated<Props, State>(
  props: Props,
  nextProps: Props,
  state: State,
  nextState: State,
): boolean {
  return !shallowEqual(props, nextProps) || !shallowEqual(state, nextState);
}

type Comparisons<State> = {
  [Slice in keyof State]?: (previous: State[Slice], next: State[Slice]) => boolean;
};

/** Whether each named slice is the same one, or counts as the same by its own comparison. */
export function areStatesEqual<State>(
  previous: State,
  next: State,
  slices: readonly (keyof State)[],
  comparisons: Comparisons<State> = {},
): boolean {
  return slices.every(
    (slice) =>
      previous[slice] === next[slice] || comparisons[slice]?.(previous[slice], next[slice]),
  );
}
