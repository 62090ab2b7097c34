import { type ParamListBase, useNavigation } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationProp,
  type StackScreenProps,
} from '@react-navigation/stack';
import { useEffect } from 'react';
import { LeaguesDetailScreen } from './leagues_detail_screen';

export type LeaguesDetailParams = {
  'LeaguesDetailScreen:Screen': {
    leagueId: string;
    /** What the caller knows of the league before the store holds it. */
    status?: string;
  };
};

const Stack = createStackNavigator<LeaguesDetailParams>();

/** The screens of one open league. */
export function LeaguesDetailStack({ route }: StackScreenProps<ParamListBase>) {
  useReturnOnTabPress();
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
      <Stack.Screen
        component={LeaguesDetailScreen}
        // Whoever opens the league may name it to the stack or to the screen.
        initialParams={{ ...route.params }}
        name="LeaguesDetailScreen:Screen"
      />
    </Stack.Navigator>
  );
}

/** Pressing the tab that is open already leads back to the list of leagues. */
function useReturnOnTabPress() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  useEffect(() => {
    const tab = navigation.getParent()?.getParent();
    return tab?.addListener('tabPress' as never, () => {
      if (navigation.isFocused()) navigation.popToTop();
    });
  }, [navigation]);
}
