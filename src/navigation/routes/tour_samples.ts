import type { AppDispatch, GetState } from '@/core/store';
import type { League } from '@/state/league';
import type { ModalsOf, ScreensOf } from './route_names';

/** What samples are made of: the running app, with the sandbox's demo user in it. */
export interface Demo {
  dispatch: AppDispatch;
  getState: GetState;
  userId: string;
  /** One of the user's leagues with its teams loaded; without a name, the one they play in most. */
  loadLeague(name?: string): Promise<{ league: League; leagueId: string; rosterId: number }>;
}

export type Sample<Params> = (demo: Demo) => Params | Promise<Params>;

/** The sample for a screen that takes only a league. */
export const inLeague =
  (name?: string) =>
  async ({ loadLeague }: Demo) => ({ leagueId: (await loadLeague(name)).leagueId });

/** And for one that takes the user's team in it. */
export const ownTeam =
  (leagueName?: string) =>
  async ({ loadLeague }: Demo) => {
    const { leagueId, rosterId } = await loadLeague(leagueName);
    return { leagueId, rosterId };
  };

/** One sample, or several by a word each, for a screen that has several faces. */
export type Samples<Params> = Sample<Params> | Record<string, Sample<Params>>;

type NeedsParams<Params> = undefined extends Params ? false : object extends Params ? false : true;

type SamplesFor<Table> = {
  [Name in keyof Table as NeedsParams<Table[Name]> extends true ? Name : never]: Samples<
    Table[Name]
  >;
} & { [Name in keyof Table]?: Samples<Table[Name]> };

/**
 * The params with which the tour and `npm run shot` open a feature's screens and modals: in its
 * `screens.tour.ts`, which no build for users contains. Those that need no params need no row.
 */
export type TourSamples<Feature> = SamplesFor<
  ScreensOf<Feature> & ModalsOf<Feature, 'sheets'> & ModalsOf<Feature, 'fullModals'>
>;
