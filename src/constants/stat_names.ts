const PITCHING = {
  innings_pitched: 'IP',
  p_strike_outs: 'K',
  p_outs: 'OUTS',
  hits_allowed: 'HA',
  earned_runs: 'ER',
  walks: 'P BB',
};

const HITTING = {
  at_bats: 'AB',
  hits: 'HITS',
  rbis: 'RBI',
  runs: 'RUNS',
  total_bases: 'BASES',
  home_runs: 'HR',
  b_strike_outs: 'SO',
  b_walks: 'B BB',
  singles: '1B',
  doubles: '2B',
  triples: '3B',
  stolen_bases: 'SB',
};

const PITCHERS = ['SP', 'RP'];

/** Column labels by statistic, those of the player's own trade first. Only baseball has any. */
export function getStatNameMapBySport(sport: string, position = ''): Record<string, string> {
  if (sport !== 'mlb') return {};
  return PITCHERS.includes(position) ? { ...PITCHING, ...HITTING } : { ...HITTING, ...PITCHING };
}
