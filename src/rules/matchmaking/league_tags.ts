import { LEAGUE_TYPE } from '@/constants/league';
import { isLeagueOfLegends } from '@/constants/sports';

export interface LeagueTag {
  name: string;
  value: string | number;
}

interface TaggedLeague {
  sport: string;
  settings: Readonly<Partial<Record<string, number>>>;
  scoring_settings: Readonly<Partial<Record<string, number>>>;
}

const tag = (name: string, value: string | number = name.toLowerCase()): LeagueTag => ({
  name,
  value,
});

const KINDS = { [LEAGUE_TYPE.KEEPER]: tag('KEEPER'), [LEAGUE_TYPE.DYNASTY]: tag('DYNASTY') };
const SCORINGS: Partial<Record<number, LeagueTag>> = { 1: tag('PPR'), 0.5: tag('HALF_PPR') };
const LINEUPS = [tag('GAME PICK', 0), tag('LOCK IN', 1)];
const ENTRIES = ['THREE+ ENTRIES', 'ONE ENTRY', 'TWO ENTRIES'];
const POOL_ROUNDS = [1, 2, 3, 4, 5, 6];

const ofFootball = ({ settings, scoring_settings: scoring }: TaggedLeague) => [
  SCORINGS[scoring.rec ?? 0] ?? tag('STANDARD', 'std'),
  ...(settings.best_ball ? [tag('BESTBALL', settings.best_ball)] : []),
];

const ofBasketball = ({ settings }: TaggedLeague) =>
  LINEUPS.filter(({ value }) => value === settings.game_mode);

function ofPool({ settings, scoring_settings: scoring }: TaggedLeague): LeagueTag[] {
  const entries = settings.max_rosters ?? 0;
  const isStandard = POOL_ROUNDS.every(
    (round) => (scoring[`round_${round}_pts`] ?? 2 ** (round - 1)) === 2 ** (round - 1),
  );
  return [
    tag(ENTRIES[entries] ?? ENTRIES[0], entries),
    settings.hide_final_pick ? tag('HIDE FINAL PICK', 'hide') : tag('SHOW FINAL PICK', 'show'),
    isStandard ? tag('STANDARD', 'std') : tag('CUSTOM'),
  ];
}

/** What can be read off a league's own rules. */
export function readLeagueTags(league: TaggedLeague, draftType = ''): LeagueTag[] {
  const { sport, settings } = league;
  if (sport === 'cbb') return ofPool(league);
  const usual = [
    KINDS[settings.type as keyof typeof KINDS] ?? tag('REDRAFT'),
    tag(draftType.toUpperCase(), draftType),
  ];
  if (sport === 'nfl') return [...usual, ...ofFootball(league)];
  if (sport === 'nba') return [...usual, ...ofBasketball(league)];
  return isLeagueOfLegends(sport) ? usual : [];
}
