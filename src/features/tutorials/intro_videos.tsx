/*
 * Shows two intro clips, each through ClipPlayer with a close button laid over it.
 * LeagueIntroVideoModal picks its clip by sport and window shape, marks the intro as watched in
 * the store and reports its progress; LearnVideoModal plays one fixed clip and hands onClose to
 * the player for its end. Both addresses are the configured asset host followed by a path from
 * intro_clips. Neither modal closes itself: that is left to onClose.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isLeagueOfLegends } from '@/constants/sports';
import config from '@/core/config';
import { useAppDispatch } from '@/core/store';
import { setHasWatchedIntroVideoForLol, setHasWatchedIntroVideoForNba } from '@/state/native_popup';
import { useAppWindowDimensions } from '@/ui/hooks';
import { ColorsV2, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { createWatchTracker, FOOTBALL_CLIP, getIntroClip } from './intro_clips';
import { RoundCloseButton } from './round_close_button';
import { ClipPlayer } from './videos/clip_player';

/**
 * Made once for the module, so the quarters already told outlive the modal and opening it again
 * tells none of them twice. The sports shown here share this one set and this one event name.
 */
const trackWatching = createWatchTracker('nba_intro_video_watch');

/** The intro of a basketball or League of Legends league. Opening it counts as watching it. */
export function LeagueIntroVideoModal({ sport, onClose }: { sport: string; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { backgroundDark } = useAppTheme();
  const { top } = useSafeAreaInsets();
  const screen = useAppWindowDimensions();
  // A turn of the device does not start another clip.
  const [path] = useState(() => getIntroClip(sport, screen));

  // Runs once the modal is mounted, so closing it early still leaves the flag set. A sport that
  // fits neither test sets no flag, though getIntroClip still finds a clip for it.
  useEffect(() => {
    if (sport === 'nba') dispatch(setHasWatchedIntroVideoForNba());
    else if (isLeagueOfLegends(sport)) dispatch(setHasWatchedIntroVideoForLol());
  }, [dispatch, sport]);

  return (
    <ClipPlayer address={config.app.asset_url + path} onProgress={trackWatching}>
      <LinearGradient
        colors={[hexToRbgWithOpacity(backgroundDark, 0.6), hexToRbgWithOpacity(backgroundDark, 0)]}
        style={[styles.shade, { paddingTop: top + 12 }]}
      >
        <RoundCloseButton onPress={onClose} />
      </LinearGradient>
    </ClipPlayer>
  );
}

/** Football's intro, whatever the sport. It closes at its end. */
export function LearnVideoModal({ onClose }: { sport?: string; onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <ClipPlayer address={config.app.asset_url + FOOTBALL_CLIP} onEnd={onClose}>
      <RoundCloseButton onPress={onClose} style={[styles.close, { top: top + 16 }]} />
    </ClipPlayer>
  );
}

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: 30, paddingLeft: 8 },
  close: {
    position: 'absolute',
    left: 16,
    backgroundColor: hexToRbgWithOpacity(ColorsV2.APP_NAVY, 0.4),
  },
});
