import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { getDarkHeaderStyleWithoutBottomBorder } from '../headers/header_styles';
import { DeclaredStack } from './declared_routes';
import type { RouteRenderer } from './route_registry';
import type { GateSlotName } from './screen_interface';

const SEE_THROUGH: StackNavigationOptions = {
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
};
const SIGNED_OUT: StackNavigationOptions = { ...SEE_THROUGH, presentation: 'modal' };

const GATES: Record<GateSlotName, { first: string; screenOptions?: StackNavigationOptions }> = {
  AuthNavigator: { first: 'AuthMain', screenOptions: SIGNED_OUT },
  InviteNavigator: { first: 'InviteMain', screenOptions: SIGNED_OUT },
  OnboardingNavigator: { first: 'OnboardAgeScreen', screenOptions: SEE_THROUGH },
  TermsNavigator: { first: 'TermsIndexScreen' },
  KycNavigator: { first: 'SignupLocationCheckScreen' },
};

/** The route that a gate starts on; nothing while no feature declares a screen for it. */
export function getFirstRoute(name: GateSlotName, routes: RouteRenderer): string | undefined {
  const names = Object.keys(routes.General[name]);
  return names.find((each) => each === GATES[name].first) ?? names.at(0);
}

/** One of the stacks that fill the window before the tabs do. */
export function getRootNavigator(name: GateSlotName, routes: RouteRenderer): ReactNode {
  const screenOptions = {
    // For the rows that ask for the stack's header.
    headerStyle: getDarkHeaderStyleWithoutBottomBorder(),
    headerTintColor: '#FFFFFF',
    ...GATES[name].screenOptions,
  };
  return (
    <DeclaredStack
      first={getFirstRoute(name, routes)}
      options={{ screenOptions }}
      screens={routes.General[name]}
    />
  );
}
