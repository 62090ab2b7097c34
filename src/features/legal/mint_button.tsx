import { StyleSheet } from 'react-native';
import { FlatButton, type FlatButtonProps } from '@/ui/buttons';
import { Fonts } from '@/ui/theme';

/** The round-ended button by which somebody agrees. Grey while it cannot be pressed. */
export function MintButton({ style, ...props }: FlatButtonProps) {
  return (
    <FlatButton
      borderRadius={24}
      height={48}
      style={[styles.button, style]}
      textStyle={Fonts.Styles.ButtonLarge}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ button: { flexGrow: 0, flexShrink: 0 } });
