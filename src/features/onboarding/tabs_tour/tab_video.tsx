import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { DrawnClip } from '@/ui/clips';
import { Icon, type IconName } from '@/ui/icons';
import { createThemedStyleSheet } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';

interface TabVideoProps {
  video: ComponentType;
  icon: IconName;
  color: string;
  width: number;
  height: number;
  /** Only the card in front plays, each time from the start. */
  isFocus: boolean;
  onEnd: () => void;
}

/** A clip has margins of its own, which the card cuts down. */
const CLIP_ZOOM = 1.12;

/** One tab at work, on a card in the shape of a phone. */
export function TabVideo({ video: Clip, color, width, height, isFocus, ...props }: TabVideoProps) {
  const styles = themed.useThemedStyles();
  const glow = { borderColor: color, boxShadow: `0 0 8px ${hexToRbgWithOpacity(color, 0.8)}` };
  return (
    <View style={[styles.card, { width, height }, isFocus && glow]}>
      <LinearGradient
        colors={[hexToRbgWithOpacity(color, 0.35), hexToRbgWithOpacity(color, 0)]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.speaker} />
      <Icon color={color} name={props.icon} size={width / 4} />
      <DrawnClip onEnd={props.onEnd} paused={!isFocus} size={width * CLIP_ZOOM}>
        <Clip />
      </DrawnClip>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingTop: 40,
    overflow: 'hidden',
    borderRadius: 32,
    borderWidth: 1,
    borderColor: theme.gray600,
    backgroundColor: theme.backgroundDark,
  },
  speaker: {
    position: 'absolute',
    top: 12,
    width: '26%',
    height: 14,
    borderRadius: 7,
    backgroundColor: theme.backgroundBase,
  },
}));
