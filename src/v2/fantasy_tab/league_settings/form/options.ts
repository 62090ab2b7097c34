import { isLeagueOfLegends } from '@/constants/sports';
import { localize, type TextKey } from '@/core/localisation';
import type { SettingOption } from './setting_row';

export const listNumbers = (values: readonly number[]): SettingOption[] =>
  values.map((value) => ({ value, name: String(value) }));

export const countUpTo = (last: number, first = 0) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);

/** How many teams a league or a draft can have. */
export const listTeamCounts = (sport: string) =>
  listNumbers(
    (sport === 'vcs' || sport === 'cblol' ? [4, 6, 8] : [4, 6, 8, 10]).concat(
      isLeagueOfLegends(sport) ? [] : [12, 14, 16, 18, 20, 22, 24, 32],
    ),
  );

/** An option that explains itself, from the group of its texts. */
export const explained = (
  value: SettingOption['value'],
  texts: { title: TextKey; description: TextKey },
): SettingOption => ({
  value,
  name: localize(texts.title),
  description: localize(texts.description),
});

/** A row's title and the line under it. */
export const described = ({ title, description }: Record<'title' | 'description', TextKey>) => ({
  title: localize(title),
  description: localize(description),
});

/** A row's title, and what stands behind its question mark. */
export const headed = ({ title, tooltip }: { title: TextKey; tooltip: TextKey }) => ({
  title: localize(title),
  tooltip: localize(tooltip),
});
