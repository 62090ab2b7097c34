import { LEAGUE_OF_LEGENDS_SPORTS } from '@/constants/sports';

/** The sports whose leagues have a home here. Only these are offered to whoever starts a league. */
const PLAYABLE_SPORTS = ['nfl', 'nba', 'cbb', ...LEAGUE_OF_LEGENDS_SPORTS];

export const isPlayable = (sport: string) => PLAYABLE_SPORTS.includes(sport);
