import { getCustomTagList } from './tag_groups';

/** Tag group → the chosen values. */
export type MatchmakingTags = Readonly<Record<string, readonly string[]>>;

/** Sorted into groups, or as the server keeps them. */
export type CustomTags = MatchmakingTags | readonly string[];

/** Sorts the server's flat list into the sport's groups. */
export const expandCustomTagList = (
  sport: string,
  values?: readonly string[] | null,
): MatchmakingTags =>
  Object.fromEntries(
    getCustomTagList(sport).flatMap((group) => {
      const chosen = group.list
        .map(({ value }) => value)
        .filter((value) => values?.includes(value));
      return chosen.length > 0 ? [[group.value, chosen]] : [];
    }),
  );

export const flattenCustomTagList = (tags?: CustomTags | null): string[] =>
  Object.values(tags ?? {}).flat();
