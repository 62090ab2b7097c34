import { usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { type RouteArguments, type RouteName, useAppNavigation } from '@/navigation';

interface KeptRoute {
  key?: string;
  name: string;
  params?: object;
}

/**
 * For a trade that has been sent: closes the trade center, or leads to an offer in it. Other trades
 * that were begun there and are still unsent stay open.
 */
export function useTradeCenterExit() {
  const navigation = useAppNavigation();
  const { key: ownKey } = useRoute();
  const { preventedRoutes } = usePreventRemoveContext();
  const listUnsent = () =>
    navigation
      .getState()
      .routes.filter(({ key }) => key !== ownKey && preventedRoutes[key]?.preventRemove)
      .map(({ key, name, params }): KeptRoute => ({ key, name, params }));

  return {
    close() {
      const unsent = listUnsent();
      if (unsent.length > 0) navigation.reset({ routes: unsent });
      else navigation.getParent()?.goBack();
    },
    turnTo: <Name extends RouteName>(...[name, params]: RouteArguments<Name>) =>
      navigation.reset({ routes: [...listUnsent(), { name, params }] }),
  };
}
