// node scripts/artwork/sounds.mjs: composes the app's sound effects. Needs ffmpeg.
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { root } from '../machine.mjs';

const RATE = 32_000;

/** The strengths of a note's overtones, and how fast it fades. */
const VOICES = {
  bell: { overtones: [1, 0.35, 0.12, 0.08], fading: 6 },
  wood: { overtones: [1, 0, 0, 0.3], fading: 22 },
  horn: { overtones: [1, 0.7, 0.5, 0.3, 0.2, 0.1], fading: 3 },
  buzzer: { overtones: [1, 0, 0.4, 0, 0.25, 0, 0.15], fading: 2 },
};

// Voice, seconds a step, and the steps: semitones above middle C, "+" for chords, "." for a rest.
// iPhones play a notification's sound only from a file without compression.
const TUNES = {
  'sandbox/server/sounds': {
    player_drafted: ['bell', 0.09, '7 12+16'],
    new_bid_entered: ['wood', 0.07, '19 24'],
    my_turn: ['bell', 0.13, '12 16 19 24+19'],
    draft_begin: ['horn', 0.14, '-5 0 4 7 . 4 7+12'],
    draft_complete: ['horn', 0.15, '7 7 7 4+12 . 5+14 7+12+16'],
    wow: ['bell', 0.05, '7 11 14 19 23 26'],
    what_the: ['horn', 0.22, '-2 -3 -4 -5'],
    timer_countdown: ['wood', 0.25, '21 . 16 .', { isLoop: true }],
    time_up_1: ['buzzer', 0.2, '-8 . -8'],
    leaguemate_bid_win: ['wood', 0.14, '0 0 7'],
    my_bid_win: ['bell', 0.1, '12 19 24 19+24+28'],
    my_nomination: ['bell', 0.16, '14 21 14+21'],
  },
  'src/assets/sounds': {
    time_up_2: ['buzzer', 0.18, '-3 -8'],
    time_up_3: ['horn', 0.16, '7 3 0'],
    time_up_4: ['bell', 0.08, '24 19 24 19 24 19'],
    time_up_5: ['buzzer', 0.2, '-10+-4'],
    time_up_6: ['horn', 0.12, '5 . 5 -2'],
    alert: ['bell', 0.08, '19 24', { format: 'wav' }],
    push: ['horn', 0.1, '7 12 7 12+16', { format: 'wav' }],
    channel_join: ['bell', 0.1, '9 16'],
    channel_leave: ['bell', 0.1, '16 9'],
  },
};

function compose([voice, step, tune, { isLoop } = {}]) {
  const { overtones, fading } = VOICES[voice];
  const steps = tune.split(' ');
  const samples = new Float32Array(Math.round((steps.length * step + (isLoop ? 0 : 0.45)) * RATE));
  for (const [index, chord] of steps.entries()) {
    if (chord === '.') continue;
    const start = Math.round(index * step * RATE);
    const isHeld = fading < 4 && index < steps.length - 1;
    const length = isHeld ? Math.round(step * RATE) : samples.length - start;
    for (const note of chord.split('+')) {
      const turn = 2 * Math.PI * 261.63 * 2 ** (note / 12);
      for (let at = 0; at < length; at++) {
        const time = at / RATE;
        // A note that begins or ends at once would click.
        const edge = Math.min(1, time / 0.004, (length - at) / RATE / 0.04);
        const wave = overtones.reduce(
          (sum, part, n) => sum + part * Math.sin(turn * (n + 1) * time),
          0,
        );
        samples[start + at] += wave * edge * Math.exp(-fading * time);
      }
    }
  }
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  return samples.map((sample) => (0.6 * sample) / peak);
}

for (const [folder, tunes] of Object.entries(TUNES)) {
  for (const [name, tune] of Object.entries(tunes)) {
    const options = `-y -v error -f f32le -ar ${RATE} -i - -b:a 48k -bitexact`.split(' ');
    const file = `${name}.${tune[3]?.format ?? 'mp3'}`;
    execFileSync('ffmpeg', [...options, join(root, folder, file)], {
      input: Buffer.from(compose(tune).buffer),
    });
  }
}
