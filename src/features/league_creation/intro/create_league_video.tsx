/*
 * Frames a game's intro page and switches it between two states. While still, it shows a gradient,
 * the badge and a panel with the caller's children; while playing, the clip fills the background,
 * the panel slides away and the header's button stops the clip instead of leaving the page. The
 * isPlaying flag drives all of this, and the panel also waits for a short timer after mounting.
 * The clip's own end and the header's button both go through stop, which brings the panel back.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { PackagedPicture } from '@/assets';
import { AnalyticsTracker } from '@/core/analytics';
import config from '@/core/config';
import { createWatchTracker } from '@/features/tutorials/intro_clips';
import { ClipPlayer } from '@/features/tutorials/videos/clip_player';
import { PlayBadge } from '@/features/tutorials/videos/play_badge';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { useTimeout } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { blendColors, createThemedStyleSheet, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';

const ARRIVAL_TIME = 300;
const SLIDE = { duration: 400 };
/**
 * How far down the hidden panel is moved. A panel taller than this would keep its top in sight,
 * since the screen cuts off only what passes its bottom.
 */
const SLIDE_LENGTH = 500;

/**
 * Made once for the module, so the player is handed the same function through every render.
 */
const trackWatching = createWatchTracker('lol_intro_video_watch');

interface CreateLeagueVideoProps {
  sport: string;
  /** The clip's path on the content host. Without one there is only the picture. */
  path?: string;
  badge: PackagedPicture;
  /** The caller stands somewhere else in the app, and is returned to. */
  showClose?: boolean;
  renderRight?: () => ReactNode;
  /** Of the panel with the buttons. */
  backgroundColor?: string;
  children: ReactNode;
}

/** A game's first page: its picture, and behind it a clip, over a panel that leads on. */
export function CreateLeagueVideo({ path, children, ...props }: CreateLeagueVideoProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const navigation = useAppNavigation();
  const [hasArrived, setHasArrived] = useState(false);
  const [isPlaying, setIsPlaying] = useState(false);
  useTimeout(() => setHasArrived(true), ARRIVAL_TIME);

  // One colour fills the screen, the lower end of the gradient and the panel, so no seam shows
  // between them.
  const color = props.backgroundColor ?? backgroundDark;
  // False for the first 300 ms and for as long as the clip plays. Once it turns true the offset
  // runs from 500 to 0 within 400 ms; a press on play sends it back to 500. The same flag makes
  // the panel inert, so its buttons can't be reached while it is out of sight.
  const isPanelShown = hasArrived && !isPlaying;
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isPanelShown ? 0 : SLIDE_LENGTH, SLIDE) }],
  }));
  // The start is counted at the press, apart from the progress, which the player reports through
  // trackWatching.
  const play = () => {
    AnalyticsTracker.trackEventName('lol_intro_video_watch_start');
    setIsPlaying(true);
  };
  const stop = () => setIsPlaying(false);
  // The capital letter is needed: JSX would take a lower-case name for a built-in element.
  const Leave = props.showClose ? DefaultHeader.CloseButton : DefaultHeader.AutoBackButton;

  return (
    <View style={[styles.screen, { backgroundColor: color }]}>
      {isPlaying ? (
        <View style={StyleSheet.absoluteFill}>
          <ClipPlayer
            address={config.app.asset_url + path}
            onEnd={stop}
            onProgress={trackWatching}
          />
        </View>
      ) : (
        <LinearGradient
          colors={[blendColors(backgroundDark, getMainColorForSport(props.sport), 0.5), color]}
          style={StyleSheet.absoluteFill}
        />
      )}
      <DefaultHeader.Component
        backgroundColor="transparent"
        leftContent={
          isPlaying ? (
            <DefaultHeader.CloseButton navigation={navigation} onPress={stop} />
          ) : (
            <Leave navigation={navigation} />
          )
        }
        rightContent={!isPlaying && props.renderRight?.()}
        title=""
      />
      <View style={styles.stage}>
        {!isPlaying && (
          <Touchable
            accessibilityLabel="Watch the video"
            disabled={!path}
            onPress={play}
            style={styles.poster}
          >
            <Picture size={168} source={props.badge} />
            {!!path && <PlayBadge size={64} style={styles.play} />}
          </Touchable>
        )}
      </View>
      <Animated.View aria-hidden={!isPanelShown} style={slide} inert={!isPanelShown}>
        <LinearGradient colors={[hexToRbgWithOpacity(color, 0), color]} style={styles.edge} />
        <SafeAreaBottomContainer style={[styles.panel, { backgroundColor: color }]}>
          {children}
        </SafeAreaBottomContainer>
      </Animated.View>
    </View>
  );
}

/**
 * The hidden overflow cuts off the panel while it is moved down. The poster fills the whole stage,
 * so a press beside the badge starts the clip too.
 */
const themed = createThemedStyleSheet(() => ({
  screen: { flex: 1, overflow: 'hidden' },
  stage: { flex: 1, justifyContent: 'center' },
  poster: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  play: { position: 'relative', marginTop: 24 },
  edge: { height: 32 },
  panel: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
}));
