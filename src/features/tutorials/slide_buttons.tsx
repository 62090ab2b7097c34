/*
 * Draws the dots and the round buttons that lead through a set of slides. It keeps no slide of its
 * own: the owner passes slide and count and changes slide in answer to onBack and onNext, and the
 * dots and buttons follow. On the last slide the forward button becomes a check mark that calls
 * onDone instead.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { RoundIconButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { PageDots } from '@/ui/onboarding';

interface SlideButtonsProps {
  slide: number;
  count: number;
  /** Of the way on, and of the dot that is filled. */
  accent: string;
  /**
   * Of the way back, and of the dots that are not filled.
   */
  quiet: string;
  onBack: () => void;
  onNext: () => void;
  /** From the last slide. */
  onDone: () => void;
}

const WHITE = '#ffffff';

/** Leads through the slides of a tutorial, one by one; the last one ends it. */
export function SlideButtons({ slide, count, accent, quiet, ...on }: SlideButtonsProps) {
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Slides count from zero: of 3, slide 2 is the last. A single slide is first and last at once,
  // so it shows Done and no Back.
  const isLast = slide === count - 1;
  const button = {
    height: 48,
    isForSmallScreen: isSmallScreen,
    hideShadow: true,
    iconColor: WHITE,
  };
  return (
    <>
      <PageDots color={quiet} fillColor={accent} index={slide} numItems={count} />
      <Row style={styles.buttons}>
        {slide > 0 && (
          <RoundIconButton
            {...button}
            accessibilityLabel="Back"
            backgroundColor={quiet}
            onPress={on.onBack}
            showBackArrow
          />
        )}
        <RoundIconButton
          {...button}
          accessibilityLabel={isLast ? 'Done' : 'Next'}
          backgroundColor={accent}
          onPress={isLast ? on.onDone : on.onNext}
          renderIcon={isLast ? () => <Icon color={WHITE} name="checkmark" size={24} /> : undefined}
        />
      </Row>
    </>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 24, paddingVertical: 24 } });
