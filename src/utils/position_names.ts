/**
 * Turns position codes into full names or short labels. Lookups ignore case, and a code without an
 * entry comes back as it was given.
 */
const names: Record<string, string> = {
  qb: 'Quarterback',
  wr: 'Wide Receiver',
  rb: 'Running Back',
  te: 'Tight End',
  k: 'Kicker',
  def: 'Defense',
  de: 'Defensive End',
  dt: 'Defensive Tackle',
  lb: 'Linebacker',
  pg: 'Point Guard',
  sg: 'Shooting Guard',
  g: 'Guard',
  sf: 'Small Forward',
  pf: 'Power Forward',
  f: 'Forward',
  c: 'Center',
  top: 'TOP',
  jun: 'JUNGLE',
  mid: 'MID',
  bot: 'BOT',
  adc: 'BOT',
  sup: 'SUPPORT',
};

/**
 * Kept apart because codes overlap: `c` is a catcher here and a center elsewhere.
 */
const baseballNames: Record<string, string> = {
  c: 'Catcher',
  '1b': 'First Base',
  '2b': 'Second Base',
  '3b': 'Third Base',
  ss: 'Shortstop',
  cf: 'Center Field',
  lf: 'Left Field',
  rf: 'Right Field',
  dh: 'Designated Hitter',
  rp: 'Pitcher',
  sp: 'Starting Pitcher',
};

export function getFullPositionName(position: string, sport?: string): string {
  // For "mlb" the other table is not consulted, so "QB" stays "QB" there.
  return (sport === 'mlb' ? baseballNames : names)[position.toLowerCase()] ?? position;
}

const labels: Record<string, string> = {
  super_flex: 'SUPER FLEX',
  wrrb_flex: 'WRRB FLEX',
  rec_flex: 'REC FLEX',
  idp_flex: 'IDP FLEX',
  top: 'TOP',
  jun: 'JUN',
  mid: 'MID',
  adc: 'BOT',
  bot: 'BOT',
  sup: 'SUP',
};

/** A position as a short label. */
export function getTextForPosition(position = ''): string {
  // Codes such as "WR" have no entry and serve as their own label.
  return labels[position.toLowerCase()] ?? position;
}
