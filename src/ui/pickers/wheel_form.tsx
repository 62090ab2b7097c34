import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../buttons';
import { Row } from '../layout';

interface WheelFormProps {
  buttonText?: string;
  onConfirm: () => void;
  /** What the wheels show can't be taken. */
  disable?: boolean;
  /** The wheels. */
  children: ReactNode;
}

/** Wheels side by side, above the button that takes what they show. */
export function WheelForm({ buttonText = 'SELECT', onConfirm, disable, children }: WheelFormProps) {
  return (
    <View style={styles.form}>
      <Row>{children}</Row>
      <GradientButton disable={disable} onPress={onConfirm} text={buttonText} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, padding: 24, paddingTop: 8 },
});
