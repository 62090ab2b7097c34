/*
 * Builds a full-width Pill whose colours and pressability both hang on `active`. The bottom safe
 * area comes from the store and is added to the bar's size, while `onPress` and `loading` travel
 * on to Pill untouched.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { AppText } from '../text';
import { ColorsV2, Fonts, getLabelColor } from '../theme';
import { GRAYED } from './label_colors';
import { Pill } from './pill';

interface FooterButtonProps {
  text: string;
  active: boolean;
  onPress: () => void;
  loading?: boolean;
  activeBackground?: string;
}

const HEIGHT = 60;

/** A bar along the bottom edge of a form; grey until the form can be sent. */
export function FooterButton({
  text,
  active,
  activeBackground = ColorsV2.APP_GREEN,
  ...props
}: FooterButtonProps) {
  const inset = useAppSelector((state) => state.device.safeAreaBottom);
  const color = active ? getLabelColor(activeBackground) : GRAYED.label;
  // The inset is added to the height and taken back as padding: an inset of 34 gives a bar of 94
  // with the label centred in the upper 60.
  return (
    <Pill
      accessibilityLabel={text}
      disabled={!active}
      loader={<ActivityIndicator aria-hidden color={color} />}
      style={{
        height: HEIGHT + inset,
        paddingBottom: inset,
        backgroundColor: active ? activeBackground : GRAYED.fill,
      }}
      {...props}
    >
      <AppText color={color} style={styles.label}>
        {text}
      </AppText>
    </Pill>
  );
}

const styles = StyleSheet.create({
  label: { ...Fonts.Styles.ButtonLarge, textTransform: 'uppercase' },
});
