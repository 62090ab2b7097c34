import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { TabName } from './routes/route_names';
import { withTabIndexScreenControls } from './with_tab_index_screen_controls';

const Tabs = createBottomTabNavigator();
const tab = (tabName: TabName, text: string) =>
  withTabIndexScreenControls(() => <Text>{text}</Text>, { tabName });
const Fantasy = tab('FantasyTab', 'Leagues');
const Scores = tab('ScoresTab', 'Games');

it('builds the first screen of a tab when the tab is first opened, and keeps it', async () => {
  render(
    <NavigationContainer>
      <Tabs.Navigator screenOptions={{ headerShown: false, lazy: false }}>
        <Tabs.Screen component={Fantasy} name="FantasyTab" />
        <Tabs.Screen component={Scores} name="ScoresTab" />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  const has = (text: string) => !!screen.queryByText(text, { includeHiddenElements: true });
  const press = (name: TabName) => act(async () => fireEvent.press(screen.getByText(name)));

  expect([has('Leagues'), has('Games')]).toEqual([true, false]);
  await press('ScoresTab');
  expect(has('Games')).toBe(true);
  await press('FantasyTab');
  expect(has('Games')).toBe(true);
});
