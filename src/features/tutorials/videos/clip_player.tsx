/*
 * Plays a clip, and puts a retry view in its place when it fails. The status starts as loading,
 * and the player's callbacks move it to shown or failed. Retrying sets it back to loading, which
 * mounts a fresh player, since the failed one has left the tree. The children are drawn last in
 * each state, so a close button laid over the clip stays there during a wait or a failure.
 */
import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { VideoPlayer } from '@/platform/video_player';
import type { VideoPlayerProps } from '@/platform/video_player_types';
import { FailedView } from '@/ui/feedback';

/**
 * Callers cannot pass onLoad or onError, because the status depends on both.
 */
interface ClipPlayerProps extends Omit<VideoPlayerProps, 'onLoad' | 'onError'> {
  /** Laid over the clip. */
  children?: ReactNode;
}

/** A clip on black, with its wait and its way to try again. */
export function ClipPlayer({ children, ...player }: ClipPlayerProps) {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <View style={styles.screen}>
      {status === 'failed' ? (
        <FailedView onRetry={() => setStatus('loading')} />
      ) : (
        <VideoPlayer
          {...player}
          onError={() => setStatus('failed')}
          onLoad={() => setStatus('shown')}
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

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: '#000000' },
});
