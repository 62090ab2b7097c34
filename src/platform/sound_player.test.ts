import { type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { startUsingAudio } from './audio_mode';
import { createSoundPlayer } from './sound_player';

jest.mock('expo-audio', () => ({
  createAudioPlayer: jest.fn(() => ({ addListener: jest.fn(), play: jest.fn(), pause: jest.fn() })),
  setAudioModeAsync: jest.fn(async () => {}),
}));

/** Whether the app was to sound on a silenced phone, from the first time on. */
const loudness = () =>
  jest.mocked(setAudioModeAsync).mock.calls.map(([{ playsInSilentMode }]) => playsInSilentMode);

beforeEach(() => jest.clearAllMocks());

it.each<[string, Partial<AudioStatus>, string]>([
  ['has played', { didJustFinish: true }, 'ended'],
  ['is paused by the phone', { timeControlStatus: 'paused' }, 'ended'],
  ['loses its connection', { error: 'offline' }, 'failed'],
])('a voice note sounds on a silenced phone, and ends when it %s', async (_, status, outcome) => {
  const note = createSoundPlayer('https://notes.example/1', true);
  note.loaded.catch(() => undefined);
  const { addListener, play } = jest.mocked(createAudioPlayer).mock.results[0].value;
  const [, tell] = addListener.mock.lastCall;
  let end = '';
  const playing = note.play(false).then(
    () => (end = 'ended'),
    () => (end = 'failed'),
  );
  await new Promise(setImmediate);
  expect(play).toHaveBeenCalled();
  tell({ playing: false, timeControlStatus: 'paused' });
  tell({ playing: true, timeControlStatus: 'playing' });
  expect(end).toBe('');
  tell({ playing: false, ...status });
  expect(await playing).toBe(outcome);
  expect(loudness()).toEqual([true, false]);
});

it('nothing changes how the phone sounds during a call', async () => {
  const hangUp = await startUsingAudio('call');
  const stopRecording = await startUsingAudio('recording');
  await stopRecording();
  expect(loudness()).toEqual([true]);
  await hangUp();
  expect(loudness()).toEqual([true, false]);
});

it('what was stopped stays silent when the phone plays it again', async () => {
  const countdown = createSoundPlayer(1);
  const device = jest.mocked(createAudioPlayer).mock.results[0].value;
  countdown.play(true);
  expect(device.muted).toBe(false);
  device.seekTo = jest.fn();
  await countdown.stop();
  expect(device.muted).toBe(true);
  device.pause.mockClear();
  device.addListener.mock.lastCall[1]({ playing: true });
  expect(device.pause).toHaveBeenCalled();
});

it('a note ends when somebody starts to speak', async () => {
  const note = createSoundPlayer('https://notes.example/1', true);
  const playing = note.play(false);
  await new Promise(setImmediate);
  const stopRecording = await startUsingAudio('recording');
  await playing;
  expect(jest.mocked(createAudioPlayer).mock.results[0].value.pause).toHaveBeenCalled();
  await stopRecording();
});
