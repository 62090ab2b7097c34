/*
 * Builds the legend's entries, grouped under the headings they are shown with. Small helpers give
 * the common shapes: a status written as text, a mark with an icon, and an opponent colored by
 * rank. The whole is a function of the theme and not a constant, so the colors follow the theme
 * passed in. The order of groups and entries here is their order on the screen.
 */
import type { PackagedPicture } from '@/assets';
import { avatarParts } from '@/assets/catalogues/avatar_parts';
import { getNflDefenseRankingColor } from '@/rules/games';
import type { IconName } from '@/ui/icons';
import type { Theme } from '@/ui/theme';

/**
 * With neither icon nor color, as for "PF / PA", an entry is a plain name over its description.
 */
export interface LegendEntry {
  name: string;
  description: string;
  /** Of the icon where there is one, else of the name. */
  color?: string;
  /**
   * A string is an icon's name; otherwise it is a picture packaged with the app, as for the
   * champion's crown.
   */
  icon?: IconName | PackagedPicture;
  /** Written as beside a player's name. */
  isStatus?: boolean;
}

/**
 * Sets no icon, so the color falls on the name.
 */
const status = (name: string, color: string, description: string): LegendEntry => ({
  name,
  color,
  description,
  isStatus: true,
});

/**
 * The order of arguments differs from `status`: the icon comes first and the name after the color.
 * Color, name and description are all strings, so the compiler does not notice if two of them are
 * swapped.
 */
const mark = (icon: LegendEntry['icon'], color: string, name: string, description: string) => ({
  icon,
  color,
  name,
  description,
});

/**
 * The color comes from the shared ranking rule instead of the theme, so the legend follows that
 * rule if it changes. One rank stands for each group: 1, 9, 17 and 25 are the first ranks of the
 * four quarters of the NFL's 32 defenses, eight to a quarter.
 */
const opponent = (rank: number, name: string, description: string): LegendEntry => ({
  name,
  description,
  color: getNflDefenseRankingColor(rank),
});

/** The marks of a league's screens, by subject. */
export const getLegend = (theme: Theme): Record<string, LegendEntry[]> => ({
  'Player status': [
    status('PROB', theme.green, 'Probable: he is expected to play.'),
    status('QUES', theme.yellow, 'Questionable: he may or may not play.'),
    status('DTD / GTD', theme.yellow, 'Day to day, or decided at game time.'),
    status('DOUB', theme.red, 'Doubtful: he is unlikely to play.'),
    status('OUT', theme.red, 'He will not play.'),
    status('IR', theme.red, 'Injured reserve: he is out for weeks.'),
    status('PUP / NFI', theme.red, 'Physically unable to perform, or hurt away from football.'),
    status('SUSP', theme.red, 'Suspended.'),
    status(
      'OFF ROSTER',
      theme.salmon,
      'He was in that week’s lineup, and has left the team since.',
    ),
  ],
  Icons: [
    mark('newspaper', theme.yellow, 'News', 'He has been in the news. It turns gray once read.'),
    mark('trending-up', theme.green, 'Trending up', 'Many leagues are adding him.'),
    mark('trending-down', theme.salmon, 'Trending down', 'Many leagues are dropping him.'),
    mark('document-text', theme.yellow, 'Note', 'Your league holds a note on him.'),
    mark('shield-checkmark', theme.yellow, 'Commissioner', 'Runs the league and sets its rules.'),
    mark(avatarParts.champion_crown, theme.yellow, 'Champion', 'Won the league last.'),
  ],
  Opponents: [
    opponent(1, 'Toughest', 'The quarter of defenses that allows his position the fewest points.'),
    opponent(9, 'Tough', 'A better defense than most.'),
    opponent(17, 'Favorable', 'A weaker defense than most.'),
    opponent(25, 'Easiest', 'The quarter of defenses that allows his position the most points.'),
  ],
  Standings: [
    { name: 'PF / PA', description: 'Points for and points against, over the regular season.' },
    { name: 'MAX PF', description: 'What the team would have scored with its best lineups.' },
    { name: '1*', description: 'A star after its place: the team is sure of the playoffs.' },
    { name: '+2', color: theme.mint, description: 'Places gained or lost since the week before.' },
  ],
});
