/*
 * Describes as plain data what leagues and squads can be tagged with: each group pairs a key among
 * the tags with its texts and its choices. Small builders make the groups that sports share with
 * other choices or another key, and two lookups by sport hand out the finished lists. Labels are
 * made by finding a tag's value in these lists, so a value that is missing here is shown nowhere,
 * and the order of the groups is the order of the labels.
 */
import { isLeagueOfLegends } from '@/constants/sports';

interface TagChoice {
  name: string;
  value: string;
}

export interface TagGroup {
  name: string;
  /** The group's key among the tags. */
  value: string;
  title: string;
  subTitle: string;
  /**
   * Values have to be unique within a list, since a label is found by the first choice with the
   * value.
   */
  list: readonly TagChoice[];
  /** The choices take several lines instead of one that scrolls. */
  wrap?: boolean;
}

/**
 * Choices keep the order in which the names are written. A name made only of digits would break
 * that, because such keys come first in an object; '2QB' is not one of them.
 */
const choicesOf = (names: Record<string, string>): TagChoice[] =>
  Object.entries(names).map(([name, value]) => ({ name, value }));

const TYPE: TagGroup = {
  name: 'Type',
  value: 'type',
  title: 'League Type',
  subTitle: 'The properties of the league you wish to join',
  list: choicesOf({ Redraft: 'redraft', Keeper: 'keeper', Dynasty: 'dynasty' }),
};

const draftType = (names: Record<string, string>): TagGroup => ({
  name: 'Draft Type',
  value: 'draft_type',
  title: 'Draft Type',
  subTitle: 'This determines how the drafting process works',
  list: choicesOf(names),
});

/**
 * The key varies because football keeps its lineup type under best_ball and basketball under
 * game_mode. Both store the strings '0' and '1', not numbers.
 */
const lineupType = (value: string, names: Record<string, string>): TagGroup => ({
  name: 'Lineup Type',
  value,
  title: 'Lineup Type',
  subTitle: 'How lineups are set each week',
  list: choicesOf(names),
});

const ALL_DRAFTS = draftType({ Snake: 'snake', Linear: 'linear', Auction: 'auction' });

const FOOTBALL: readonly TagGroup[] = [
  TYPE,
  ALL_DRAFTS,
  {
    name: 'Scoring Type',
    value: 'scoring_type',
    title: 'Scoring Type',
    subTitle: 'How scores should be calculated during gameplay.',
    list: choicesOf({
      Standard: 'std',
      PPR: 'ppr',
      'Half-PPR': 'half_ppr',
      '2QB': '2qb',
      IDP: 'idp',
    }),
  },
  lineupType('best_ball', { Classic: '0', 'Best Ball': '1' }),
];

/**
 * There is no scoring group here, so the scoring_type among the default nba tags gets no label.
 */
const BASKETBALL: readonly TagGroup[] = [
  TYPE,
  ALL_DRAFTS,
  lineupType('game_mode', { 'Game Pick': '0', 'Lock In': '1' }),
];

const POOLS: readonly TagGroup[] = [
  {
    name: 'Number of entries',
    value: 'max_rosters',
    title: 'Entries Per Player',
    subTitle: 'The number of brackets a player can submit in this pool.',
    list: choicesOf({ 'One Entry': 'one', 'Two Entries': 'two', 'Three Entries+': 'three+' }),
  },
  {
    name: 'Reveal Champion Pick',
    value: 'hide_final_pick',
    title: 'Reveal Champion Pick',
    subTitle: "Whether or not a player's final pick is shown before the tournament begins.",
    list: choicesOf({ 'Show Champ': 'show', 'Hide Champ': 'hide' }),
  },
  {
    name: 'Scoring Type',
    value: 'scoring_type',
    title: 'Scoring Type',
    subTitle:
      'The scoring system used by the pool. Standard awards 2x points each subsequent round.',
    list: choicesOf({ Standard: 'std', Custom: 'custom' }),
  },
];

/**
 * Auction is left out, as it is in the default tags of these sports.
 */
const ESPORTS: readonly TagGroup[] = [draftType({ Snake: 'snake', Linear: 'linear' })];

/**
 * The stored value is the name in lower case, so 'NCAAF' is kept as 'ncaaf'. Renaming a sport here
 * would therefore also change its value, and tags already stored would no longer match.
 */
const SQUADS: readonly TagGroup[] = [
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

/**
 * League of Legends competitions are answered before this table is read, so an entry for one of
 * them would have no effect. A sport without an entry gets an empty list.
 */
const GROUPS: Partial<Record<string, readonly TagGroup[]>> = {
  nfl: FOOTBALL,
  nba: BASKETBALL,
  cbb: POOLS,
};

/** What a league of that sport is described by, and searched by. */
export const getTagList = (sport: string): readonly TagGroup[] =>
  isLeagueOfLegends(sport) ? ESPORTS : (GROUPS[sport] ?? []);

/** What a commissioner says about a league that can't be read off its rules. */
export const getCustomTagList = (sport: string): readonly TagGroup[] =>
  sport === 'lounge' ? SQUADS : [];
