import { StyleSheet } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { KEYS, localize } from '@/core/localisation';
import { dismissStack, navigateMainNested } from '@/navigation';
import { Picture } from '@/ui/images';
import { Step, StepButton } from '../form/step';

function backToLogin() {
  dismissStack();
  navigateMainNested('LoginScreenStack', 'LoginEmailOrUsernameScreen');
}

export function ForgotPasswordConfirmationScreen() {
  return (
    <Step
      footer={
        <StepButton
          form={{ submit: backToLogin }}
          text={localize(KEYS.newPasswordScreen.backToLogin)}
        />
      }
      onLeave={backToLogin}
      title={localize(KEYS.newPasswordScreen.done)}
      wayOut="close"
    >
      <Picture size={220} source={AppImages.password_set} style={styles.picture} />
    </Step>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center', marginVertical: 'auto' } });
