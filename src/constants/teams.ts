const FOOTBALL_TEAMS = [
  'BOS BUF NY PHI ATL CLT JAX MIA BAL CLE COL PIT CIN IND MEM NSH',
  'CHI DET MIL MIN AUS DAL HOU NO DEN KC LV PHX LA OAK POR SEA',
].flatMap((conference) => conference.split(' '));

/** All teams by their codes: whoever is here and not among a week's games has a bye. */
export const TEAM_SCHEDULE = {
  NFL: Object.fromEntries(FOOTBALL_TEAMS.map((team) => [team, true])),
} as const;
