/*
 * Draws one entry of the pool as a row with its right picks per round, its points and its
 * champion. The rank comes in as `item`, while points, settings and champion are read from the
 * store by its roster id. The champion is the one saved with the pick of the final; the owner sees
 * it at once, the others only after the tournament has started. `minMode` narrows the table for
 * use above a grid of picks.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { PoolRank } from '@/rules/league';
import { Row } from '@/ui/layout';
import { TeamLogo } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { BracketScoringTable } from '../../brackets/pool/bracket_scoring_table';
import { ChampionLine } from '../../brackets/pool/champion_line';
import { PoolEntryRow } from '../../brackets/pool/pool_entry_row';
import { getCorrectPerRound } from '../../brackets/pool/rounds';
import { useHasTournamentStarted, useIsOwnEntry } from '../../brackets/use_bracket';
import { useLeagueSport } from '../../hooks';
import { useIsClubOut } from './use_lol_bracket';

interface LolBracketStandingsTeamListItemProps {
  item: PoolRank;
  leagueId: string;
  /** Smaller, above the picks themselves. */
  minMode?: boolean;
}

/**
 * In order of play, with the final fourth. The table takes its columns from this list, and their
 * width is the table's width divided by its length.
 */
const ROUNDS = [
  { head: 'RD 1', name: 'Round 1' },
  { head: 'RD 2', name: 'Round 2' },
  { head: 'RD 3', name: 'Round 3' },
  { head: 'trophy', name: 'Final' },
];

/** One entry of a League of Legends pool: its place, its owner, its right picks and its champion. */
export const LolBracketStandingsTeamListItem = memo(function LolBracketStandingsTeamListItem({
  item,
  leagueId,
  minMode = false,
}: LolBracketStandingsTeamListItemProps) {
  const styles = themed.useThemedStyles();
  const { aqua } = useAppTheme();
  const { rosterId } = item;
  const sport = useLeagueSport(leagueId) ?? '';
  // Undefined while the roster is not in the store. The row then shows 0 points and no champion.
  const entry = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]);
  const isOwn = useIsOwnEntry(leagueId, rosterId);
  const hasStarted = useHasTournamentStarted(leagueId);
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const champion = entry?.metadata?.round_4_winner;
  // Called without a champion too, since a hook can't stand behind a condition. Its answer is used
  // only where a champion is drawn.
  const isOut = useIsClubOut(leagueId, champion);
  // The small mode goes before the screen size. Over four rounds this gives columns of 27.5, 30 or
  // 37.5.
  const tableWidth = minMode ? 110 : isSmallScreen ? 120 : 150;

  return (
    <PoolEntryRow
      item={item}
      leagueId={leagueId}
      isOwn={isOwn}
      minMode={minMode}
      color={isOwn ? aqua : undefined}
    >
      <View>
        <Row>
          <BracketScoringTable
            columnWidth={tableWidth / ROUNDS.length}
            hideTotalPoints
            numCorrectPerRound={getCorrectPerRound(entry?.settings ?? undefined, sport)}
            rounds={ROUNDS}
          />
          <FixedTextSize>
            <AppText style={styles.points}>{entry?.settings?.fpts ?? 0}</AppText>
          </FixedTextSize>
        </Row>
        {!!champion && (isOwn || hasStarted) && (
          <ChampionLine
            isOut={isOut}
            logo={
              <TeamLogo sport={sport} style={styles.logo} team={champion} useInitials={false} />
            }
            team={champion}
          />
        )}
      </View>
    </PoolEntryRow>
  );
});

/**
 * Digits of equal width in a fixed 34 keep the points in line from row to row.
 */
const themed = createThemedStyleSheet((theme) => ({
  points: {
    ...Fonts.Styles.Body2Bold,
    width: 34,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  logo: { width: 12, height: 12 },
}));
