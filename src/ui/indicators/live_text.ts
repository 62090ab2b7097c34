/*
 * Turns a running game's metadata into a short text such as "Q2 5:32". A sport's function may
 * return nothing when its data is incomplete, and liveText then answers LIVE, so there is always
 * something to show.
 */
import { getInningLabel, getNhlPeriodLabelFromScore } from '@/rules/games';
import type { Game } from '@/state/score';

const LIVE = 'LIVE';

/**
 * Leaves out missing parts, so no stray space remains when there is no clock.
 */
const words = (...texts: (string | undefined)[]) => texts.filter(Boolean).join(' ');

/**
 * Above 4 the quarter is already a full label: "OT" stays as it is, while "2" becomes "Q2".
 */
function quarterText({ quarter, quarter_num }: Game['metadata'] = {}, clock?: string) {
  if (!quarter || !quarter_num) return undefined;
  if (quarter === 'HALF') return quarter;
  const label = quarter_num > 4 ? quarter : `Q${quarter}`;
  return clock ? words(label, clock) : words(LIVE, label);
}

const textsBySport: Record<string, (game: Game) => string | undefined> = {
  nfl: ({ metadata }) => quarterText(metadata, metadata?.time_remaining),
  nba: ({ metadata }) => quarterText(metadata, metadata?.clock),
  mlb: ({ metadata }) => getInningLabel(metadata),
  nhl: (game) => {
    const period = getNhlPeriodLabelFromScore(game);
    return period && words(period, game.metadata?.clock);
  },
};

/** Where a running game stands, in its sport's own words. */
export const liveText = (sport: string, game: Game): string => textsBySport[sport]?.(game) || LIVE;
