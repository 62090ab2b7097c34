/*
 * Puts together the summary's sideways row of blocks: ranks, ownership and points per game.
 * SeasonBlocks first works out which blocks apply, from the team, the league and the time of year,
 * and then gives the rank and points rows the same season and scoring. If neither group applies,
 * nothing is drawn.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createThemedStyleSheet } from '@/ui/theme';
import { SectionTitle, SidewaysRow } from '../card_section';
import type { CardValues } from '../card_values';
import { PlayerPpgRow } from './player_ppg_row';
import { PlayerRankingRow } from './player_ranking_row';
import { PlayerRosterStartPercentRow } from './player_roster_start_percent_row';
import type { SummaryCalendar } from './summary_calendar';

/**
 * Also exported for use outside this row. Without a title just the children are framed.
 */
export function Block({ title, children }: { title?: string; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.block}>
      {!!title && <SectionTitle>{title}</SectionTitle>}
      {children}
    </View>
  );
}

/**
 * The picked card values are required; the others may be missing, and each missing one simply
 * switches off or loosens what depends on it.
 */
type SeasonBlocksProps = SummaryCalendar &
  Pick<CardValues, 'player' | 'playerId' | 'sport' | 'currentSeason'> &
  Partial<CardValues> & {
    isHideLeagueOwnership?: boolean;
    /** His points per game, also in a sport whose cards tell them elsewhere. */
    showsPoints?: boolean;
  };

/** His ranks, how widely he is owned, and his points per game. */
export function SeasonBlocks(props: SeasonBlocksProps) {
  const { player, playerId, sport, team, leagueId, currentSeason, rankSeason, rankLabel } = props;
  // Whoever has just played his first season has ranks in it, as every defence has.
  const isRookieAhead =
    rankSeason !== currentSeason &&
    player.years_exp === 0 &&
    props.seasonType !== 'off' &&
    !props.isDefense;
  // A player without a team gets neither ranks nor points. If the ranks are from 2023 and the
  // current season is 2024, a player with years_exp 0 has no season to show, unless it is the
  // off-season. An unknown years_exp does not count as 0.
  const hasSeason = !!team && !isRookieAhead;
  const hasOwnership = !!leagueId && !props.isHideLeagueOwnership;
  if (!hasSeason && !hasOwnership) return null;

  const { scoringSettings, isPicks } = props;
  // Both rows read rankSeason, which is why rankLabel can stand behind both titles.
  const row = { sport, playerId, season: rankSeason, scoringSettings, isPicks };
  return (
    <SidewaysRow>
      {hasSeason && (
        <Block title={`PLAYER RANK${rankLabel}`}>
          <PlayerRankingRow {...row} position={player.position} />
        </Block>
      )}
      {hasOwnership && (
        <Block title="OWNERSHIP">
          <PlayerRosterStartPercentRow
            sport={sport}
            playerId={playerId}
            leagueId={leagueId}
            isStack
            showLabels
          />
        </Block>
      )}
      {hasSeason && (sport === 'nfl' || props.showsPoints) && (
        <Block title={`FPTS/GAME${rankLabel}`}>
          <PlayerPpgRow {...row} />
        </Block>
      )}
    </SidewaysRow>
  );
}

/**
 * Blocks share the spare width, but never get narrower than 150.
 */
const themed = createThemedStyleSheet((theme) => ({
  block: {
    minWidth: 150,
    flexGrow: 1,
    gap: 6,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
}));
