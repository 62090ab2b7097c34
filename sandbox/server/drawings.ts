/*
 * Builds pictures as SVG text on a square of 200 by 200. Each drawing gets a dark and a light
 * colour, from a hash of a name or code or from a team's own colour, lays its shapes over one
 * another and has them wrapped as a whole image. Nothing is stored: a person, crest or player is
 * drawn anew from the arguments. Shapes that are filled with "url(#shade)" need the gradient to
 * stand in the same picture.
 */
import { toChannels } from '@/utils/colors';
import { hashText } from '../random';
import { escapeText } from './markup';

/** Two colours that belong together, for a background or a jersey. */
const PALETTE: [string, string][] = [
  ['#1e3a8a', '#60a5fa'],
  ['#7f1d1d', '#f87171'],
  ['#14532d', '#4ade80'],
  ['#4c1d95', '#c084fc'],
  ['#7c2d12', '#fb923c'],
  ['#134e4a', '#2dd4bf'],
  ['#701a75', '#f472b6'],
  ['#1f2937', '#facc15'],
  ['#0c4a6e', '#38bdf8'],
  ['#3f6212', '#bef264'],
];

/**
 * Goes into a tag as it stands. The anchor in the middle lets x="100" centre a text of any length.
 */
export const FONT =
  'font-family="Helvetica, Arial, sans-serif" font-weight="700" text-anchor="middle"';

/**
 * The hash picks the pair by its remainder: 23 % 10 is 3, the fourth pair. A longer or shorter
 * palette would give most names other colours.
 */
export function coloursOf(name: string): [string, string] {
  return PALETTE[hashText(name) % PALETTE.length];
}

/** A team's own colour with a lighter one, or colours chosen by its code. */
function teamColours(code: string, color?: string): [string, string] {
  // An empty colour counts as none.
  if (!color) return coloursOf(code);
  const parts = toChannels(color);
  // Half way from each channel to white: 30, 58, 138 becomes 143, 157, 197.
  return [color, `rgb(${parts.map((part) => Math.round((part + 255) / 2)).join()})`];
}

/**
 * Names are free text, so the initials are escaped: "<b" gives "<B", which would otherwise open a
 * tag.
 */
export function drawPerson(name: string): string {
  const [dark, light] = coloursOf(name);
  return picture(`${gradient(light, dark)}
    <rect width="200" height="200" fill="url(#shade)"/>
    <circle cx="100" cy="230" r="92" fill="#fff" opacity=".14"/>
    <text x="100" y="126" font-size="76" fill="#fff" ${FONT}>${escapeText(initialsOf(name))}</text>`);
}

export function drawLeague(name: string): string {
  const [dark, light] = coloursOf(name);
  return picture(`${gradient(light, dark)}
    <rect width="200" height="200" fill="url(#shade)"/>
    <g fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" transform="rotate(-45 100 100)">
      <path d="M34 100c30-46 102-46 132 0-30 46-102 46-132 0z" fill="#fff" fill-opacity=".16"/>
      <path d="M72 100h56M84 88v24M100 88v24M116 88v24"/>
    </g>`);
}

/** The crest of a team that people have made up for a league. */
export function drawCrest(name: string): string {
  const [dark, light] = coloursOf(name);
  return picture(`${gradient(light, dark)}
    <rect width="200" height="200" fill="url(#shade)"/>
    <path d="M100 26l62 20v50c0 38-26 62-62 78-36-16-62-40-62-78V46z" fill="#fff" opacity=".18"/>
    <text x="100" y="122" font-size="68" fill="#fff" ${FONT}>${escapeText(initialsOf(name))}</text>`);
}

/**
 * Has no background, so whatever lies behind the crest shows around it. The code is set in
 * capitals here, while the drawing of the letters alone keeps it as given.
 */
export function drawTeam(code: string, color?: string): string {
  const [dark, light] = teamColours(code, color);
  return picture(`${gradient(light, dark)}
    <path d="M100 14l74 22v62c0 44-32 72-74 90-42-18-74-46-74-90V36z" fill="url(#shade)" stroke="${dark}" stroke-width="8"/>
    <path d="M38 66h124v14H38z" fill="#fff" opacity=".35"/>
    <text x="100" y="134" font-size="50" fill="#fff" ${FONT}>${escapeText(code.toUpperCase())}</text>`);
}

export function drawTeamLetters(code: string, color?: string): string {
  const [dark, light] = teamColours(code, color);
  return picture(`<rect x="6" y="44" width="188" height="112" rx="24" fill="${dark}" stroke="${light}" stroke-width="6"/>
    <text x="100" y="125" font-size="68" fill="#fff" ${FONT}>${escapeText(code)}</text>`);
}

const SKINS = ['#f1c9a5', '#d9a77f', '#b97f58', '#8d5a3b', '#63402b'];
/**
 * The first colour stands here twice, so it has two chances in four.
 */
const HAIR_COLOURS = ['#1f1a17', '#3b2a20', '#6b4423', '#1f1a17'];
/**
 * Drawn to fit the oval of the player's face, around 100 76; a change to one needs a change to the
 * other.
 */
const HAIRCUTS = [
  'M64 72a36 40 0 0 1 72 0c-20-18-52-18-72 0z',
  'M64 76C46 44 72 18 100 18s54 26 36 58c-6-26-66-26-72 0z',
  'M64 72c-6-38 30-52 58-40 16 4 18 22 14 40-6-8-8-16-10-20-16 8-38 8-52 4z',
  'M66 62a35 34 0 0 1 68 0c-20-12-48-12-68 0zM66 88c8 14 14 6 34 6s26 8 34-6c-2 42-66 42-68 0z',
];

interface PlayerLook {
  color?: string;
  number?: number;
  /** Cut out, so that whatever lies behind him shows. */
  isCutOut?: boolean;
}

/**
 * Skin and hair follow from the player's id alone and the shirt from his team, so he keeps his
 * face when he changes teams. Later shapes cover earlier ones: hair over face, shirt over neck.
 */
export function drawPlayer(id: string, team: string, look: PlayerLook = {}): string {
  const { color, number, isCutOut } = look;
  const [dark, light] = teamColours(team, color);
  // The trait goes into the hash, so that skin, cut and hair colour are chosen apart. The shift
  // drops the lowest four bits and leaves no negative number: 100 becomes 6, and 6 % 5 picks the
  // second skin.
  const pick = (choices: string[], trait: string) =>
    choices[(hashText(trait + id) >>> 4) % choices.length];
  const skin = pick(SKINS, 'skin');
  return picture(`${isCutOut ? '' : '<rect width="200" height="200" fill="#e5e7eb"/>'}
    <path d="M84 104h32v40H84z" fill="${skin}"/><path d="M84 104h32v20H84z" opacity=".15"/>
    <ellipse cx="100" cy="76" rx="35" ry="40" fill="${skin}"/>
    <path d="${pick(HAIRCUTS, 'cut')}" fill="${pick(HAIR_COLOURS, 'hair')}"/>
    <path d="M22 200c2-46 28-64 62-70 8 14 24 14 32 0 34 6 60 24 62 70z" fill="${dark}"/>
    <path d="M84 130c8 14 24 14 32 0" fill="none" stroke="${light}" stroke-width="6"/>
    <text x="100" y="192" font-size="40" fill="#fff" ${FONT}>${number ?? ''}</text>`);
}

const HEADGEAR = [
  'M100 26c34 18 52 58 48 118H52c-4-60 14-100 48-118z',
  'M40 34l30 34h60l30-34-8 66-14 44H62l-14-44z',
  'M54 44l24 20 22-36 22 36 24-20v100H54z',
];

/** A masked fighter of the arena. */
export function drawChampion(name: string): string {
  const [dark, light] = coloursOf(name);
  return picture(`${gradient(light, dark)}
    <rect width="200" height="200" fill="url(#shade)"/>
    <path d="M16 200c6-40 40-58 84-58s78 18 84 58z" fill="#111827"/>
    <path d="${HEADGEAR[hashText(name) % HEADGEAR.length]}" fill="#1f2937"/>
    <path d="M66 96l28 10-22 10zM134 96l-28 10 22 10zM100 156l12 14-12 14-12-14z" fill="${light}"/>`);
}

/**
 * Takes the content as it is; whoever calls this escapes the texts in it.
 */
export function picture(content: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">${content}</svg>`;
}

/**
 * Runs from the top left corner of a shape to its bottom right. The id is fixed, so a picture has
 * room for one.
 */
export function gradient(from: string, to: string): string {
  return `<linearGradient id="shade" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
}

/**
 * "Ada Lovelace" gives "AL", and a single word its first two characters: "Bob" gives "BO". Signs
 * ahead of a word are passed over when there are several.
 */
function initialsOf(name: string): string {
  const words = name.match(/[\p{L}\p{N}]\S*/gu) ?? [];
  const letters = words.length > 1 ? words.slice(0, 2).map((word) => word[0]) : [name.slice(0, 2)];
  return letters.join('').toUpperCase();
}
