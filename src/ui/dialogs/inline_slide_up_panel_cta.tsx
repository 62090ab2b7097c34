import { type ReactNode, useState } from 'react';
import { type ImageStyle, Platform, type StyleProp, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pill } from '../buttons';
import { Picture, type PictureSource } from '../images';
import { Row } from '../layout';
import { usePresence } from '../sheets/use_presence';
import { AppText } from '../text';
import { ColorsV2, Fonts, toLegible } from '../theme';

interface InlineSlideUpPanelCtaProps {
  show?: boolean;
  height?: number;
  /** How much of it stays hidden when it is up. */
  bottomOffset?: number;
  backgroundColor?: string;
  title?: string;
  titleColor?: string;
  description?: string;
  descriptionColor?: string;
  buttonText?: string;
  buttonTextColor?: string;
  buttonBackgroundColor?: string;
  onPress?: () => void;
  /** At the right edge, as wide as its style says; drawn only with a style. */
  backgroundImageSource?: PictureSource;
  backgroundImageStyle?: StyleProp<ImageStyle>;
  /** Takes the place of the texts and the button. */
  renderContent?: () => ReactNode;
}

const DESCRIPTION_COLOR = '#eef2f7';

/** Lies behind what is drawn after it in its parent, and slides up from there to offer an action. */
export function InlineSlideUpPanelCta({
  show = false,
  height = 96,
  bottomOffset = 24,
  backgroundColor = toLegible(ColorsV2.APP_CORNFLOWER, DESCRIPTION_COLOR),
  backgroundImageStyle,
  ...props
}: InlineSlideUpPanelCtaProps) {
  const { bottom } = useSafeAreaInsets();
  const radius = Platform.OS === 'ios' && bottom > 0 ? 20 : 16;
  const [isGone, setIsGone] = useState(!show);
  const isAtRest = !show && isGone;
  const presence = usePresence(show, 300, (isShown) => setIsGone(!isShown));
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: (bottomOffset - height) * presence.get() }],
  }));
  const look = {
    height,
    backgroundColor,
    // What hides it may have rounder corners.
    opacity: isAtRest ? 0 : 1,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  };

  return (
    <Animated.View style={[styles.panel, look, rise]}>
      {!!backgroundImageStyle && (
        <Picture
          source={props.backgroundImageSource}
          style={[styles.picture, { height }, backgroundImageStyle]}
        />
      )}
      {/* At rest it is hidden, and so must its button be from keyboards and screen readers. */}
      {!isAtRest &&
        (props.renderContent?.() ?? <Offer {...props} height={height - bottomOffset} />)}
    </Animated.View>
  );
}

function Offer({
  titleColor = '#fff',
  descriptionColor = DESCRIPTION_COLOR,
  buttonTextColor = ColorsV2.APP_NAVY,
  buttonBackgroundColor = '#fff',
  ...props
}: InlineSlideUpPanelCtaProps) {
  return (
    <Row style={[styles.offer, { height: props.height }]}>
      <View style={styles.texts}>
        {!!props.title && (
          <AppText color={titleColor} numberOfLines={1} style={styles.title}>
            {props.title}
          </AppText>
        )}
        {!!props.description && (
          <AppText color={descriptionColor} numberOfLines={2} style={styles.description}>
            {props.description}
          </AppText>
        )}
      </View>
      {!!props.buttonText && (
        <Pill
          height={48}
          onPress={props.onPress}
          style={[styles.button, { backgroundColor: buttonBackgroundColor }]}
        >
          <AppText color={buttonTextColor} style={Fonts.Styles.ButtonLarge}>
            {props.buttonText.toUpperCase()}
          </AppText>
        </Pill>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, right: 0 },
  offer: { gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1 },
  title: { ...Fonts.Styles.Subhead, lineHeight: 24 },
  description: { fontSize: 12, lineHeight: 16 },
  button: { paddingHorizontal: 20 },
});
