import type { ComponentType } from 'react';
import { LazyModule } from '@/navigation';
import { importModule } from '../loader/containers';
import { createTableOfUser } from '../loader/table_of_user';

// biome-ignore lint/suspicious/noExplicitAny: each bundle has props of its own
export type BundleModule = { default: ComponentType<any> };

export interface Bundle {
  module: LazyModule<BundleModule>;
  /** Its feature takes part in the app's start. */
  loadsOnStartup?: boolean;
  isMini?: boolean;
}

const nothing: BundleModule = { default: () => null };

/** Parts of the app itself. */
const builtIn: Partial<Record<string, Bundle>> = {
  main: { module: new LazyModule(() => Promise.resolve(nothing)) },
  // No build has this part yet: wherever the server offers it all the same, its screens say so.
  daily_drafts: {
    module: new LazyModule(() => import('./closed_game')),
    loadsOnStartup: true,
  },
};

const findBuiltIn = (name: string) => (Object.hasOwn(builtIn, name) ? builtIn[name] : undefined);

const openMini = (id: string, isInDevelopment: boolean): Bundle => ({
  module: new LazyModule(() => importModule<BundleModule>(id, 'app', isInDevelopment)),
  isMini: true,
});

const getMinis = createTableOfUser<Bundle>();

/** What can be loaded by name. Every name that the app doesn't have itself is a mini's id. */
export const BundleRegistry = {
  /** One that can be reloaded, as a developer's machine serves it, is a new one each time. */
  getBundle(name: string, canReload = false): Bundle {
    const known = findBuiltIn(name) ?? (canReload ? undefined : getMinis().get(name));
    if (known) return known;
    const mini = openMini(name, canReload);
    if (!canReload) getMinis().set(name, mini);
    return mini;
  },
  isMini: (name: string): boolean => !findBuiltIn(name),
  loadsOnStartup: (name: string): boolean => !!findBuiltIn(name)?.loadsOnStartup,
};
