/*
 * Draws a small panel over the app with the team, the address and the environment, and with
 * buttons that call back to the owner. Its colour tells of a build or a connection, both of which
 * come from outside: the one as a prop, the other from the store. The drag hook keeps the position
 * in shared values, which the gesture changes and the animated style reads, so moving the panel
 * needs no new render.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { showToast } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { copyToClipboard } from '@/platform/clipboard';
import { useEnvironment } from '@/state/mini';
import { IconButton, Touchable } from '@/ui/buttons';
import { swallowClick } from '@/ui/drag/swallow_click';
import { useAppFullWindowDimensions } from '@/ui/hooks';
import { AppText, FixedTextSize } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { useThirdPartyDevTeam } from './third_party';

/**
 * The panel's style and the limits of the drag both use these two, so a panel of another size must
 * change them here, or it could be dragged partly out of the window.
 */
const WIDTH = 130;
const HEIGHT = 85;
const INK = '#000000';

interface Props {
  /** The developer's machine is at work on a new build. */
  building: boolean;
  onRefresh: () => void;
  onSend: () => void;
}

/** Says, above all screens, whether a developer's mini is connected. It can be dragged out of the way. */
export function MiniDevOverlay({ building, onRefresh, onSend }: Props) {
  const hostIP = useAppSelector((state) => state.mini.hostIP);
  const isConnected = useAppSelector((state) => !!state.mini.clientData);
  const team = useThirdPartyDevTeam() ?? '';
  const { isMiniTestCDN } = useEnvironment();
  const { gesture, place } = useDragInWindow();
  // A build outranks the connection: the panel is turquoise while one runs, even with a mini
  // connected.
  const backgroundColor = building ? 'turquoise' : isConnected ? 'limegreen' : 'white';

  const copyAddress = async () => {
    if (await copyToClipboard(hostIP)) showToast({ text: 'Copied!' });
  };

  return (
    <View style={styles.layer}>
      <GestureDetector gesture={gesture}>
        <Animated.View style={[styles.panel, { backgroundColor }, place]}>
          <FixedTextSize>
            <AppText numberOfLines={1} style={styles.line}>
              {building ? 'Building...' : `Team: ${team}`}
            </AppText>
            <Touchable disabled={!hostIP} onPress={copyAddress}>
              <AppText numberOfLines={1} style={styles.line}>{`IP: ${hostIP}`}</AppText>
            </Touchable>
            <AppText style={styles.line}>{`Env: ${isMiniTestCDN ? 'Staging' : 'Prod'}`}</AppText>
          </FixedTextSize>
          <View style={styles.buttons}>
            <IconButton
              color={INK}
              label="Reload the minis"
              name="refresh"
              onPress={onRefresh}
              size={20}
              style={styles.button}
            />
            <IconButton
              color={INK}
              label="Send the data again"
              name="send"
              onPress={onSend}
              size={20}
              style={styles.button}
            />
          </View>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/**
 * Holds the panel's offset from the top left corner of the window, and keeps it inside.
 */
function useDragInWindow() {
  const { width, height } = useAppFullWindowDimensions();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // The gesture and its limits are made anew only when the window changes size. The shared values
  // stay the same, so the panel keeps its place through that.
  const { gesture, move } = useMemo(() => {
    // Called from two sides: by the gesture on the UI thread, for which it must be a worklet, and
    // by the effect below, where a move by nothing just applies the new limits.
    const move = (changeX: number, changeY: number) => {
      'worklet';
      // In a window 390 wide, x ends at 390 - 130 = 260: from 250, a step of 30 gives 280 and is
      // cut to 260.
      x.set(clamp(x.get() + changeX, 0, width - WIDTH));
      y.set(clamp(y.get() + changeY, 0, height - HEIGHT));
    };
    const gesture = Gesture.Pan()
      .onStart(() => {
        'worklet';
        // The gesture's callbacks run on the UI thread, and swallowClick is an ordinary function
        // that has to be called on the React Native one.
        scheduleOnRN(swallowClick);
      })
      .onChange(({ changeX, changeY }) => {
        'worklet';
        // These are the steps since the last event, not since the drag began, so they can be added
        // to the place.
        move(changeX, changeY);
      });
    return { gesture, move };
  }, [x, y, width, height]);
  // A window that has turned may end before the panel.
  useEffect(() => move(0, 0), [move]);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));
  return { gesture, place };
}

/**
 * The layer covers the whole screen, and box-none lets touches beside the panel through to what
 * lies beneath.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  panel: { width: WIDTH, height: HEIGHT, paddingTop: 6, borderRadius: 8, overflow: 'hidden' },
  line: { ...Fonts.Styles.Caption1, lineHeight: 13, paddingHorizontal: 8, color: INK },
  button: { minHeight: 40 },
  buttons: { flexDirection: 'row', justifyContent: 'space-around' },
});
