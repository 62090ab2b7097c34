import { useMemo } from 'react';
import { MiniCategory, MinisService, type MiniVersionMap, useServiceQuery } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { lazyScreen } from '@/navigation';
import { type MiniClientData, useEnvironment } from '@/state/mini';
import { isDisableDfs } from '@/state/preference';
import { onAsyncSportOpen } from '../async_sport/async_sport_interface';
import type { HostedMini } from '../bundles/mini_host_view';

/** A mini of the list. Some open a part of the app in place of a view of their own. */
export interface ListedMini extends HostedMini {
  _navigate?: () => void;
}

type ListedMinis = Readonly<Partial<Record<string, ListedMini>>>;

const NO_MINIS: ListedMinis = {};

/** What the app itself knows of some minis. */
const BUILT_IN: Partial<Record<string, Partial<ListedMini>>> = {
  'tavolen-players': {
    _Component: lazyScreen(() => import('./players_mini_view'), 'PlayersMiniView'),
  },
  'tavolen-dailydrafts': { _navigate: () => onAsyncSportOpen('daily_drafts', 'nfl') },
};

/** The id of a developer's mini until his machine says which it serves. */
const AWAITED = 'template';

/** The mini that a developer's machine serves; without one, the place where it will stand. */
function describeDeveloperMini(clientData: MiniClientData | null): ListedMini {
  const served = Object.entries(clientData?.mini ?? {}).filter(([, value]) => value != null);
  return {
    name: 'Developer Mini',
    description: 'My Custom Developer Mini',
    category: MiniCategory.LOCAL_DEVELOPER,
    notificationVersion: 0,
    ...Object.fromEntries(served),
    id: clientData?.mini?.name ?? AWAITED,
  };
}

export function processVersionMap(
  fetched: MiniVersionMap | undefined,
  clientData: MiniClientData | null,
  arePaidHidden: boolean,
): ListedMinis {
  const published = Object.entries(fetched ?? {});
  if (published.length === 0) return NO_MINIS;
  const developers = describeDeveloperMini(clientData);
  const minis = new Map<string, ListedMini>(
    published.map(([id, manifest]) => [id, { ...manifest, id, ...BUILT_IN[id] }]),
  ).set(developers.id, developers);
  return Object.fromEntries([...minis].filter(([, { _dfs }]) => !(_dfs && arePaidHidden)));
}

/** The minis of the content host in use, by their ids. */
export function useVersionMap() {
  const environment = useEnvironment();
  const clientData = useAppSelector((state) => state.mini.clientData);
  const arePaidHidden = useAppSelector(isDisableDfs);
  const { isReady, isMiniTestCDN } = environment;
  const { data, isLoadingError, refetch } = useServiceQuery(
    MinisService.Hooks.QueryGenerators.getVersionMapQuery(!!isMiniTestCDN),
    { enabled: isReady },
  );
  const fetched = isReady ? data?.data : undefined;
  const versionMap = useMemo(
    () => processVersionMap(fetched, clientData, arePaidHidden),
    [fetched, clientData, arePaidHidden],
  );
  return {
    versionMap,
    environment,
    isLoaded: !!fetched,
    hasFailed: isLoadingError,
    retry: refetch,
  };
}

/** Whoever has opened the awaited mini of a developer gets it as soon as it is there. */
export function findMini(minis: ListedMinis, id: string): ListedMini | undefined {
  if (Object.hasOwn(minis, id)) return minis[id];
  if (id !== AWAITED) return undefined;
  return Object.values(minis).find((mini) => mini?.category === MiniCategory.LOCAL_DEVELOPER);
}

/** The same as a list, in the order of the content host. */
export function useMiniList() {
  const minis = useVersionMap();
  const miniList = useMemo(
    () => Object.values(minis.versionMap).filter((mini) => !!mini),
    [minis.versionMap],
  );
  return { ...minis, miniList };
}
