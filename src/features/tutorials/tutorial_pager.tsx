/*
 * Lays tutorial pages in a carousel between a header and a footer, with dots over the carousel.
 * The index ties them together: a swipe sets it, and the dots, the subtext and a description drawn
 * beneath the pages follow it. The carousel's container is measured on layout, and the result
 * comes back as the page width and, with the description beneath, as a limit on the picture's
 * height. The main button completes the tutorial from whichever page is in front; it does not turn
 * pages.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { GradientButton, HeaderButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { PageCarousel, PageDots } from '@/ui/onboarding';
import { getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import { getPictureHeight, TutorialItem, type TutorialItemProps } from './tutorial_item';

export interface TutorialPage
  extends Pick<
    TutorialItemProps,
    'header' | 'renderHeaderTitle' | 'renderDescription' | 'imageSource'
  > {
  /** Stands under the main button while the page is in front. */
  renderSubtext?: () => ReactNode;
}

interface TutorialPagerProps extends Pick<TutorialItemProps, 'backgroundColor' | 'imageSize'> {
  items: readonly TutorialPage[];
  /** For the back button, and after `onSkip`. */
  onClose?: () => void;
  onComplete?: () => void;
  /**
   * Without it there is no Skip button.
   */
  onSkip?: () => void;
  /** Gives the main button its colours. */
  sport?: string;
  buttonText?: string;
  hideBackButton?: boolean;
  /**
   * Replaces the back and Skip buttons together with the margin that keeps them below the top safe
   * area.
   */
  renderHeader?: () => ReactNode;
  /**
   * Takes the place of the main button and the subtext, so onComplete, buttonText and sport then
   * have no effect.
   */
  renderFooter?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  showDescriptionBelowSwiper?: boolean;
}

/** Under a picture: the dots, and the space around them. */
const DOTS_ROOM = 40;

/** A tutorial of a few pages to swipe through, above one button. */
export function TutorialPager({
  items,
  backgroundColor = '#18202F',
  ...props
}: TutorialPagerProps) {
  const { imageSize, showDescriptionBelowSwiper: isDescriptionBelow } = props;
  const theme = useAppTheme();
  const { top } = useSafeAreaInsets();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const windowWidth = useAppWindowDimensions().width;
  // Zero until the first layout; meanwhile a page is as wide as the window and its picture has no
  // limit.
  const [measured, setMeasured] = useState({ width: 0, height: 0 });
  const [index, setIndex] = useState(0);
  // What the dots leave of the measured height: 200 leaves 160 for the picture, and less than 40
  // leaves 0, not a negative height.
  const pictureRoom =
    isDescriptionBelow && measured.height ? Math.max(measured.height - DOTS_ROOM, 0) : undefined;
  // With the description beneath, the dots sit 24 below the top picture edge plus its height, so a
  // picture 180 high puts them at 204. The pages receive the same imageSize and pictureRoom, which
  // keeps the two in step.
  const dotsPlace = isDescriptionBelow
    ? { top: getPictureHeight({ imageSize, pictureRoom }, isSmallScreen) + 24 }
    : { bottom: 16 };
  // In a whole window, the pages stand midway between the head and the foot.
  const pagesHeight = getPictureHeight({ imageSize }, isSmallScreen) + DOTS_ROOM;
  // The pages ask for 220 when the picture is 180 high. A low window may shrink that, and the new
  // measurement then makes the picture smaller.
  const pagesStyle = isDescriptionBelow ? [styles.midway, { height: pagesHeight }] : styles.fill;

  // The order lets the owner hear of the skip before the tutorial goes away. The back button calls
  // onClose alone, so onSkip is what tells the two apart.
  const skip = () => {
    props.onSkip?.();
    props.onClose?.();
  };

  return (
    <View style={[styles.fill, { backgroundColor }, props.style]}>
      {props.renderHeader ? (
        props.renderHeader()
      ) : (
        <View style={[styles.header, { marginTop: top }]}>
          {!props.hideBackButton && (
            <HeaderButton onPress={props.onClose} showBackIcon tintColor={theme.white} />
          )}
          {props.onSkip && <HeaderButton onPress={skip} style={styles.skip} text="Skip" />}
        </View>
      )}
      <View onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout)} style={pagesStyle}>
        <PageCarousel
          index={index}
          onIndexChange={setIndex}
          style={styles.grows}
          testID="tutorial-pages"
          width={measured.width || windowWidth}
        >
          {items.map(({ renderSubtext: _subtext, ...item }, page) => (
            <TutorialItem
              {...item}
              backgroundColor={backgroundColor}
              headerTextColor={theme.backgroundIce}
              imageSize={imageSize}
              key={page}
              pictureRoom={pictureRoom}
              renderDescription={isDescriptionBelow ? undefined : item.renderDescription}
            />
          ))}
        </PageCarousel>
        <View style={[styles.dots, dotsPlace]}>
          <PageDots
            color={theme.gray400}
            fillColor={theme.white}
            fillSize={16}
            index={index}
            numItems={items.length}
            size={8}
            spacing={4}
          />
        </View>
      </View>
      {isDescriptionBelow && items[index]?.renderDescription?.()}
      {props.renderFooter ? (
        props.renderFooter()
      ) : (
        <View style={styles.footer}>
          <GradientButton
            gradient={getButtonGradientForSport(props.sport)}
            height={isSmallScreen ? 40 : 48}
            onPress={() => props.onComplete?.()}
            shadowHeight={0}
            text={props.buttonText ?? 'OKAY!'}
            type="dark"
          />
          {items[index]?.renderSubtext?.()}
        </View>
      )}
    </View>
  );
}

/**
 * The dots lie over the carousel but take no touches, so a swipe that begins on them still reaches
 * the pages.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  grows: { flexGrow: 1 },
  midway: { flexShrink: 1, marginTop: 'auto' },
  header: { height: 60, flexDirection: 'row' },
  skip: { marginLeft: 'auto' },
  dots: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  footer: { height: 130, gap: 12, paddingTop: 12, paddingHorizontal: 24 },
});
