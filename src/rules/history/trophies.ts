import { LOSER_DEFAULTS, WINNER_DEFAULTS } from '@/constants/trophies';

export type TrophyType = 'winner' | 'loser';

/** A field is missing where nothing was chosen and the sport has no default. */
export interface TrophyData {
  trophy?: string;
  background?: string;
  bannerText?: string;
}

interface TrophyOwner {
  sport?: string;
  season?: string;
  metadata?: Readonly<Partial<Record<string, string>>> | null;
}

const DEFAULTS = { winner: WINNER_DEFAULTS, loser: LOSER_DEFAULTS };

const keysOf = (type: TrophyType) => ({
  trophy: `trophy_${type}`,
  background: `trophy_${type}_background`,
  bannerText: `trophy_${type}_banner_text`,
});

/** What a league's trophy shows. Each field falls back alone, and an empty text counts as none. */
export function getTrophyData(
  { sport = '', season = '', metadata }: TrophyOwner,
  type: TrophyType,
): TrophyData {
  const keys = keysOf(type);
  const bySeason = DEFAULTS[type][sport];
  const defaults = bySeason?.[season] ?? bySeason?.default;
  return {
    trophy: metadata?.[keys.trophy] || defaults?.TROPHY,
    background: metadata?.[keys.background] || defaults?.BACKGROUND,
    bannerText: metadata?.[keys.bannerText] || defaults?.BANNER_TEXT,
  };
}

/** The entries of a league's metadata that hold a trophy. */
export function toTrophyMetadata(data: TrophyData, type: TrophyType): Record<string, string> {
  const keys = keysOf(type);
  return {
    [keys.trophy]: data.trophy ?? '',
    [keys.background]: data.background ?? '',
    [keys.bannerText]: data.bannerText ?? '',
  };
}
