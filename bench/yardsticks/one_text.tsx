/*
 * Shows a single text beneath four nested navigators: a stack holds a drawer, the drawer holds
 * tabs, and the tabs hold another stack with the page. Each layer is a component that the next one
 * out takes as its only screen.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Text } from 'react-native';

/**
 * The navigators are made once, outside the components. Made during a render, they would be new
 * component types each time, and React would mount everything below them afresh.
 */
const Root = createStackNavigator();
const Drawer = createDrawerNavigator();
const Tabs = createBottomTabNavigator();
const Tab = createStackNavigator();

const Page = () => <Text>Ready</Text>;

const TabStack = () => (
  <Tab.Navigator>
    <Tab.Screen name="Page" component={Page} />
  </Tab.Navigator>
);

const BottomTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Tab" component={TabStack} />
  </Tabs.Navigator>
);

const LeftDrawer = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Tabs" component={BottomTabs} />
  </Drawer.Navigator>
);

/** The client's toolkit and navigation, with one text to show. */
export const OneText = () => (
  <NavigationContainer>
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="Drawer" component={LeftDrawer} />
    </Root.Navigator>
  </NavigationContainer>
);
