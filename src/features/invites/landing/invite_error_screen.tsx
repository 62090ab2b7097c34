import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { clearReferringBranchData } from '@/state/branch';
import { GradientButton } from '@/ui/buttons';
import { GradientImageTile } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, redesignDarkTheme } from '@/ui/theme';
import { getErrorMessage } from '@/utils/error_messages';

interface Props {
  errors?: string[];
  onClose?: () => void;
}

/** Says why an invitation could not be taken up. It stays pending until this is dismissed. */
export function InviteErrorScreen({ errors, onClose }: Props) {
  const dispatch = useAppDispatch();
  const dismiss = () => {
    dispatch(clearReferringBranchData());
    onClose?.();
  };

  return (
    <View style={styles.screen}>
      <GradientImageTile width={72} />
      <AppText role="alert" style={styles.message}>
        {getErrorMessage('invite', errors?.[0]) ?? 'Sorry, there was an error.'}
      </AppText>
      <GradientButton onPress={dismiss} style={styles.button} text="DISMISS" type="dark" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    padding: 24,
    backgroundColor: redesignDarkTheme.backgroundDark,
  },
  message: { ...Fonts.Styles.Title, textAlign: 'center', color: ColorsV2.LOL_RED },
  button: { width: '100%', maxWidth: 320 },
});
