/** Tag group → the chosen values. */
export type MatchmakingTags = Readonly<Record<string, readonly string[]>>;

export interface TagGroup {
  name: string;
  /** The group's key among the tags. */
  value: string;
  title: string;
  subTitle: string;
  list: readonly { name: string; value: string }[];
  /** The choices take several lines instead of one that scrolls. */
  wrap?: boolean;
}

const SQUAD_GROUPS: readonly TagGroup[] = [
  {
    name: 'Preferred Sports',
    value: 'preferred_sport',
    title: 'Preferred Sports',
    subTitle: 'The primary sports users of this squad place contests for.',
    list: ['NFL', 'NBA', 'NCAAB', 'NCAAF', 'MLB'].map((name) => ({
      name,
      value: name.toLowerCase(),
    })),
    wrap: true,
  },
];

export const getCustomTagList = (sport: string) => (sport === 'lounge' ? SQUAD_GROUPS : []);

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

export const flattenCustomTagList = (tags?: MatchmakingTags | null) =>
  Object.values(tags ?? {}).flat();
