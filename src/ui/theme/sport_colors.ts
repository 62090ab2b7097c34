import type { Gradient } from './gradient';

type SportAccent = 'orange' | 'yellow' | 'aqua' | 'lilac' | 'mint';

const accentBySport: Record<string, SportAccent> = {
  cbb: 'orange',
  nba: 'yellow',
  lcs: 'aqua',
  lol: 'aqua',
  lounge: 'lilac',
};

/** The colour of a palette that stands for a sport. */
export function getColorForSport(palette: Record<SportAccent, string>, sport = ''): string {
  return palette[accentBySport[sport] ?? 'mint'];
}

const mint: Gradient = ['#00d8a7', '#00b7b3'];
const aqua: Gradient = ['#01BAFF', '#01BAFF'];
const orange: Gradient = ['#ffae58', '#ff4542'];

const buttonGradientBySport: Record<string, Gradient> = {
  lec: aqua,
  lck: aqua,
  vcs: aqua,
  cblol: aqua,
  lcs: aqua,
  cbb: orange,
  nba: orange,
  lounge: ['#da84ff', '#9239ff'],
  daily_drafts: ['#6E7DF5', '#6E7DF5'],
};

export function getButtonGradientForSport(sport = ''): Gradient {
  return buttonGradientBySport[sport] ?? mint;
}

interface MainColor {
  main: string;
  lighter?: string;
}

const leagueOfLegends: MainColor = { main: '#00BAFF' };
const football: MainColor = { main: '#00CEB8', lighter: '#5ceeda' };

const mainColorBySport: Record<string, MainColor> = {
  lec: leagueOfLegends,
  lck: leagueOfLegends,
  vcs: leagueOfLegends,
  cblol: leagueOfLegends,
  lol: leagueOfLegends,
  lcs: leagueOfLegends,
  cfb: football,
  nfl: football,
  cbb: { main: '#FF5C00' },
  nba: { main: '#FFAE58', lighter: '#FF9F55' },
  lounge: { main: '#BD66FF' },
  daily_drafts: { main: '#6E7DF5' },
};

/** The brand colour of a sport or game type. The theme's name makes no difference. */
export function getMainColorForSport(sport = '', _themeName?: string, lighter = false): string {
  const { main, lighter: light = main } = mainColorBySport[sport] ?? { main: '#33CEB8' };
  return lighter ? light : main;
}

/** The name of the theme's colour for chat bubbles, which is the same in every sport. */
export const getChatBubbleColor = (_sport?: unknown) => 'overlay_fball' as const;
