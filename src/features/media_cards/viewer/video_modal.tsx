/*
 * Plays a video in the shared viewer, trying the stream first and then the file. The address, the
 * failure count and the replay count form the player's key, so a change to one of them mounts a
 * new player. The status goes from loading to playing to done and decides what lies over the
 * video: a spinner, the time left or a replay button.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { onHeadphonesRemoved } from '@/platform/headphones';
import { VideoPlayer } from '@/platform/video_player';
import { isWebAddress } from '@/platform/web_view_types';
import { toggleVideoMute } from '@/state/native_popup';
import { IconButton } from '@/ui/buttons';
import { FailedView } from '@/ui/feedback';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { formatMinutesAndSeconds } from '@/utils/duration';
import { type MediaContext, MediaViewer } from './media_viewer';

interface VideoModalProps extends MediaContext {
  videoUrl: string;
  /** Is tried first. */
  streamingUrl?: string | null;
  onStreamFailed?: () => void;
  onClose: () => void;
}

/** Of the file, before the user is asked. */
const RETRIES = 5;

export function VideoModal({ videoUrl, streamingUrl, onStreamFailed, ...viewer }: VideoModalProps) {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const isMute = useAppSelector((state) => state.nativePopup.isVideoMute);
  // Only the first render's streamingUrl counts here. Once this turns false, the viewer stays with
  // the file until it is opened again.
  const [showStreaming, setShowStreaming] = useState(isWebAddress(streamingUrl ?? ''));
  const [status, setStatus] = useState<'loading' | 'playing' | 'done'>('loading');
  const [secondsLeft, setSecondsLeft] = useState<number>();
  const [failures, setFailures] = useState(0);
  const [replays, setReplays] = useState(0);
  const address = (showStreaming && streamingUrl) || videoUrl;
  // The first try and five retries may fail: the sixth failure shows the message. An address that
  // is not a web address gets there without a try.
  const hasFailed = failures > RETRIES || !isWebAddress(address);

  // The action is a toggle, so without the check it would turn the sound on for someone who had
  // muted it. As an effect event it reads the current isMute, although the effect below subscribes
  // only once.
  const silence = useEffectEvent(() => {
    if (!isMute) dispatch(toggleVideoMute());
  });
  useEffect(() => onHeadphonesRemoved(() => silence()), []);

  // A failed stream is reported to the opener and not counted, so the file still has its full
  // number of retries. Either branch changes the player's key, which is what starts the next try.
  function tryAgain() {
    setStatus('loading');
    if (showStreaming) onStreamFailed?.();
    else setFailures(failures + 1);
    setShowStreaming(false);
  }

  // The status skips loading, so no spinner shows. The new player's onLoad then leaves it alone,
  // as it only acts on loading.
  function replay() {
    setStatus('playing');
    setReplays(replays + 1);
  }

  // These go in as controls and not as children, because a press on the children closes the
  // viewer.
  const controls = !hasFailed && (
    <>
      {status === 'done' && (
        <Center style={styles.overVideo}>
          <IconButton
            color="#ffffff"
            label="Replay"
            name="refresh"
            onPress={replay}
            size={40}
            style={styles.replay}
          />
        </Center>
      )}
      {status === 'playing' && secondsLeft !== undefined && (
        <Center role="timer" style={[styles.corner, styles.timer, { top: top + 10 }]}>
          <AppText style={styles.time}>{formatMinutesAndSeconds(secondsLeft)}</AppText>
        </Center>
      )}
      <IconButton
        color="#ffffff"
        label={isMute ? 'Unmute' : 'Mute'}
        name={isMute ? 'volume-off' : 'volume-medium'}
        onPress={() => dispatch(toggleVideoMute())}
        size={24}
        style={[styles.corner, { bottom: bottom + 98 }]}
      />
    </>
  );

  // A duration below one second, or NaN, clears secondsLeft and so hides the timer.
  return (
    <MediaViewer {...viewer} controls={controls}>
      {hasFailed ? (
        <FailedView onRetry={() => setFailures(0)} title="This video can’t be played" />
      ) : (
        <>
          <VideoPlayer
            address={address}
            isMuted={isMute}
            key={`${address} ${failures} ${replays}`}
            onEnd={() => setStatus('done')}
            onError={tryAgain}
            onLoad={() => setStatus((before) => (before === 'loading' ? 'playing' : before))}
            onProgress={(time, duration) =>
              setSecondsLeft(duration >= 1 ? Math.floor(duration) - Math.floor(time) : undefined)
            }
          />
          {status === 'done' && <View style={[StyleSheet.absoluteFill, styles.dimmed]} />}
          {status === 'loading' && (
            <ActivityIndicator
              accessibilityLabel={localize(KEYS.feedback.loading)}
              color="#ffffff"
              size="large"
            />
          )}
        </>
      )}
    </MediaViewer>
  );
}

/**
 * With box-none, a tap beside the replay button passes through to the video.
 */
const styles = StyleSheet.create({
  overVideo: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  dimmed: { backgroundColor: '#00000080' },
  replay: { width: 80, height: 80, borderRadius: 40, backgroundColor: '#000000b3' },
  corner: { position: 'absolute', right: 28, backgroundColor: '#00000080' },
  timer: {
    minWidth: 44,
    height: 44,
    paddingHorizontal: 6,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: '#ffffff',
  },
  time: { fontFamily: Fonts.INTER_BOLD, fontSize: 14, color: '#ffffff' },
});
