/*
 * Draws what lies over the court: overlays that show for a while, pills that tell what has
 * happened, and small marks where shots, rebounds and steals took place. Positions and colors come
 * in as props, already in the drawing's own units. Only TimedCourtMarker keeps state, its opacity
 * and whether its time is up, and it uses the latter to mount whatever follows it. That lets
 * markers be nested into a sequence.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons';
import { Picture, type PictureSource } from '@/ui/images';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts } from '@/ui/theme';

const FADE = 250;

interface TimedCourtMarkerProps {
  x: number;
  y: number;
  element: ReactNode;
  /** How long it stays; without it, for good. */
  animationDuration?: number;
  /** What follows it. */
  children?: ReactNode;
}

/** Something that shows above the court for a while, and then makes way. */
export function TimedCourtMarker(props: TimedCourtMarkerProps) {
  const { x, y, element, animationDuration: duration, children } = props;
  // Nothing sets this back, so what follows stays mounted once it has come. Running the whole
  // sequence again takes a new mount, for instance through a new key.
  const [isOver, setIsOver] = useState(false);
  // The initializer runs once, so later renders keep the same animated value. With a duration it
  // starts hidden and fades in; without one, or with 0, it starts visible, because the effect then
  // returns at once.
  const [opacity] = useState(() => new Animated.Value(duration ? 0 : 1));
  useEffect(() => {
    if (!duration) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: FADE,
        useNativeDriver: HAS_NATIVE_DRIVER,
        isInteraction: false,
      });
    fade(1).start();
    // The fade-in counts as part of the wait: a duration of 2000 begins the fade-out after 2250
    // ms. The children mount at that same moment, so they overlap with the 250 ms in which the
    // element disappears.
    const timer = setTimeout(() => {
      fade(0).start();
      setIsOver(true);
    }, FADE + duration);
    // Runs on unmount and on a new duration. Without it the old timer would still fire, starting a
    // fade and ending a marker that has begun a new wait.
    return () => {
      clearTimeout(timer);
      opacity.stopAnimation();
    };
  }, [duration, opacity]);
  return (
    <>
      <Animated.View style={[styles.marker, { left: x, top: y, opacity }]}>{element}</Animated.View>
      {isOver && children}
    </>
  );
}

interface CourtEventBadgeProps {
  text?: string;
  primaryImageSource?: PictureSource;
  primaryImageUrl?: string;
  /** Addresses, or what is ready to be shown. */
  images?: readonly ReactNode[];
}

/** What has just happened, in a pill. */
export function CourtEventBadge(props: CourtEventBadgeProps) {
  const { text, primaryImageSource, primaryImageUrl, images = [] } = props;
  const themedStyles = themed.useThemedStyles();
  // The source wins where both are given.
  const primary = primaryImageSource ?? primaryImageUrl;
  // A string is taken for an address and gets the asked size. Any other node is drawn as it is,
  // and the round holder clips what sticks out.
  const renderImage = (image: ReactNode, size: number) =>
    typeof image === 'string' ? <Picture size={size} source={image} /> : image;
  // Without a main picture the images fill the pill themselves and the text is left out. With one,
  // they move into a row beneath the pill.
  if (!primary && images.length > 0) {
    return (
      <View style={[themedStyles.pill, themedStyles.even]}>
        {images.map((image, index) => (
          <View key={index} style={themedStyles.circle}>
            {renderImage(image, 18)}
          </View>
        ))}
      </View>
    );
  }
  return (
    <View style={themedStyles.column}>
      <View style={themedStyles.pill}>
        <View style={themedStyles.primary}>
          <Picture size={22} source={primary} />
        </View>
        <AppText style={themedStyles.text}>{text}</AppText>
      </View>
      {images.length > 0 && (
        <View style={themedStyles.row}>
          {images.map((image, index) => (
            <View key={index} style={[themedStyles.player, index > 0 && themedStyles.overlapping]}>
              {renderImage(image, 24)}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

export interface CourtMarker {
  type: string;
  startX: number;
  startY: number;
  color: string;
  /** Where the club attacks. */
  team_basket_side: 'left' | 'right';
}

/**
 * CourtMark mirrors these icons unless the club attacks to the right.
 */
const ICONS: Partial<Record<string, IconName>> = { rebound: 'arrow-undo', steal: 'hand-left' };
/**
 * Anchored at both ends, so "threepointmade" matches but "threepoint" alone does not.
 */
const SHOT = /^(threepoint|twopoint|freethrow)(made|miss)$/;

/** A shot, a rebound or a steal, where it happened. The later ones stand out. */
export function CourtMark({ marker, place }: { marker: CourtMarker; place: number }) {
  const { type, startX, startY, color } = marker;
  const icon = ICONS[type];
  const isMade = type.endsWith('made');
  // An unknown type draws nothing; otherwise it would fall through to the disc and pass for a
  // missed shot.
  if (!icon && !SHOT.test(type)) return null;
  // Taking off 6 centers the disc, which is 12 wide, on its spot. Places 1, 2 and 3 give opacities
  // of 0.33, 0.66 and 0.99, and as zIndex they lay the later mark over the earlier.
  return (
    <View
      style={[
        styles.mark,
        { left: startX - 6, top: startY - 6, opacity: 0.33 * place, zIndex: place },
      ]}
    >
      {icon ? (
        <Icon
          color={color}
          name={icon}
          size={14}
          style={marker.team_basket_side !== 'right' && styles.mirrored}
        />
      ) : (
        <View style={[styles.disc, isMade && { backgroundColor: color }]} />
      )}
    </View>
  );
}

/**
 * The shift by half its own width makes a marker's x its middle, whatever it contains, while y
 * stays its upper edge. Its zIndex of 10 keeps it above sibling marks with a lower place.
 */
const styles = StyleSheet.create({
  marker: { position: 'absolute', transform: [{ translateX: '-50%' }], zIndex: 10 },
  mark: { position: 'absolute' },
  mirrored: { transform: [{ scaleX: -1 }] },
  disc: {
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: '#ffffff',
    // It lies on the floor.
    transform: [{ scaleY: 0.6 }],
  },
});

/**
 * The sizes depend on each other: a 22 picture in a 24 pill leaves a rim of 1, which the left
 * padding repeats. Five overlapping photos take 5 * 24 - 4 * 4 = 104.
 */
const themed = createThemedStyleSheet((theme) => ({
  column: { alignItems: 'center', gap: 2 },
  pill: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 1,
    paddingRight: 10,
    borderRadius: 12,
    backgroundColor: ColorsV2.SQUADS_MEDIUM_PURPLE,
  },
  even: { minWidth: 88, justifyContent: 'space-evenly', paddingRight: 1 },
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: ColorsV2.SQUADS_MEDIUM_PURPLE,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.white,
  },
  primary: {
    width: 22,
    height: 22,
    borderRadius: 11,
    overflow: 'hidden',
    backgroundColor: ColorsV2.APP_LIGHT_PERIWINKLE,
  },
  text: { ...Fonts.Styles.Body3Bold, color: theme.white },
  row: { flexDirection: 'row' },
  player: {
    width: 24,
    height: 24,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ColorsV2.APP_LIGHT_PERIWINKLE,
  },
  overlapping: { marginLeft: -4 },
}));
