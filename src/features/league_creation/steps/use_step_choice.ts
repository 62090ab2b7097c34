import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { NewLeague } from '../create_league';
import type { Renewal } from '../renewal/league_continue_type_screen';

/** A step's choice. The steps before it learn it too, so that whoever goes back and on finds it made. */
export function useStepChoice<Value>(name: keyof NewLeague | keyof Renewal, first: Value) {
  const navigation = useNavigation();
  const [choice, setChoice] = useState(first);
  const choose = (value: Value) => {
    setChoice(value);
    for (const { key } of navigation.getState()?.routes ?? []) {
      navigation.dispatch({ ...CommonActions.setParams({ [name]: value }), source: key });
    }
  };
  return [choice, choose] as const;
}
