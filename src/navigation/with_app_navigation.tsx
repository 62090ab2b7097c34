import {
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  useIsFocused,
  useNavigation,
  useNavigationState,
} from '@react-navigation/native';
import { type ComponentType, memo, type Ref } from 'react';

export interface AppNavigationProps {
  navigation: NavigationProp<ParamListBase>;
  isFocused: boolean;
  /** The whole state of the navigator that holds the screen. */
  navigationState: NavigationState;
}

/** Navigation props for class components; a prop given by the parent wins. */
export function withAppNavigation<Props extends AppNavigationProps>(Screen: ComponentType<Props>) {
  type OwnProps = Omit<Props, keyof AppNavigationProps> & Partial<AppNavigationProps>;
  return memo(function WithAppNavigation(props: OwnProps & { ref?: Ref<unknown> }) {
    const navigationProps: AppNavigationProps = {
      navigation: useNavigation<NavigationProp<ParamListBase>>(),
      isFocused: useIsFocused(),
      navigationState: useNavigationState((state) => state),
    };
    return <Screen {...({ ...navigationProps, ...props } as unknown as Props)} />;
  });
}
