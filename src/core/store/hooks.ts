import isDeepEqual from 'fast-deep-equal';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import type { AppStore } from './store';
import type { AppDispatch, RootState } from './types';

type Equality<Value> = (previous: Value, next: Value) => boolean;

export const useAppDispatch: () => AppDispatch = useDispatch;

/** For what is read at a press or listened to, and so need not draw the view again. */
export const useAppStore = useStore as () => AppStore;

export function useAppSelector<Value>(selector: (state: RootState) => Value): Value {
  return useSelector(selector);
}

/** For selectors that give fresh lists or records: draws again only when an element changed. */
export function useAppSelectorShallowEqual<Value>(
  selector: (state: RootState) => Value,
  isEqual: Equality<Value> = shallowEqual,
): Value {
  return useSelector(selector, isEqual);
}

export function useAppSelectorDeepEqual<Value>(
  selector: (state: RootState) => Value,
  isEqual: Equality<Value> = isDeepEqual,
): Value {
  return useSelector(selector, isEqual);
}
