import { StyleSheet } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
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
      footer={<StepButton form={{ submit: backToLogin }} text="BACK TO LOGIN" />}
      onLeave={backToLogin}
      title="Your password has been set!"
      wayOut="close"
    >
      <Picture size={220} source={AppImages.password_set} style={styles.picture} />
    </Step>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center', marginVertical: 'auto' } });
