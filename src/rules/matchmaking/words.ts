/**
 * Holds the wording and the small display choices that differ between games. Each getter reads one
 * field of the record found for a sport, and a sport without a record gets the wording of leagues,
 * built from its own key. The toggles have a table of their own without such a fallback: a sport
 * that is missing there gets an empty title and no icon.
 */
export type Highlight = 'teams' | 'draft' | 'commitment' | 'activity';

type ToggleIcon = 'football_icon' | 'basketball_icon' | 'lol_icon' | 'cbb_icon' | 'lounge_icon';

/** How one game speaks of itself. */
interface GameWords {
  name: string;
  headerTitle: string;
  /** What people join, and what each of them has there. */
  league: 'league' | 'pool' | 'squad';
  team: 'team' | 'user';
  /** The figures of a lobby's card. */
  highlights: readonly Highlight[];
}

/**
 * The key goes into the name as it stands and into the header in capitals: 'lck' gives "Fantasy
 * lck" and "LCK Matchmaking". Sports that need a proper name pass it in.
 */
const wordsOfLeagues = (sport: string, name = `Fantasy ${sport}`): GameWords => ({
  name,
  headerTitle: `${sport.toUpperCase()} Matchmaking`,
  league: 'league',
  team: 'team',
  highlights: ['teams', 'draft', 'commitment'],
});

const WORDS: Partial<Record<string, GameWords>> = {
  nfl: wordsOfLeagues('nfl', 'Fantasy Football'),
  nba: wordsOfLeagues('nba', 'Fantasy Basketball'),
  cbb: {
    name: 'Bracket Rally',
    headerTitle: 'Bracket Rally Matching',
    league: 'pool',
    team: 'user',
    highlights: ['teams', 'commitment'],
  },
  lounge: {
    name: 'Picks',
    headerTitle: 'Picks Matchmaking',
    league: 'squad',
    team: 'user',
    highlights: ['teams', 'activity'],
  },
};

/**
 * For a sport outside the table the record is built anew on each call, so its highlights are equal
 * from call to call but not the same array.
 */
const wordsOf = (sport: string) => WORDS[sport] ?? wordsOfLeagues(sport);

export const getSportName = (sport: string) => wordsOf(sport).name;
export const getMatchmakingHeaderTitle = (sport: string) => wordsOf(sport).headerTitle;
export const getLeagueType = (sport: string) => wordsOf(sport).league;
export const getTeamType = (sport: string) => wordsOf(sport).team;
export const getHighlightsForSport = (sport: string) => wordsOf(sport).highlights;

/** Only squads can do without the footer of their invite card. */
export const getMatchmakingInviteFooter = (sport: string) => ({
  showCloseButton: sport === 'lounge',
});

interface ToggleWords {
  title: string;
  icon: ToggleIcon;
  /**
   * The title then stands without the season: "Picks", not "Picks (2026)".
   */
  isSeasonless?: boolean;
}

/**
 * A sport added to the words above gets no toggle until it is added here too.
 */
const TOGGLES: Partial<Record<string, ToggleWords>> = {
  nfl: { title: 'Fantasy Football', icon: 'football_icon' },
  nba: { title: 'Fantasy Basketball', icon: 'basketball_icon' },
  lcs: { title: 'Redavur AVA', icon: 'lol_icon' },
  lec: { title: 'Fantasy LEC', icon: 'lol_icon' },
  lck: { title: 'Fantasy LCK', icon: 'lol_icon' },
  cbb: { title: 'Bracket Rally', icon: 'cbb_icon' },
  lounge: { title: 'Picks', icon: 'lounge_icon', isSeasonless: true },
};

/** For the row that switches a user's matching on or off. Not every competition has one. */
export function getMatchmakingToggleForSport(sport: string, season: string) {
  // The empty object lets a sport without a toggle be destructured; its title is then undefined,
  // which the next line turns into an empty one.
  const { title, icon, isSeasonless }: Partial<ToggleWords> = TOGGLES[sport] ?? {};
  if (!title) return { title: '' };
  return { title: isSeasonless ? title : `${title} (${season})`, icon };
}
