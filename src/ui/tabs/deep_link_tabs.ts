import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useTimeout } from '../hooks/use_timeout';
import { useInnerTabViewContext } from './inner_key';
import { useInitialSelectedLeagueTabs } from './selected_league_tabs';
import { useTabViewContext } from './tab_context';

/** The params of a screen that can be opened on one of its tabs. */
export interface DeepLinkTabParams {
  deepLinkTabKey?: string;
  deepLinkSubTabKey?: string;
}

interface Options {
  /** False where the same content stands inside a mini-app. */
  enabled?: boolean;
}

/** Lets the screen arrive before its tab changes. */
const DELAY = 250;

/** Follows a param once: cleared, it doesn't jump again when the user returns to the screen. */
function useParamOnce(
  name: keyof DeepLinkTabParams,
  enabled: boolean,
  follow: (key: string) => void,
) {
  const navigation = use(NavigationContext);
  const params: DeepLinkTabParams | undefined = use(NavigationRouteContext)?.params;
  const key = enabled ? params?.[name] : undefined;
  useTimeout(
    () => {
      navigation?.setParams({ [name]: undefined });
      if (key) follow(key);
    },
    key ? DELAY : null,
  );
}

function useReportSelection(enabled: boolean, report: (key: string) => void) {
  const tab = useTabViewContext();
  const key = enabled && tab?.isFocused ? tab.route.key : undefined;
  useEffect(() => {
    if (key) report(key);
  }, [key, report]);
}

/** In a tab's content: selects the tab that the screen's `deepLinkTabKey` names. */
export function useDeepLinkTabKeyNavigation({ enabled = true }: Options = {}): void {
  const tab = useTabViewContext();
  useParamOnce('deepLinkTabKey', enabled, (key) => tab?.jumpTo(key));
  useReportSelection(enabled, useInitialSelectedLeagueTabs().setSelectedLeagueTab);
}

/** In a tab's content: makes the screen's `deepLinkSubTabKey` the inner key. */
export function useDeepLinkSubTabKeyNavigation({ enabled = true }: Options = {}): void {
  useParamOnce('deepLinkSubTabKey', enabled, useInnerTabViewContext().setInnerKey);
  useReportSelection(enabled, useInitialSelectedLeagueTabs().setSelectedLeagueSubTab);
}
