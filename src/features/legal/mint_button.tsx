import { StyleSheet } from 'react-native';
import { FlatButton, type FlatButtonProps } from '@/ui/buttons';
import { Fonts, useAppTheme } from '@/ui/theme';

/** The round-ended button by which somebody agrees. Grey while it cannot be pressed. */
export function MintButton({ style, ...props }: FlatButtonProps) {
  const theme = useAppTheme();
  return (
    <FlatButton
      borderRadius={24}
      height={48}
      loadingColor={theme.dark}
      style={[
        styles.button,
        { backgroundColor: props.disable ? theme.gray600 : theme.mint },
        style,
      ]}
      textColor={props.disable ? theme.gray300 : theme.dark}
      textStyle={Fonts.Styles.ButtonLarge}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ button: { flexGrow: 0, flexShrink: 0 } });
