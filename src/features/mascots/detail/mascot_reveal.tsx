import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stage } from '@/assets/art/scenes';
import { getMoods, getRarityClass } from '@/rules/mascots';
import { CloseIconButton, GradientBox, GradientButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { useAnimatedTo } from '@/ui/motion';
import { SwipeModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { MascotImage } from '../picture/mascot_image';
import type { ShownMascot } from '../tile/tile';

interface RevealProps {
  mascot: ShownMascot;
  /** What the device covers of it. */
  top: number;
  /** Offers to let it cheer for the user's team. */
  hasLeague: boolean;
  onClose: () => void;
  onUseAsMascotLeague: () => void;
  onSetStarter: (typeId: string) => void;
}

interface MascotRevealModalProps extends Omit<RevealProps, 'mascot' | 'top'> {
  visible: boolean;
  /** It is a page of its own. */
  forceVisible?: boolean;
  mascot: ShownMascot | undefined;
}

/** Shows a mascot that has just come to the user. */
export function MascotRevealModal({
  visible,
  forceVisible,
  mascot,
  ...props
}: MascotRevealModalProps) {
  const insets = useSafeAreaInsets();
  const top = forceVisible ? insets.top : 0;
  const content = mascot && <Reveal {...props} key={mascot.id} mascot={mascot} top={top} />;
  if (forceVisible) return <View style={styles.page}>{content}</View>;
  return (
    <SwipeModal
      hasGrip={false}
      isBottomAlign
      label="New mascot"
      onClose={props.onClose}
      visible={visible && !!mascot}
    >
      <View style={styles.sheet}>{content}</View>
    </SwipeModal>
  );
}

/** How much of the height the stage takes, and where on it the mascot's feet are. */
const STAGE = 0.78;
const FLOOR = 0.85;
/** Here its light has ended. */
const EDGE = 0.9;
const FEET = 0.08;
const RISE = 24;
const GROUND = '#1b1630';

function Reveal({ mascot, top, hasLeague, onClose, ...props }: RevealProps) {
  const { width, height } = useAppWindowDimensions();
  const { tone, name: rarity } = getRarityClass(mascot.config.rarity_class);
  // On a turned phone the name would lie over the mascot's feet.
  const [footHeight, setFootHeight] = useState(0);
  const stageHeight = Math.min(height * STAGE, (height - footHeight) / EDGE);
  const size = Math.min(width * 0.9, stageHeight * 0.62);

  const [isThere, setIsThere] = useState(false);
  const [hasCheered, setHasCheered] = useState(false);
  const rise = useAnimatedTo(isThere ? 1 : 0, 250);
  const place = {
    top: stageHeight * FLOOR - size * (1 - FEET),
    opacity: rise,
    transform: [{ translateY: rise.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] }) }],
  };

  return (
    <View style={styles.reveal}>
      <Picture
        source={stage(tone, width, stageHeight, { corner: 0 })}
        style={{ width, height: stageHeight }}
      />
      <GradientBox
        end={{ x: 0.5, y: 1 }}
        gradient={[`${GROUND}00`, GROUND]}
        start={{ x: 0.5, y: 0 }}
        style={[styles.dusk, { top: stageHeight * EDGE, height: stageHeight * (1 - EDGE) }]}
      />
      <Animated.View style={[styles.mascot, place]}>
        <MascotImage
          config={mascot.config}
          loopCount={hasCheered ? 0 : 1}
          mood={hasCheered ? getMoods(mascot.config).IDLE : getMoods(mascot.config).ACTIVE_WIN}
          onAnimationComplete={() => setHasCheered(true)}
          onSettled={() => setIsThere(true)}
          size={size}
          urlSuffix="-mobile"
        />
      </Animated.View>
      <AppText style={[styles.heading, { top: top + 28 }]}>NEW MASCOT</AppText>
      <CloseIconButton
        color="#ffffff"
        onPress={onClose}
        size={28}
        style={[styles.close, { top: top + 10 }]}
      />
      <SafeAreaBottomContainer
        onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
        style={styles.foot}
      >
        <AppText role="heading" style={styles.name}>
          {mascot.name}
        </AppText>
        <AppText style={styles.rarity}>{rarity}</AppText>
        {hasLeague && (
          <GradientButton
            onPress={() => {
              props.onSetStarter(mascot.id);
              props.onUseAsMascotLeague();
            }}
            style={styles.button}
            text="Cheer for my team"
          />
        )}
      </SafeAreaBottomContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  sheet: { flex: 1, overflow: 'hidden', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  reveal: { flex: 1, backgroundColor: GROUND },
  dusk: { position: 'absolute', left: 0, right: 0, borderRadius: 0 },
  mascot: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
  heading: {
    ...Fonts.Styles.ButtonLarge,
    position: 'absolute',
    alignSelf: 'center',
    color: '#ffffff',
  },
  close: { position: 'absolute', right: 10, padding: 10 },
  foot: { position: 'absolute', left: 16, right: 16, bottom: 0, paddingBottom: 16 },
  name: { ...Fonts.Styles.H2, color: '#ffffff', textAlign: 'center' },
  rarity: {
    ...Fonts.Styles.ButtonLarge,
    marginTop: 4,
    color: '#ffffff',
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  button: { marginTop: 16 },
});
