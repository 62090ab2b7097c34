/*
 * Draws a voice note as one tappable row: a play or stop icon, a strip of level bars and the time
 * that is left. The message's sound frames become a fixed number of bars, while usePlayback holds
 * the player and a count of seconds. That count drives both the colour of the bars and the
 * countdown, so the display follows a timer and not the player's own position. A tap flips
 * isPlaying, and the effect that depends on it creates the player or lets it go.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { showToast } from '@/core/message_bus';
import { createSoundPlayer } from '@/platform/sound_player';
import { isWebAddress } from '@/platform/web_view_types';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { LevelBar } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { formatTimer } from '@/utils/text';
import { ChatText } from '../../row/chat_text';
import { useCardStyle, useMediaWidth } from '../card_frame';
import { listOf, readJson } from '../sent_data';
import type { DataProps } from '../types';

const BARS = 24;
const LOWEST_BAR = 0.15;
const TICK = 250;

/** So many levels from 0 to 1, whatever scale the recorder had. Without frames, a flat line. */
function getLevels(soundFrames: unknown): number[] {
  const frames = listOf<unknown>(readJson(soundFrames)).map(Number).filter(Number.isFinite);
  // Frames are sampled evenly: of 48, bar 3 takes frame 6; of 12, bars 0 and 1 both take frame 0.
  const picked = Array.from(
    { length: BARS },
    (_, bar) => frames[Math.floor((bar * frames.length) / BARS)] ?? 0,
  );
  const lowest = Math.min(...picked);
  // Equal levels have no range, and dividing by 1 then avoids 0 / 0. Levels 2, 6 and 10 become
  // 0.15, 0.5 and 1, the first one raised to LOWEST_BAR.
  const range = Math.max(...picked) - lowest || 1;
  return picked.map((level) => Math.max(LOWEST_BAR, (level - lowest) / range));
}

/** The sound is fetched only when it is asked for, and let go when it stops. */
function usePlayback(url: string) {
  const [isPlaying, setIsPlaying] = useState(false);
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    if (!isPlaying) return;
    const player = createSoundPlayer(url, true);
    // Loading or playing may settle after the cleanup. This flag then keeps an old run from
    // starting sound, showing a toast or switching off a newer run.
    let isWanted = true;
    let ticker: ReturnType<typeof setInterval> | undefined;
    player.loaded
      .then(() => {
        if (!isWanted) return;
        ticker = setInterval(() => setSeconds((passed) => passed + TICK / 1000), TICK);
        // Returned so that isPlaying turns false only after this promise has settled.
        return player.play(false);
      })
      .catch(() => isWanted && showToast({ icon: 'error', text: 'Could not play the voice note' }))
      .then(() => isWanted && setIsPlaying(false));
    return () => {
      isWanted = false;
      clearInterval(ticker);
      setSeconds(0);
      player.stop().then(player.release, player.release);
    };
  }, [isPlaying, url]);
  return { isPlaying, seconds, toggle: () => setIsPlaying(!isPlaying && isWebAddress(url)) };
}

type VoiceData = { url?: string; duration?: number | string; sound_frames?: string };

export function CommentEmbedVoice({ data, showReactionsOnLongPress }: DataProps<VoiceData>) {
  const { mint, gray300 } = useAppTheme();
  const { isPlaying, seconds, toggle } = usePlayback(data.url ?? '');
  const duration = Number(data.duration) || 0;
  // Rounded up, so a note of 7 seconds still shows 7 after the first tick, at 6.75 left. Without a
  // readable duration it stays at zero.
  const time = formatTimer(Math.ceil(Math.max(duration - seconds, 0)));
  const style = [useCardStyle(), styles.card, { width: useMediaWidth() + 10 }];
  return (
    <Touchable
      accessibilityLabel={`${isPlaying ? 'Stop' : 'Play'} voice note, ${time}`}
      onLongPress={showReactionsOnLongPress}
      onPress={toggle}
      style={style}
    >
      <Icon color={mint} name={isPlaying ? 'stop-circle' : 'play-circle'} size={34} />
      <Row style={styles.levels}>
        {getLevels(data.sound_frames).map((level, bar) => (
          <LevelBar
            color={bar < (BARS * seconds) / duration ? mint : gray300}
            height={26}
            key={bar}
            value={level}
            width={3}
          />
        ))}
      </Row>
      <ChatText isQuiet look="note">
        {time}
      </ChatText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    maxWidth: '100%',
    paddingVertical: 6,
  },
  levels: { flex: 1, justifyContent: 'space-between' },
});
