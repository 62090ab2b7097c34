/*
 * Lists the app's screens, sheets and full modals as stops and opens them with sample params, for
 * a driver outside the app. For each stop the driver first sees to it that the session matches
 * isSignedIn, since nothing here signs in or out. It then calls enter() with the stop's navigator,
 * which clears what lies over the app and brings that navigator up, and at last open(), which
 * builds the params and navigates or sends a modal message.
 */
import { closeGlobalFullModal, hideGlobalModal, messageStream } from '@/core/message_bus';
import {
  type Demo,
  getCurrentMainRouteData,
  getFirstRoute,
  navigateFromOutside,
  navigateMain,
  type RootNavigatorName,
  resetMain,
  type Sample,
  type Samples,
} from '@/navigation';
import { setIsPicksInvite, setReferringBranchData } from '@/state/branch';
import { closeSlideDownNotification, getRootNavigatorState } from '@/state/native_ui';
import { updatePreferences } from '@/state/preference';
import { chooseRootNavigator } from '../root_choice';
import { appRoutes } from '../routes';
import { createDemo } from './demo';
import { demandOnboarding, demandTerms } from './gates';
import { SAMPLES } from './samples';

interface Entrance {
  isSignedIn: boolean;
  /** Makes this navigator fill the window. */
  summon?(demo: Demo): unknown;
}

/**
 * Where there is no summon, enter() can't bring the navigator up: the session alone has to have
 * done so.
 */
const ENTRANCES: Record<RootNavigatorName, Entrance> = {
  MainNavigator: { isSignedIn: true },
  AuthNavigator: { isSignedIn: false },
  InviteNavigator: {
    isSignedIn: false,
    summon: ({ dispatch }) =>
      dispatch(setReferringBranchData({ type: 'league_invite', code: 'lakeside' })),
  },
  OnboardingNavigator: { isSignedIn: true, summon: ({ dispatch }) => dispatch(demandOnboarding()) },
  TermsNavigator: { isSignedIn: true, summon: ({ dispatch }) => dispatch(demandTerms()) },
  KycNavigator: { isSignedIn: true, summon: ({ dispatch }) => dispatch(setIsPicksInvite(true)) },
};

const MODAL_HOSTS = { sheets: 'global_modal', fullModals: 'global_full_modal' } as const;

/** A screen or a modal with one of its samples. */
export interface Stop {
  /** Its name, and after a slash the sample's if it has several. */
  title: string;
  /**
   * What the app navigates by. The title serves only to pick the sample.
   */
  name: string;
  kind: 'screen' | keyof typeof MODAL_HOSTS;
  navigator: RootNavigatorName;
  isSignedIn: boolean;
}

/**
 * The keys are the titles of the stops, by which open() finds the sample again. A single function
 * under "X" keeps the title "X"; a table with "empty" and "full" gives "X/empty" and "X/full". A
 * name without samples gets one that returns undefined, so that it is still listed.
 */
function getSamples(name: string): Record<string, Sample<object | undefined>> {
  const all: Record<string, Samples<object | undefined> | undefined> = SAMPLES;
  const samples = all[name] ?? (() => undefined);
  if (typeof samples === 'function') return { [name]: samples };
  return Object.fromEntries(Object.entries(samples).map(([word, one]) => [`${name}/${word}`, one]));
}

/** The tabs, if it can be opened from there; but only at their gate are there terms to accept. */
function findNavigator(name: string): RootNavigatorName {
  const routes = appRoutes.readAll();
  if (name === getFirstRoute('TermsNavigator', routes)) return 'TermsNavigator';
  const roots = routes.places.getPaths(name).map(([root]) => root);
  const gates = Object.entries(routes.General).filter(([slot]) => slot.endsWith('Navigator'));
  // A root that is in no gate's table gives undefined, which means the tabs. One such root is
  // enough: ["KycNavigator", undefined] becomes "MainNavigator", and only a screen whose roots all
  // lie behind gates gets the first of these.
  const found = roots.map((root) => gates.find(([, table]) => root in table)?.[0]);
  return (found.includes(undefined) ? 'MainNavigator' : found[0]) as RootNavigatorName;
}

function listStopsAt(name: string, kind: Stop['kind']): Stop[] {
  const navigator = kind === 'screen' ? findNavigator(name) : 'MainNavigator';
  const { isSignedIn } = ENTRANCES[navigator];
  const titles = Object.keys(getSamples(name));
  return titles.map((title) => ({ title, name, kind, navigator, isSignedIn }));
}

/** What is typed on a command line is a text; it stays one where the sample has one. */
function readParams(typed: Record<string, string>, sample: object = {}): object {
  const read = ([name, text]: [string, string]) => {
    const isText = typeof (sample as Record<string, unknown>)[name] === 'string';
    // "true", "12" and "[1]" are parsed, while "12345" stays a text because it has more than four
    // digits. A text that opens with a bracket or a brace has to be valid JSON, or the parse
    // throws.
    return [name, !isText && /^(true|false|\d{1,4}|[[{].*)$/s.test(text) ? JSON.parse(text) : text];
  };
  // Typed values come last and so replace the sample's; names that the sample lacks are added.
  return { ...sample, ...Object.fromEntries(Object.entries(typed).map(read)) };
}

/** What `scripts/tour.mjs` drives the app with. */
export const tour = {
  listStops(): Stop[] {
    const { places, sheets, fullModals } = appRoutes.readAll();
    return [
      ...places.getScreenNames().flatMap((name) => listStopsAt(name, 'screen')),
      ...Object.keys(sheets).flatMap((name) => listStopsAt(name, 'sheets')),
      ...Object.keys(fullModals).flatMap((name) => listStopsAt(name, 'fullModals')),
    ];
  },

  getScreenName: (): string => getCurrentMainRouteData().routeName,

  followTextSize: () => {
    const { dispatch, getState } = createDemo();
    const userId = getState().auth.user?.user_id ?? '';
    return dispatch(updatePreferences([{ name: 'use_system_font_size', value: 'on' }], userId));
  },

  async enter(navigator: RootNavigatorName): Promise<void> {
    // Some sheets refuse to close, but none to hide.
    hideGlobalModal();
    closeGlobalFullModal();
    const demo = createDemo();
    demo.dispatch(closeSlideDownNotification());
    // Read from the state after the overlays were told to close. A navigator that is already up
    // isn't summoned again but sent back to its start, so that the next stop doesn't open on top
    // of the last one.
    const present = chooseRootNavigator(getRootNavigatorState(demo.getState()), appRoutes);
    if (present !== navigator) await ENTRANCES[navigator].summon?.(demo);
    else if (navigator === 'MainNavigator') navigateMain('LeaguesIndexScreen');
    // Whichever route that is, a gate opens it without params.
    else resetMain(getFirstRoute(navigator, appRoutes.readAll()) as 'MainLeftDrawer');
  },

  async open({ title, name, kind }: Stop, typed: Record<string, string> = {}): Promise<void> {
    // A sample may have to load data first, so its params are awaited before anything opens. The
    // title has to be one that listStops() gave for this name: another finds no function to call,
    // and this throws.
    const params = readParams(typed, await getSamples(name)[title](createDemo()));
    if (kind === 'screen') {
      navigateFromOutside(name, params);
    } else {
      const type = MODAL_HOSTS[kind];
      messageStream.onNext({ type, action: 'open', modal: name, modalParams: params });
    }
  },
};
