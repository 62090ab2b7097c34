import { NavigationContainer } from '@react-navigation/native';
import { Stack } from '../routes/declared_routes';
import { LeftDrawer } from './left_drawer';
import { MainStackNavigator } from './main_stack_navigator';
import { TabPanel } from './tab_panel';

/** Evaluates their code, which otherwise waits until they are drawn. */
export const loadNavigators = () => [
  NavigationContainer,
  Stack,
  MainStackNavigator,
  LeftDrawer,
  TabPanel,
];
