import { createStackNavigator } from '@react-navigation/stack';
import { LoginEmailOrUsernameScreen } from './login_email_or_username_screen';
import { LoginPasswordScreen } from './login_password_screen';

export type LoginStackParams = {
  LoginEmailOrUsernameScreen: undefined;
  /** The name exactly as it was typed. */
  LoginPasswordScreen: { emailOrUsername: string };
};

const Stack = createStackNavigator<LoginStackParams>();

/** Everything that a signed-out user can do. */
export function LoginScreenStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
      <Stack.Screen component={LoginEmailOrUsernameScreen} name="LoginEmailOrUsernameScreen" />
      <Stack.Screen component={LoginPasswordScreen} name="LoginPasswordScreen" />
    </Stack.Navigator>
  );
}
