// node scripts/artwork/stadium.mjs: draws the stadium's stills and looping clips. Needs ffmpeg.
import { join } from 'node:path';
import { root } from '../machine.mjs';
import { ffmpeg, record, writeClip } from './recording.mjs';

const scenes = {
  stadium_night2: {
    sky: ['#15182d', '#1f3a6b'],
    stands: '#131a36',
    rim: '#33457a',
    grass: ['#0f6b5c', '#0c5c50'],
    light: 0.2,
  },
  stadium_day2: {
    sky: ['#f7f7f7', '#8fd3f7'],
    stands: '#8795b3',
    rim: '#eef2f7',
    grass: ['#43c285', '#38b378'],
    light: 0.08,
  },
};

/** Runs in the browser. All movement is periodic in `time`, from 0 to 1, so the clip has no seam. */
function drawFrame([scene, time]) {
  const canvas = Object.assign(document.createElement('canvas'), { width: 900, height: 720 });
  const pen = canvas.getContext('2d');
  const wave = (phase) => Math.sin(2 * Math.PI * (time + phase));
  const scatter = (seed) => Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1;
  const fill = (style, points) => {
    pen.fillStyle = style;
    pen.fill(new Path2D(`M${points.join('L')}Z`));
  };
  const fade = (gradient, from, to) => {
    gradient.addColorStop(0, from);
    gradient.addColorStop(1, to);
    return gradient;
  };
  const glow = (x, y, radius, strength) => {
    pen.fillStyle = fade(
      pen.createRadialGradient(x, y, 0, x, y, radius),
      `rgba(225,245,255,${strength})`,
      'rgba(225,245,255,0)',
    );
    pen.fillRect(x - radius, y - radius, 2 * radius, 2 * radius);
  };
  // The bowl rises towards both sides, its top more than its foot.
  const bowl = (x, level) => 510 - 150 * level - ((x - 450) / 450) ** 2 * (8 + 90 * level);
  const curve = (level) =>
    Array.from({ length: 46 }, (_, step) => [step * 20, bowl(step * 20, level)]);
  const band = (style, from, to) => fill(style, [...curve(from), ...curve(to).reverse()]);
  const towers = [110, 320, 580, 790].map((x) => [x, bowl(x, 1) - 95]);

  pen.fillStyle = fade(pen.createLinearGradient(0, 40, 0, 400), ...scene.sky);
  pen.fillRect(0, 0, 900, 720);
  for (const [x, y] of towers) {
    pen.fillStyle = scene.rim;
    pen.fillRect(x - 3, y, 6, 130);
    pen.fillRect(x - 32, y - 17, 64, 34);
    pen.fillStyle = '#ffffff';
    for (let lamp = 0; lamp < 8; lamp++)
      pen.fillRect(x - 27 + (lamp % 4) * 14.5, y - 12 + (lamp >> 2) * 14, 10, 10);
  }

  const onField = (across, y) => [450 + across * (330 + (y - 510) * 1.9), y];
  for (let stripe = 0; stripe < 8; stripe++) {
    pen.fillStyle = scene.grass[stripe % 2];
    pen.fillRect(0, 495 + stripe * stripe * 2.6 + stripe * 9, 900, 230);
  }
  for (let line = -5; line <= 5; line++) {
    const [left, right] = [line / 5 - 0.003, line / 5 + 0.003];
    fill('#ffffff70', [
      onField(left, 526),
      onField(right, 526),
      onField(right, 720),
      onField(left, 720),
    ]);
  }
  fill('#ffffff90', [onField(-1, 524), onField(1, 524), onField(1, 527), onField(-1, 527)]);

  band(scene.stands, 0, 1);
  const shirts = ['#00ceb8', '#6e7df5', '#ffae58', '#ff6086', '#d8e2ed', '#4a5870', '#00baff'];
  for (let seat = 0; seat < 16 * 113; seat++) {
    const [row, x] = [seat % 16, (seat >> 4) * 8 + (seat % 2) * 4];
    if (row === 8) continue;
    pen.fillStyle = `${shirts[Math.floor(scatter(seat) * shirts.length)]}90`;
    pen.beginPath();
    pen.arc(x, bowl(x, 0.13 + row * 0.054) - 5 * Math.max(0, wave(-x / 900)) ** 12, 2.6, 0, 7);
    pen.fill();
  }
  band('#00ceb8', 0, 0.06);
  band(scene.rim, 0.54, 0.58);
  band(scene.rim, 0.98, 1.06);

  for (let camera = 1; camera <= 36; camera++) {
    const x = scatter(camera + 0.3) * 900;
    glow(
      x,
      bowl(x, 0.15 + scatter(camera + 0.6) * 0.75),
      9,
      Math.max(0, wave(scatter(camera))) ** 60,
    );
  }
  for (const [x, y] of towers) {
    const aim = 450 + (x - 450) * 0.4 + 25 * wave(x / 900);
    const beam = fade(
      pen.createLinearGradient(0, y, 0, 680),
      `rgba(225,245,255,${scene.light})`,
      'rgba(225,245,255,0)',
    );
    fill(beam, [
      [x - 28, y],
      [x + 28, y],
      [aim + 170, 680],
      [aim - 170, 680],
    ]);
    glow(x, y, 105, scene.light * (2.6 + 0.3 * wave(x / 500)));
  }
  return canvas.toDataURL().split(',')[1];
}

for (const [name, scene] of Object.entries(scenes)) {
  const frames = await record(drawFrame, scene, 4);
  const file = join(root, 'src', 'assets', 'stadium', name);
  ffmpeg(frames[0], ['-q:v', '6', `${file}.jpg`]);
  writeClip(frames, `${file}.mp4`);
}
