import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { CloseIconButton, GradientButton } from '@/ui/buttons';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, redesignDarkTheme } from '@/ui/theme';
import { COLUMN } from '../form/step';
import { SecondChoice } from '../form/text_link';
import { ClipStage } from '../intro/clip_stage';
import { WelcomeClip } from '../intro/welcome_clip';

const WAYS = [
  { label: KEYS.loginScreen.phoneHeader, route: 'LoginPhoneScreen' },
  { label: KEYS.loginScreen.emailHeader, route: 'LoginEmailOrUsernameScreen' },
] as const;

/** The choice of how to sign in. */
export function LoginScreen() {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const { top: paddingTop } = useSafeAreaInsets();

  return (
    <SafeAreaBottomContainer style={[styles.screen, { paddingTop }]}>
      <View style={styles.header}>
        <CloseIconButton color={ColorsV2.LIGHT_FONT} onPress={() => navigation.goBack()} />
        <AppText numberOfLines={1} role="heading" style={styles.title}>
          {localize(KEYS.loginScreen.header)}
        </AppText>
      </View>
      <ClipStage fadeHeight={100} paused={!isFocused}>
        <WelcomeClip />
      </ClipStage>
      <View style={[COLUMN, styles.buttons]}>
        {WAYS.map(({ label, route }) => (
          <GradientButton
            accessibilityLabel={localize(label)}
            isForSmallScreen={isSmallScreen}
            key={route}
            onPress={() => navigation.navigate(route)}
            text={localize(label).toUpperCase()}
            type="dark"
          />
        ))}
        <SecondChoice
          onPress={() => navigation.navigate('SignupPhoneOrEmailScreen')}
          text={localize(KEYS.loginScreen.signupButton)}
        />
      </View>
    </SafeAreaBottomContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: 16, backgroundColor: redesignDarkTheme.backgroundDark },
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 56,
  },
  title: { ...Fonts.Styles.H4, flex: 1, textAlign: 'center', color: '#ffffff' },
  buttons: { gap: 8, paddingTop: 16 },
});
