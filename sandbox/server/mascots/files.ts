import { type Art, move } from './art';
import { drawMascot, middleOf } from './body';
import { effects } from './effects';
import { looks } from './looks';
import { writeLoop } from './loop';
import { findMood, posesOf, stillOf } from './moods';

/** In pixels. */
const SIZES: Partial<Record<string, number>> = {
  '-mobile': 360,
  '-mobile-small': 240,
  '-mobile-smallest': 160,
};
const USUAL_SIZE = 240;

type Draw = () => Art[][];
type Parts = Partial<Record<string, string>>;

function findLoop(name = '', picture = '', isStill = false): Draw | undefined {
  const look = looks.get(name);
  const scene = findMood(picture);
  if (!look || !scene) return undefined;
  return () => {
    const poses = posesOf(scene.mood, look.temper);
    const shown = isStill ? [poses[stillOf(scene.mood)]] : poses;
    return shown.map((pose) => {
      const art = drawMascot(look, pose, scene.shirt);
      return scene.isMirrored ? [move({ scaleX: -1, around: [100, 0] }, ...art)] : art;
    });
  };
}

/** Head and shoulders, with the head's middle at a place. */
function findBust(name = '', x: number, y: number, scale: number): Draw | undefined {
  const look = looks.get(name);
  if (!look) return undefined;
  const middle = middleOf(look);
  const zoom = { x: x - 100, y: y - middle, scaleX: scale, scaleY: scale };
  const [pose] = posesOf('calm', look.temper);
  return () => [
    [move({ ...zoom, around: [100, middle] }, ...drawMascot({ ...look, tail: undefined }, pose))],
  ];
}

const MASCOT = '^/(?:images/)?mascots/(?<name>[\\w-]+)/';
const SIZE = '(?<suffix>-mobile(?:-small|-smallest)?)?\\.(?:gif|webp)$';

/** Address → what it shows. */
const KINDS: [address: RegExp, find: (parts: Parts) => Draw | undefined][] = [
  [
    new RegExp(`${MASCOT}avatar_active\\.(?:png|webp)$`),
    ({ name }) => findBust(name, 100, 112, 1.5),
  ],
  [
    new RegExp(`${MASCOT}stickers/(?<picture>\\w+)(?<suffix>-mobile)\\.webp$`),
    ({ name, picture }) => findLoop(name, picture, true),
  ],
  [
    new RegExp(`${MASCOT}(?:stickers/animations/)?(?<picture>\\w+)${SIZE}`),
    ({ name, picture }) => findLoop(name, picture),
  ],
  [new RegExp(`^/images/effects/(?<name>\\w+)${SIZE}`), ({ name = '' }) => effects.get(name)],
  // The avatars that the app knows as mascots: it looks for their heads left of the middle.
  [
    /^\/avatars\/(?:thumbs\/)?a5c07[0-9a-f]{26}(?<index>[0-7])$/,
    ({ index }) => findBust(`default-${Number(index) + 1}`, 82, 109, 1),
  ],
];

/** How the picture of an address is drawn, and how large. */
export function findPicture(path: string): { draw: Draw; size: number } | undefined {
  for (const [address, find] of KINDS) {
    const parts: Parts | undefined = address.exec(path)?.groups;
    const draw = parts && find(parts);
    if (draw) return { draw, size: SIZES[parts.suffix ?? ''] ?? USUAL_SIZE };
  }
  return undefined;
}

/**
 * The mascots' pictures by their address, drawn when they are first asked for, one after the other.
 * All are GIFs, whatever their address ends in: decoders go by the bytes.
 */
export function createMascotFiles() {
  const files = new Map<string, Promise<Buffer>>();
  let last: Promise<unknown> = Promise.resolve();
  return (path: string): Promise<Buffer> | undefined => {
    const known = files.get(path);
    if (known) return known;
    const picture = findPicture(path);
    if (!picture) return undefined;
    const file = last.then(() => writeLoop(picture.draw(), picture.size));
    files.set(path, file);
    last = file.catch(() => undefined);
    return file;
  };
}
