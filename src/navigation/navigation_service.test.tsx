import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import {
  dismissStack,
  getCurrentMainRouteData,
  navigateMain,
  navigateMainNested,
  replaceMain,
  resetMain,
  setMainNavigator,
} from './navigation_service';

const Root = createStackNavigator();
const Inner = createStackNavigator();
const Empty = () => null;

/** Both navigators know a screen by the name "Shared". */
const Trade = () => (
  <Inner.Navigator>
    <Inner.Screen component={Empty} name="Offers" />
    <Inner.Screen component={Empty} name="Offer" />
    <Inner.Screen component={Empty} name="Shared" />
  </Inner.Navigator>
);

let container: NavigationContainerRef<ParamListBase> | null;

beforeEach(() => {
  render(
    <NavigationContainer
      ref={(ref) => {
        container = ref;
      }}
    >
      <Root.Navigator>
        <Root.Screen component={Empty} name="Home" />
        <Root.Screen component={Trade} name="Trade" />
        <Root.Screen component={Empty} name="Profile" />
        <Root.Screen component={Empty} name="Shared" />
      </Root.Navigator>
    </NavigationContainer>,
  );
  setMainNavigator(container);
});

const rootRoutes = () => container?.getRootState()?.routes.map(({ name }) => name);
const go = (...steps: (() => void)[]) => {
  for (const step of steps) act(() => step());
};

it('leads back to a screen that is already open', () => {
  go(
    () => navigateMainNested('Trade', 'Offer', { id: '7' }),
    () => navigateMain('Profile'),
    () => navigateMainNested('Trade', 'Offers'),
  );
  expect(rootRoutes()).toEqual(['Home', 'Trade']);
  expect(getCurrentMainRouteData()).toEqual({ routeName: 'Offers', params: {} });
});

it('resets the whole window, whatever is focused', () => {
  go(
    () => navigateMain('Trade'),
    () => resetMain('Shared', { id: '7' }),
  );
  expect(rootRoutes()).toEqual(['Shared']);
  expect(getCurrentMainRouteData()).toEqual({ routeName: 'Shared', params: { id: '7' } });
});

it('replaces the focused screen, and dismisses the whole stack that it is in', () => {
  go(
    () => navigateMainNested('Trade', 'Offer'),
    () => replaceMain('Shared'),
  );
  expect(rootRoutes()).toEqual(['Home', 'Trade']);
  expect(getCurrentMainRouteData().routeName).toBe('Shared');
  go(dismissStack);
  expect(rootRoutes()).toEqual(['Home']);
});

it('drops what is asked for while no navigator is there', () => {
  setMainNavigator(null);
  go(() => navigateMain('Trade'), dismissStack);
  expect(rootRoutes()).toEqual(['Home']);
  expect(getCurrentMainRouteData()).toEqual({ routeName: '', params: {} });
});
