import { LEAGUE_DEFAULT_AVATAR } from '@/constants/league';
import { sumBy } from '@/utils/numbers';
import { toHex } from '@/utils/text';

function hashText(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index += 1) {
    hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  }
  return hash >>> 0;
}

/** A colour that is always the same for the same text. */
export function stringToHexColor(text = ''): string {
  const hash = hashText(text);
  return `#${toHex([0, 8, 16].map((shift) => (hash >>> shift) & 0xff))}`;
}

const portraitColors = [
  '#0f9d8f',
  '#2f7de1',
  '#7a5cf0',
  '#b04be0',
  '#e0447c',
  '#e0662f',
  '#c98a1b',
];

/** One of a few colours that carry white letters well. */
export function getPortraitColor(name: string): string {
  return portraitColors[hashText(name) % portraitColors.length];
}

type LeagueColor = (typeof LEAGUE_DEFAULT_AVATAR)[keyof typeof LEAGUE_DEFAULT_AVATAR];

const leagueColors: LeagueColor[] = [
  LEAGUE_DEFAULT_AVATAR.MINT,
  LEAGUE_DEFAULT_AVATAR.BLUE,
  LEAGUE_DEFAULT_AVATAR.ORANGE,
  LEAGUE_DEFAULT_AVATAR.PURPLE,
  LEAGUE_DEFAULT_AVATAR.RED,
  LEAGUE_DEFAULT_AVATAR.GREEN,
  LEAGUE_DEFAULT_AVATAR.PINK,
  LEAGUE_DEFAULT_AVATAR.LIGHT_BLUE,
];

/** The colour of a league without a picture; blanks and punctuation in its name don't count. */
export function getLeagueDefaultAvatar(name: string): LeagueColor {
  const characters = name.match(/[a-z0-9]/gi) ?? [];
  const sum = sumBy(characters, (character) => character.charCodeAt(0));
  return leagueColors[sum % leagueColors.length];
}
