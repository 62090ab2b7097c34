import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientButton, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';

interface TapHintProps {
  /** What a tap will show. */
  subject: string;
  /** Where the ring lies, from the hint's own left edge, and how large it is. */
  left: number;
  size: number;
  /** Where the bubble's tip begins. */
  tipLeft: number;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
  onDismiss: () => void;
}

const TIP = 8;
/** The bubble begins this far before its tip. */
const TIP_INSET = 14;

/** A ring around something to tap, over a bubble that says why. It lies over the rows. */
export function TapHint({ subject, left, size, tipLeft, style, onPress, onDismiss }: TapHintProps) {
  const ring = { marginLeft: left, width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.hint, style]}>
      <Touchable
        accessibilityLabel={`See ${subject}`}
        onPress={onPress}
        style={[styles.ring, ring]}
      >
        <Icon color={ColorsV2.APP_GREEN} name="hand-left" size={size * 0.4} style={styles.hand} />
      </Touchable>
      <View style={[styles.tip, { marginLeft: tipLeft }]} />
      <View style={[styles.bubble, { marginLeft: tipLeft - TIP_INSET }]}>
        <Touchable onPress={onPress} style={styles.words}>
          <AppText style={styles.text}>Tap here to see</AppText>
          <AppText style={[styles.text, Fonts.Styles.Body3Bold]}>{subject}</AppText>
        </Touchable>
        <GradientButton
          gradient={['#ffffff', '#ffffff']}
          onPress={onDismiss}
          shadowHeight={0}
          size="small"
          text="OK"
          type="dark"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    left: 0,
    zIndex: 1,
    alignItems: 'flex-start',
    pointerEvents: 'box-none',
  },
  ring: { borderWidth: 2, borderColor: ColorsV2.APP_GREEN },
  hand: { position: 'absolute', right: -10, bottom: -4 },
  tip: {
    borderWidth: TIP,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: ColorsV2.APP_GREEN,
  },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    borderRadius: 12,
    backgroundColor: ColorsV2.APP_GREEN,
  },
  words: { paddingHorizontal: 12, paddingVertical: 8 },
  text: { ...Fonts.Styles.Body3, color: ColorsV2.APP_NAVY },
});
