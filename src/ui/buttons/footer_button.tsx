import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';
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
  return (
    <Pill
      accessibilityLabel={text}
      disabled={!active}
      loader={<ActivityIndicator aria-hidden color="#ffffff" />}
      style={{
        height: HEIGHT + inset,
        paddingBottom: inset,
        backgroundColor: active ? activeBackground : '#D0D0D0',
      }}
      {...props}
    >
      <AppText style={styles.label}>{text}</AppText>
    </Pill>
  );
}

const styles = StyleSheet.create({
  label: { fontFamily: Fonts.INTER_BOLD, fontSize: 16, color: '#ffffff' },
});
