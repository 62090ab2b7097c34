import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setHasSeenOverUnderStatsOnPlayerGameLogTooltip } from '@/state/native_popup';
import { useIsCovered } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts } from '@/ui/theme';
import { TooltipWrapper } from '@/ui/tooltips';

const CHECK_EVERY = 500;

const isWithin = (place: number, whole: number, from: number, to: number) =>
  place >= from * whole && place <= to * whole;

/** Lies over the first line of a game log, and tells once what it is: when it has come to the window's middle. */
export function LineHint() {
  const hasSeen = useAppSelector(
    ({ nativePopup }) => nativePopup.hasSeenOverUnderStatsOnPlayerGameLogTooltip,
  );
  return hasSeen ? null : <DueHint />;
}

function DueHint() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const place = useRef<View>(null);
  const [isInMiddle, setIsInMiddle] = useState(false);
  const isCovered = useIsCovered();
  const isWaiting = !isInMiddle && !isCovered;

  useEffect(() => {
    if (!isWaiting) return;
    const check = () =>
      place.current?.measureInWindow((left, top) => {
        if (isWithin(left, width, 0.15, 0.85) && isWithin(top, height, 0.25, 0.85))
          setIsInMiddle(true);
      });
    const checking = setInterval(check, CHECK_EVERY);
    return () => clearInterval(checking);
  }, [isWaiting, width, height]);

  return (
    <TooltipWrapper
      backgroundColor={ColorsV2.SQUADS_DARK_PURPLE}
      borderColor={ColorsV2.SQUADS_PURPLE}
      borderWidth={1}
      disableOpenOnPress
      height={70}
      label="VUZER projections"
      onClose={() => dispatch(setHasSeenOverUnderStatsOnPlayerGameLogTooltip())}
      showCloseIcon
      style={styles.place}
      tooltip={
        <View style={styles.bubble}>
          <AppText style={styles.text}>
            {'To make roster decisions, check the latest '}
            <AppText inheritStyles style={styles.strong}>
              VUZER projections
            </AppText>
            .
          </AppText>
        </View>
      }
      visible={isInMiddle}
      width={300}
    >
      <View collapsable={false} ref={place} style={StyleSheet.absoluteFill} />
    </TooltipWrapper>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  place: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  bubble: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: 32,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorsV2.SQUADS_PURPLE,
    backgroundColor: ColorsV2.SQUADS_DARK_PURPLE,
  },
  text: { ...Fonts.Styles.Body2, color: theme.gray100 },
  strong: { fontFamily: Fonts.INTER_BOLD, color: theme.white },
}));
