/*
 * Shows the highest total an entry can still reach, worked out in the selector from its picks, the
 * tournament's state and the pool's points per round. It draws nothing while the pool or the picks
 * are missing.
 */
import { useAppSelector } from '@/core/store';
import { getMaxPoints } from '@/rules/brackets';
import { getCollegeTournament } from '@/state/score';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getPointsPerRound } from './rounds';

interface BracketMaxPointsProps {
  leagueId: string;
  rosterId: number;
}

/** The most that an entry can still reach; nothing before its picks are open to everybody. */
export function BracketMaxPoints({ leagueId, rosterId }: BracketMaxPointsProps) {
  const styles = themed.useThemedStyles();
  // The selector returns a plain number, so store changes that leave it equal don't redraw the
  // text.
  const points = useAppSelector((state) => {
    const { leaguesMap, allTournamentPicksInLeague } = state.league;
    const picks = allTournamentPicksInLeague[leagueId]?.[rosterId];
    const pool = leaguesMap[leagueId];
    if (!pool || !picks || Object.keys(picks).length === 0) return undefined;
    // Index 0 holds round 1, hence the shift by one below; a round without an entry is worth 0.
    const perRound = getPointsPerRound(pool);
    return getMaxPoints(
      picks,
      getCollegeTournament(state, pool.season),
      (round) => perRound[round - 1] ?? 0,
    );
  });
  // Compared with undefined, so an entry that can reach no points still shows "MAX 0".
  if (points === undefined) return null;
  return <AppText style={styles.text}>{`MAX ${points}`}</AppText>;
}

const themed = createThemedStyleSheet((theme) => ({
  text: { ...Fonts.Styles.Body3Bold, fontSize: 11, lineHeight: 14, color: theme.secondaryText },
}));
