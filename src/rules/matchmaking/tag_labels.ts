import { type CustomTags, flattenCustomTagList } from './custom_tags';
import { getCustomTagList, getTagList, type TagGroup } from './tag_groups';

/** What a lobby, a person or a search says of itself: one value or several for each group. */
export type TagValues = Readonly<Record<string, string | readonly string[]>>;

export interface Tagged {
  sport: string;
  tags?: TagValues | null;
  customTags?: CustomTags | null;
  /** The dues, in whole dollars. */
  commitment?: number | null;
}

/** Names the first of the chosen values, and counts the others. */
export function labelChoice(group: TagGroup, chosen: string | readonly string[] = []) {
  const [first, ...others] = typeof chosen === 'string' ? [chosen] : chosen;
  const name = group.list.find(({ value }) => value === first)?.name;
  return name && (others.length > 0 ? `${name} (+${others.length})` : name);
}

/** In the order of the sport's groups, the dues last. */
export function getTagLabels({ sport, tags, customTags, commitment }: Tagged): string[] {
  const custom = flattenCustomTagList(customTags);
  return [
    ...getTagList(sport).map((group) => labelChoice(group, tags?.[group.value])),
    ...getCustomTagList(sport).flatMap(({ list }) =>
      list.filter(({ value }) => custom.includes(value)).map(({ name }) => name),
    ),
    !!commitment && `$${commitment}`,
  ].filter((label) => !!label) as string[];
}
