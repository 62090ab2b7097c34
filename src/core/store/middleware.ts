/*
 * Carries each dispatched action through a chain around the reducers. Operations are called and go
 * no further; plain actions are marked if their slice is persisted, noted for crash reports and
 * passed on, and effects follow the reducers. The domain, which is the part of the type before the
 * slash, decides both the mark and how much the note tells.
 */
import type { Middleware } from 'redux';
import { addBreadcrumb, logException } from '@/core/crash';
import { runEffects } from './effects';
import { getReducerPersistanceFromState } from './timestamp';
import type { AnyAction } from './types';

/** Domains whose actions are named in full in crash reports. */
const DETAILED_DOMAINS = new Set(
  `audio bootstrap channel floaties giphy hero iap localData location merch misc nativeNav nativePopup
   network onboarding presence request sportInfo sticker subscription syncRoster team watchlist dfs
   timestamp league player score daily_drafts`.split(/\s+/),
);

/**
 * Without a slash `indexOf` gives -1, which is raised to 0 so that the domain is empty.
 */
const getDomain = (type: string) => type.slice(0, Math.max(type.indexOf('/'), 0));

/** Notes the action for crash reports: its type and size at most, never what it carries. */
export function logLastStoreAction(action: AnyAction): void {
  if (!action.type) return;
  const domain = getDomain(action.type);
  const message = DETAILED_DOMAINS.has(domain)
    ? `${action.type} NumKeys: ${Object.keys(action).length}`
    : domain;
  addBreadcrumb({ category: 'store', message, level: 'info' });
}

const runOperations: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) =>
    typeof action === 'function' ? action(dispatch, getState) : next(action);

const markPersistedSlices: Middleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const marked = action as AnyAction;
    if (marked.type && getReducerPersistanceFromState(getState(), getDomain(marked.type))) {
      // Set on the action itself, so the later steps and the reducers see it, and it counts among
      // the keys in the breadcrumb.
      marked.persistedReducer = true;
    }
    return next(action);
  };

const reportErrors: Middleware = () => (next) => (action) => {
  try {
    return next(action);
  } catch (error) {
    const { type } = action as AnyAction;
    console.error(`[Store] Failed action: ${type}`);
    logException(error, { action: type });
    throw error;
  }
};

const noteLastAction: Middleware = () => (next) => (action) => {
  logLastStoreAction(action as AnyAction);
  return next(action);
};

/**
 * Operations have no type, so they must be called before the steps that read it. `reportErrors`
 * stands outside the last two, and so also catches what reducers and effects throw.
 */
export const middleware = [
  runOperations,
  markPersistedSlices,
  reportErrors,
  noteLastAction,
  runEffects,
];
