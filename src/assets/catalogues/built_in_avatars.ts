// Accounts and teams store these ids, and an id is a picture's series and its place in it: add to
// the end of a list, and never reorder one.
import { allSpecies, portrait } from '../art/creatures';
import { shield } from '../art/prizes';
import { area, group, letters, oval, square } from '../art/shapes';
import { type SymbolName, symbol } from '../art/symbols';
import { deep, light, main, type Tone, WHITE } from '../art/tones';
import type { PackagedPicture } from '../art/types';
import { findPicture } from '../find_picture';
import { floatieImages } from './floaties';

const ID_LENGTH = 32;

const idOf = (series: string, index: number) =>
  series + index.toString(16).padStart(ID_LENGTH - series.length, '0');

/** A picture is drawn when it is first asked for: every list of people comes through here. */
const painters = new Map<string, () => PackagedPicture>();
const painted = new Map<string, PackagedPicture>();

function addSeries(
  series: string,
  count: number,
  paint: (index: number) => PackagedPicture,
): readonly string[] {
  return Array.from({ length: count }, (_, index) => {
    const id = idOf(series, index);
    painters.set(id, () => paint(index));
    return id;
  });
}

const TONES: Tone[] = [
  'mint',
  'yellow',
  'orange',
  'purple',
  'red',
  'gold',
  'pink',
  'green',
  'aqua',
  'lilac',
];
const toneAt = (index: number) => TONES[index % TONES.length];
const GROUNDS: Tone[] = ['purple', 'blue', 'slate'];
const backdrop = area(oval(50, 50, 50), light('navy'));

const creatures = addSeries('face', 27, (index) =>
  portrait(
    allSpecies[index % 9],
    toneAt(index),
    toneAt(index) === 'purple' ? 'mint' : GROUNDS[Math.floor(index / 9)],
  ),
);

const helmets = addSeries('ca5c', 20, (index) =>
  square(64, [
    index < TONES.length ? backdrop : area(oval(50, 50, 50), deep(toneAt(index))),
    symbol('helmet', 50, 50, 66, index < TONES.length ? main(toneAt(index)) : WHITE),
  ]),
);

const HOOP_SYMBOLS: SymbolName[] = ['basketball', 'jersey', 'hoop'];

const basketballLogos = addSeries('ba11', 30, (index) =>
  square(64, [
    area(oval(50, 50, 50), light(toneAt(index))),
    area(oval(50, 50, 44), deep(toneAt(index))),
    symbol(HOOP_SYMBOLS[Math.floor(index / TONES.length)], 50, 50, 58, WHITE),
  ]),
);

const FOOTBALL_TEAMS =
  'ari atl bal buf car chi cin cle dal den det gb hou ind jac kc la mia min ne no nyg nyj oak phi pit sd sea sf tb ten was'.split(
    ' ',
  );

const footballLogos = addSeries('f007', FOOTBALL_TEAMS.length, (index) =>
  square(64, [
    backdrop,
    group('translate(11 13) scale(.78)', [
      ...shield(toneAt(index)),
      letters(FOOTBALL_TEAMS[index].toUpperCase(), 50, 47, 24, WHITE),
    ]),
  ]),
);

const teamKeys = new Map(
  FOOTBALL_TEAMS.map((team, index) => [`nfl_${team}`, footballLogos[index]]),
);

/** The picture of an avatar id, or of a key like "nfl_kc", if it ships with the app. */
export function getAvatarImageSource(key: string): PackagedPicture | undefined {
  const id = teamKeys.get(key) ?? key;
  const picture = painted.get(id) ?? painters.get(id)?.();
  if (picture) painted.set(id, picture);
  return picture;
}

/** The picture of a name that is stored or sent as text: a built-in avatar or a floatie. */
export const getImageSource = (name: string) =>
  getAvatarImageSource(name) ?? findPicture(floatieImages, name);

/** Whole figures on the content host, of which an avatar shows the head. */
export const MASCOT_AVATARS = Array.from({ length: 8 }, (_, index) => idOf('a5c07', index));

export const isAvatarMascot = (id: string): boolean => MASCOT_AVATARS.includes(id);

/** Ids to choose from; with `onePerKind`, each creature in one colour only. */
export const getDefaultAvatarList = (onePerKind = false) =>
  onePerKind ? creatures.slice(0, allSpecies.length) : creatures;
export const getHelmetAvatarList = () => helmets;
export const getNBALogosList = () => basketballLogos;
export const getNFLLogosList = () => footballLogos;
