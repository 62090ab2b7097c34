/*
 * Shows a running voice note and offers to discard or send it. The recording itself lives in
 * `useVoiceNote`, which starts with this bar and hands back the phase, the time and the levels to
 * draw. The phase decides what can be pressed: a spinner replaces the send button while the
 * recorder starts or an upload runs, so a note can't be sent twice at once. Discarding stays
 * possible in each phase.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { requestMicrophone } from '@/core/prompts';
import { IconButton } from '@/ui/buttons';
import { useRestartHold } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { formatTimer } from '@/utils/text';
import { ChatText } from '../row/chat_text';
import type { SubmitMessage } from '../types';
import { useVoiceNote } from './use_voice_note';

/**
 * With a level every 100 ms these are the latest six seconds. The row is aligned to its end and
 * clips what doesn't fit, so the newest bar stays in view on a narrow screen.
 */
const BARS = 60;
/**
 * Added to a base of 3, so silence still draws a dot: level 0 gives a height of 3, level 0.5 gives
 * 15.
 */
const BAR_HEIGHT = 24;

/** Otherwise the recording says by itself that it can't start. */
export const askForMicrophone = async (): Promise<boolean> =>
  (await requestMicrophone('Allow Microphone permissions to send voice notes')) !== 'blocked';

interface Props {
  fieldColor: string;
  onSubmit: SubmitMessage;
  onClose: () => void;
}

/** Stands in the place of the text field while a voice note is spoken. */
export function VoiceNoteBar({ fieldColor, onSubmit, onClose }: Props) {
  const { mint, salmon, gray300 } = useAppTheme();
  useRestartHold(true);
  // Mounting the bar is what begins the recording, so the microphone has to be asked for before it
  // is shown.
  const { phase, seconds, levels, send, discard } = useVoiceNote(onSubmit, onClose);
  return (
    <Row style={styles.bar}>
      <IconButton
        color={gray300}
        label="Discard voice note"
        name="trash-outline"
        onPress={discard}
        size={22}
        style={styles.button}
      />
      <Row style={[styles.field, { backgroundColor: fieldColor }]}>
        <Icon color={phase === 'recording' ? salmon : gray300} name="mic" size={18} />
        <ChatText look="detail" role="timer" style={styles.time}>
          {formatTimer(Math.floor(seconds))}
        </ChatText>
        <Row style={styles.levels}>
          {levels.slice(-BARS).map((level, place) => (
            <View
              key={place}
              style={[styles.level, { height: 3 + level * BAR_HEIGHT, backgroundColor: mint }]}
            />
          ))}
        </Row>
      </Row>
      {phase === 'starting' || phase === 'sending' ? (
        <ActivityIndicator accessibilityLabel="Please wait" color={mint} style={styles.button} />
      ) : (
        <IconButton
          color={mint}
          label="Send"
          name="send"
          onPress={send}
          size={24}
          style={styles.button}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  bar: { paddingVertical: 8, paddingHorizontal: 2 },
  button: { width: 48, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1, height: 40, gap: 8, paddingHorizontal: 14, borderRadius: 20 },
  time: { flexShrink: 0, fontVariant: ['tabular-nums'] },
  levels: { flex: 1, justifyContent: 'flex-end', gap: 2, overflow: 'hidden' },
  level: { width: 3, borderRadius: 2 },
});
