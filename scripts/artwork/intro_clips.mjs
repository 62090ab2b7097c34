// node scripts/artwork/intro_clips.mjs: draws the sports' intros that the sandbox's content host serves.
import { join } from 'node:path';
import { root } from '../machine.mjs';
import { record, writeClip } from './recording.mjs';

const scenes = {
  nfl: {
    name: 'FANTASY FOOTBALL',
    color: '#00ceb8',
    steps: ['Draft your team', 'Set your lineup', 'Beat your friends'],
    slots: ['QB', 'RB', 'WR', 'TE'],
  },
  nba: {
    name: 'FANTASY BASKETBALL',
    color: '#ffae58',
    steps: ['Draft your team', 'Pick their games', 'Win the week'],
    slots: ['PG', 'SG', 'SF', 'C'],
  },
  lol: {
    name: 'FANTASY ESPORTS',
    color: '#00baff',
    steps: ['Draft your pros', 'Pick and ban', 'Take the split'],
    slots: ['TOP', 'JNG', 'MID', 'SUP'],
  },
  auction: {
    name: 'AUCTION DRAFTS',
    color: '#ffd15c',
    steps: ['Nominate a player', 'Outbid the room', 'Mind your budget'],
    slots: ['$61', '$48', '$25', '$9'],
  },
  dynasty: {
    name: 'DYNASTY 101',
    color: '#a58bff',
    steps: ['Keep your team', 'Draft the rookies', 'Rule for years'],
    slots: ['QB', 'RB', 'WR', 'TAXI'],
  },
  daily: {
    name: 'DAILY DRAFT',
    color: '#7ddc7a',
    steps: ['Join a table', 'Draft in minutes', 'Win the day'],
    slots: ['1ST', '2ND', '3RD', '4TH'],
  },
};

/** Runs in the browser: a roster fills, is ticked off and scores, in a third of the time each. */
function drawFrame([{ name, color, steps, slots }, time]) {
  const canvas = Object.assign(document.createElement('canvas'), { width: 540, height: 960 });
  const pen = canvas.getContext('2d');
  const step = Math.floor(time * 3);
  const progress = (ofStep, row) =>
    1 - (1 - Math.min(1, Math.max(0, (time * 3 - ofStep - row * 0.15) * 4))) ** 3;
  const slab = (fill, ...frame) => {
    pen.fillStyle = fill;
    pen.beginPath();
    pen.roundRect(...frame, 18);
    pen.fill();
  };
  const write = (text, x, y, size, fill) => {
    Object.assign(pen, { font: `bold ${size}px sans-serif`, fillStyle: fill, textAlign: 'center' });
    pen.fillText(text, x, y);
  };

  write(name, 270, 170, 24, color);
  write(steps[step], 270, 235, 46, '#ffffff');
  slots.forEach((slot, row) => {
    const y = 300 + row * 112;
    pen.setTransform(1, 0, 0, 1, 540 * (1 - progress(-0.3, row)), 0);
    slab('#252942', 40, y, 460, 96);
    slab(progress(1, row) > 0.5 ? color : '#a3bbd3', 56, y + 22, 84, 52);
    write(slot, 98, y + 57, 24, '#022047');
    slab('#d8e2ed', 160, y + 28, 170 - row * 14, 14);
    slab('#606f8c', 160, y + 56, 110, 12);
    write(((24.5 - row * 3.2) * progress(2, row)).toFixed(1), 440, y + 59, 32, color);
  });
  pen.resetTransform();
  for (const place of steps.keys())
    slab(place === step ? color : '#344054', 190 + place * 56, 800, 48, 10);
  pen.globalCompositeOperation = 'destination-over';
  pen.fillStyle = '#000000';
  pen.fillRect(0, 0, 540, 960);
  return canvas.toDataURL().split(',')[1];
}

for (const [sport, scene] of Object.entries(scenes)) {
  const file = join(root, 'sandbox', 'server', 'videos', `${sport}.mp4`);
  writeClip(await record(drawFrame, scene, 9), file);
}
