import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { preloadPictures } from '@/platform/image_cache';
import {
  getBuiltInAssetsUrl,
  getIdleMoods,
  getMoods,
  getUrl,
  type PictureInputs,
} from '@/rules/mascots';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AnimatedFlight, type AnimatedFlightHandle } from './flight';
import { MascotImage } from './mascot_image';

export interface MascotHandle {
  /** Fetches the pictures of all its moods, once in the life of the app. */
  preloadImages: () => void;
  /** Plays a mood over the base mood; with `persist` it stays until the next one or `reset`. */
  triggerMood: (mood: string, persist?: boolean, loopCount?: number) => void;
  triggerRandomMood: () => void;
  /** Sends an effect flying: at the opponent, or about its own head. */
  triggerEffect: (name: string, isAttack?: boolean) => void;
  reset: () => void;
}

export interface MascotProps extends Pick<PictureInputs, 'config' | 'urlSuffix' | 'format'> {
  ref?: Ref<MascotHandle>;
  /** The picture's size; 300 by 300 without. */
  style?: StyleProp<ImageStyle>;
  /** What it does by itself. */
  mood?: string;
  /** Shows a mascot with a jersey in the colours for away games. */
  isAway?: boolean;
  onPressMascot?: () => void;
  /** What a screen reader says of the button. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  disableOnPress?: boolean;
}

const REST = { activeMood: undefined, loopCount: 0, persist: false };

interface Play {
  activeMood: string | undefined;
  loopCount: number;
  persist: boolean;
}

const preloaded = new Set<string>();

const EFFECT_SIZE = 1.1;
const EFFECT_DROP = 5;

/** A mascot that has a mood of its own, and shows others when it is told to. */
export function Mascot({
  ref,
  style,
  mood = 'idle',
  config = { assets_url: getBuiltInAssetsUrl(), legacy: true },
  isAway = false,
  urlSuffix = '-mobile',
  format,
  onPressMascot,
  label = 'Mascot',
  containerStyle,
  buttonStyle,
  disableOnPress = false,
}: MascotProps) {
  const [play, setPlay] = useState<Play>(REST);
  const flight = useRef<AnimatedFlightHandle>(null);
  const size = StyleSheet.flatten([styles.picture, style]);
  const inputs = { config, urlSuffix, format };
  const pictures: string[] = Object.values(getMoods(config, isAway));
  const wanted = play.activeMood ?? mood;

  useImperativeHandle(ref, () => ({
    preloadImages() {
      const effect = config?.defeat_effect;
      const addresses = pictures.map((name) => getUrl(inputs, name));
      if (typeof effect === 'string') addresses.push(getUrl(inputs, effect, true));
      const missing = [...new Set(addresses)].filter((address) => !preloaded.has(address));
      for (const address of missing) preloaded.add(address);
      if (missing.length) preloadPictures(missing);
    },
    triggerMood: (activeMood, persist = false, loopCount = 1) =>
      setPlay({ activeMood, persist, loopCount }),
    triggerRandomMood() {
      const others = getIdleMoods(config, isAway).filter((name) => name !== play.activeMood);
      const activeMood = others[Math.floor(Math.random() * others.length)];
      setPlay({ activeMood, persist: false, loopCount: 1 });
    },
    triggerEffect(name, isAttack = true) {
      const { width, height } = size;
      const effect = (
        <Picture
          contentFit="contain"
          source={getUrl(inputs, name, true)}
          style={{ width: enlarge(width), height: enlarge(height) }}
        />
      );
      flight.current?.addFlyingObject(isAttack ? 'MASCOT_ATTACK' : 'MASCOT_DEFEAT', effect);
    },
    reset() {
      flight.current?.cancel();
      setPlay(REST);
    },
  }));

  return (
    <View style={[containerStyle, disableOnPress && styles.untouchable]}>
      <MascotImage
        {...inputs}
        loopCount={play.loopCount}
        mood={pictures.includes(wanted) ? wanted : 'idle'}
        onAnimationComplete={() => {
          if (!play.persist) setPlay(REST);
        }}
        style={size}
      />
      <AnimatedFlight isMirrored={isAway} ref={flight} style={[size, styles.flight]} />
      {onPressMascot && !disableOnPress && (
        <Touchable
          aria-label={label}
          onPress={onPressMascot}
          style={[StyleSheet.absoluteFill, buttonStyle ?? containerStyle]}
        />
      )}
    </View>
  );
}

const enlarge = <Side,>(side: Side) => (typeof side === 'number' ? side * EFFECT_SIZE : side);

const styles = StyleSheet.create({
  picture: { width: 300, height: 300 },
  flight: { position: 'absolute', top: EFFECT_DROP },
  untouchable: { pointerEvents: 'none' },
});
