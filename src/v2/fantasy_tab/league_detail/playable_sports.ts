/** The sports whose leagues have a home here. Only these are offered to whoever starts a league. */
const PLAYABLE_SPORTS = ['nfl', 'nba', 'cbb', 'lcs', 'lec', 'lck'];

export const isPlayable = (sport: string) => PLAYABLE_SPORTS.includes(sport);
