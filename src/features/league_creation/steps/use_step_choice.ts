import { CommonActions, useNavigation } from '@react-navigation/native';
import type { NewLeague } from '../create_league';
import type { Renewal } from '../renewal/league_continue_type_screen';

/** A step's choice. It stands in the params of all steps: whoever goes back and on finds it made. */
export function useStepChoice<Value>(name: keyof NewLeague | keyof Renewal, choice: Value) {
  const navigation = useNavigation();
  const choose = (value: Value) => {
    for (const { key } of navigation.getState()?.routes ?? []) {
      navigation.dispatch({ ...CommonActions.setParams({ [name]: value }), source: key });
    }
  };
  return [choice, choose] as const;
}
