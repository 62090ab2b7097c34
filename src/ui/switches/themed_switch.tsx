import { Platform, Switch, type SwitchProps, View } from 'react-native';
import { useAccent, useAppTheme } from '../theme';

/** iPhones fade a switch that can't be moved. Elsewhere it would only have other colours, and these are ours. */
const FADED = Platform.OS === 'ios' ? undefined : { opacity: 0.4 };

/** The platform's own switch, in the app's colours. */
export function ThemedSwitch({ switchColor, ...props }: SwitchProps & { switchColor?: string }) {
  const theme = useAppTheme();
  const accent = useAccent();
  return (
    <View style={props.disabled && FADED}>
      <Switch
        ios_backgroundColor={theme.gray500}
        thumbColor={theme.white}
        trackColor={{ true: switchColor ?? accent, false: theme.gray500 }}
        // Browsers have a colour of their own for the thumb of a switch that is on.
        {...(Platform.OS === 'web' && { activeThumbColor: theme.white })}
        {...props}
      />
    </View>
  );
}
