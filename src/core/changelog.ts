import type { Drawing } from '@/assets/art/types';
import { changelogImages } from '@/assets/catalogues/changelog';
import { dayjs } from '@/utils/dates';

export type ChangelogItem = {
  title: string;
  /** The size gives the picture's proportions. */
  imageData?: { source: Drawing; width: number; height: number };
  isHiddenForSelfExclusion?: boolean;
} & ({ list: string[] } | { description: string });

export interface ChangelogSection {
  header: string;
  isHiddenForSelfExclusion?: boolean;
  isHiddenForLite?: boolean;
  showPicksCTA?: boolean;
  items: ChangelogItem[];
}

/** Raise it with every new text: a user is shown each version once. */
export const getChangelogVersion = () => 138;

const RELEASED = new Date(2023, 10, 1);

export const getChangelogDate = () => dayjs(RELEASED).format('MMM D, YYYY');

/** Whoever came later has never known the app without it. */
export const getIsChangelogNewTo = (user: { created?: number } | null = {}) =>
  RELEASED.getTime() > (user?.created ?? 0);

export const getChangelog = (): ChangelogSection[] => [
  {
    header: 'UPDATES',
    items: [
      {
        title: 'Score Tab',
        list: [
          'Arrange your scores by your favorite leagues ⭐',
          'Add and manage your favorite teams 📌',
        ],
      },
      { title: 'NBA Leagues 🏀', description: 'Bug fixes and enhancements all over the court 🛠️' },
      {
        title: 'NFL Leagues 🏈',
        description: 'See average points and start/sit accuracy on the matchup tab 📊',
      },
    ],
  },
  {
    header: 'VUZER',
    isHiddenForSelfExclusion: true,
    isHiddenForLite: true,
    showPicksCTA: true,
    items: [
      { title: 'Squad Chat 💬', description: 'Your squad’s chat has a fresh new look ✨' },
      {
        title: 'Big Winner of the Week 💰',
        description: 'gridiron_gwen hit all five picks and won 20x her entry 🎉',
        imageData: { source: changelogImages.big_winner, width: 700, height: 912 },
      },
    ],
  },
];

export function getIsChangelogVisibleForSelfExclusion(sections = getChangelog()): boolean {
  const hasVisible = (parts: { isHiddenForSelfExclusion?: boolean }[]) =>
    parts.some((part) => !part.isHiddenForSelfExclusion);
  return hasVisible(sections) && hasVisible(sections.flatMap(({ items }) => items));
}
