/*
 * Gives roster slots their readable labels, by sport. Each table is written once by slot code and
 * then widened with the keys of the draft settings, so one lookup serves both spellings. Both
 * football sports share one table, and both basketball sports another.
 */
import type { BySport } from './sports';

type Labels = Readonly<Partial<Record<string, string>>>;

/** A slot goes by its code in a roster and by "slots_…" in a draft's settings. */
function withSlotKeys(labelsByCode: Record<string, string>, benchKey: string): Labels {
  // SUPER_FLEX becomes slots_super_flex, but the bench follows no such pattern: its key is bench
  // in football and bn in basketball, hence the parameter.
  const labelsByKey = Object.entries(labelsByCode).map(([code, label]) => [
    code === 'BN' ? benchKey : `slots_${code.toLowerCase()}`,
    label,
  ]);
  // The codes stay beside the new keys, so QB and slots_qb give the same label.
  return { ...Object.fromEntries(labelsByKey), ...labelsByCode };
}

const FOOTBALL = withSlotKeys(
  {
    QB: 'Quarterback (QB)',
    RB: 'Running Back (RB)',
    WR: 'Wide Receiver (WR)',
    TE: 'Tight End (TE)',
    FLEX: 'Flex (W/R/T)',
    WRRB_FLEX: 'Flex (W/R)',
    REC_FLEX: 'Flex (W/T)',
    SUPER_FLEX: 'Super Flex (Q/W/R/T)',
    K: 'Kicker (K)',
    DEF: 'Defense (DEF)',
    DL: 'Defensive Linemen (DL)',
    LB: 'Linebacker (LB)',
    DB: 'Defensive Back (DB)',
    IDP_FLEX: 'IDP Flex',
    BN: 'Bench',
  },
  'bench',
);

const BASKETBALL = withSlotKeys(
  {
    PG: 'Point Guard (PG)',
    SG: 'Shooting Guard (SG)',
    G: 'Guard (G/PG/SG)',
    SF: 'Small Forward (SF)',
    PF: 'Power Forward (PF)',
    F: 'Forward (F/SF/PF)',
    C: 'Center (C)',
    UTIL: 'Utility (ALL)',
    BN: 'Bench',
  },
  'bn',
);

export const POSITION_TEXT_MAP: BySport<Labels> = {
  nfl: FOOTBALL,
  cfb: FOOTBALL,
  nba: BASKETBALL,
  cbb: BASKETBALL,
};
