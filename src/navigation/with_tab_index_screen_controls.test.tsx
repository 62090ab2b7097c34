/*
 * Opens two tabs in a real navigator and checks when their wrapped screens get built. The tab bar
 * is reduced to plain texts that navigate by route name, so the test can switch tabs by pressing a
 * name.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createPanelTabs, type TabBarProps, TabScenes } from './main_stack/tab_scenes';
import type { TabName } from './routes/route_names';
import { withTabIndexScreenControls } from './with_tab_index_screen_controls';

const Tabs = createPanelTabs();
const tab = (tabName: TabName, text: string) =>
  withTabIndexScreenControls(() => <Text>{text}</Text>, { tabName });
const Fantasy = tab('FantasyTab', 'Leagues');
const Scores = tab('ScoresTab', 'Games');

const TabBar = ({ state, navigation }: TabBarProps) =>
  state.routes.map(({ key, name }) => (
    <Text key={key} onPress={() => navigation.dispatch(CommonActions.navigate(name))}>
      {name}
    </Text>
  ));

it('builds the first screen of a tab when the tab is first opened, and keeps it', async () => {
  render(
    <NavigationContainer>
      <Tabs.Navigator isInFront position="bottom" scenes={<TabScenes />} tabBar={TabBar}>
        <Tabs.Screen component={Fantasy} name="FantasyTab" />
        <Tabs.Screen component={Scores} name="ScoresTab" />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  // The screen of a tab that was left may be hidden, and a query that skips hidden elements could
  // not tell that from one taken down.
  const has = (text: string) => !!screen.queryByText(text, { includeHiddenElements: true });
  // The async act lets the state updates that follow a press settle before the next check.
  const press = (name: TabName) => act(async () => fireEvent.press(screen.getByText(name)));

  expect([has('Leagues'), has('Games')]).toEqual([true, false]);
  await press('ScoresTab');
  expect(has('Games')).toBe(true);
  await press('FantasyTab');
  expect(has('Games')).toBe(true);
});
