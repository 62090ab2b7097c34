import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isLeagueOfLegends } from '@/constants/sports';
import config from '@/core/config';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { VideoPlayer } from '@/platform/video_player';
import type { VideoPlayerProps } from '@/platform/video_player_types';
import { setHasWatchedIntroVideoForLol, setHasWatchedIntroVideoForNba } from '@/state/native_popup';
import { FailedView } from '@/ui/feedback';
import { useAppWindowDimensions } from '@/ui/hooks';
import { ColorsV2, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { FOOTBALL_CLIP, getIntroClip, trackWatching } from './intro_clips';
import { RoundCloseButton } from './round_close_button';

interface VideoScreenProps extends Pick<VideoPlayerProps, 'onProgress' | 'onEnd'> {
  path: string;
  /** The way out, above the clip. */
  children: ReactNode;
}

function VideoScreen({ path, children, ...listeners }: VideoScreenProps) {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <View style={styles.screen}>
      {status === 'failed' ? (
        <FailedView onRetry={() => setStatus('loading')} />
      ) : (
        <VideoPlayer
          address={config.app.asset_url + path}
          onError={() => setStatus('failed')}
          onLoad={() => setStatus('shown')}
          {...listeners}
        />
      )}
      {status === 'loading' && (
        <ActivityIndicator
          accessibilityLabel={localize(KEYS.feedback.loading)}
          color="#ffffff"
          size="large"
        />
      )}
      {children}
    </View>
  );
}

/** The intro of a basketball or League of Legends league. Opening it counts as watching it. */
export function LeagueIntroVideoModal({ sport, onClose }: { sport: string; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { backgroundDark } = useAppTheme();
  const { top } = useSafeAreaInsets();
  const screen = useAppWindowDimensions();
  // A turn of the device does not start another clip.
  const [path] = useState(() => getIntroClip(sport, screen));

  useEffect(() => {
    if (sport === 'nba') dispatch(setHasWatchedIntroVideoForNba());
    else if (isLeagueOfLegends(sport)) dispatch(setHasWatchedIntroVideoForLol());
  }, [dispatch, sport]);

  return (
    <VideoScreen onProgress={trackWatching} path={path}>
      <LinearGradient
        colors={[hexToRbgWithOpacity(backgroundDark, 0.6), hexToRbgWithOpacity(backgroundDark, 0)]}
        style={[styles.shade, { paddingTop: top + 12 }]}
      >
        <RoundCloseButton onPress={onClose} />
      </LinearGradient>
    </VideoScreen>
  );
}

/** Football's intro, whatever the sport. It closes at its end. */
export function LearnVideoModal({ onClose }: { sport?: string; onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <VideoScreen onEnd={onClose} path={FOOTBALL_CLIP}>
      <RoundCloseButton onPress={onClose} style={[styles.close, { top: top + 16 }]} />
    </VideoScreen>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: '#000000' },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: 30, paddingLeft: 8 },
  close: {
    position: 'absolute',
    left: 16,
    backgroundColor: hexToRbgWithOpacity(ColorsV2.APP_NAVY, 0.4),
  },
});
