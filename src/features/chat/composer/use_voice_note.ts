/*
 * Runs one voice note from start to submission. Mounting starts the recorder, a ticker then
 * collects its time and loudness, and `send` stops it, uploads the file and submits an attachment
 * made from the returned url and the collected levels. The promise of the stopped recording is
 * shared by `send` and the unmount cleanup, so whichever comes first ends the recording. A failed
 * upload leads to the phase `kept`, from which `send` may run again with the same file.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import type { LocalFile } from '@/platform/upload_file';
import { useVoiceRecorder } from '@/platform/voice_recorder';
import { createVoiceAttachment } from '@/state/comment';
import { uploadFileMobile } from '@/state/upload';
import { useAwake } from '@/ui/hooks';
import type { SubmitMessage } from '../types';

const TICK = 100;
/** A message carries about so many of its levels, however long it is. */
const FRAMES = 48;

/**
 * Keeps every n-th level so that at most FRAMES remain: 100 levels give a step of 3 and 34 values,
 * 480 give a step of 10 and 48 values. A level of 0.42 becomes 42.
 */
const thinOut = (levels: number[]) =>
  levels
    .filter((_, place) => place % Math.ceil(levels.length / FRAMES) === 0)
    .map((level) => Math.round(level * 100));

/** Records from the moment it is mounted. After a failed upload the recording can be sent again. */
export function useVoiceNote(onSubmit: SubmitMessage, onClose: () => void) {
  const dispatch = useAppDispatch();
  const recorder = useVoiceRecorder();
  const [heard, setHeard] = useState({ seconds: 0, levels: [] as number[] });
  const [phase, setPhase] = useState<'starting' | 'recording' | 'sending' | 'kept'>('starting');
  // Empty until the first `send`. It holds the promise and not the file, so a retry awaits the
  // same recording.
  const file = useRef<Promise<LocalFile>>(undefined);
  useAwake(phase === 'recording');
  const [{ signal, abort }] = useState(() => {
    const controller = new AbortController();
    return { signal: controller.signal, abort: () => controller.abort() };
  });

  // As an effect event it calls the latest `onClose` without being a dependency. Otherwise a new
  // callback from the parent would restart the recording.
  const giveUp = useEffectEvent(() => {
    showToast({ icon: 'error', text: 'Could not start the recording' });
    onClose();
  });
  useEffect(() => {
    const started = recorder.start();
    started.then(
      () => setPhase('recording'),
      () => giveUp(),
    );
    return () => {
      // Stopping has to wait until the start has settled. After a `send` the file is already
      // there, and the recorder isn't stopped a second time.
      started.then(() => file.current ?? recorder.stop()).catch(() => undefined);
    };
  }, [recorder]);

  useEffect(() => {
    if (phase !== 'recording') return;
    const ticker = setInterval(() => {
      const { seconds, level } = recorder.read();
      setHeard(({ levels }) => ({ seconds, levels: [...levels, level] }));
    }, TICK);
    return () => clearInterval(ticker);
  }, [phase, recorder]);

  async function send() {
    setPhase('sending');
    if (!file.current) file.current = recorder.stop();
    const answer = await file.current
      .then((recorded) => dispatch(uploadFileMobile({ file: recorded, signal })))
      .catch(() => undefined);
    // Discarding while the upload runs has closed the bar already, so neither a toast nor a
    // message may follow.
    if (signal.aborted) return;
    const url = answer?.data?.url;
    if (!url) {
      showToast({ icon: 'error', text: 'Error uploading voice note' });
      return setPhase('kept');
    }
    // A recording of 0.3 seconds rounds to 0 and is sent as 1, one of 12.4 as 12.
    const duration = Math.max(1, Math.round(heard.seconds));
    const note = { url, duration, sound_frames: thinOut(heard.levels) };
    onSubmit(null, createVoiceAttachment(note).attachment);
    onClose();
  }

  function discard() {
    abort();
    onClose();
  }

  return { ...heard, phase, send, discard };
}
