/*
 * Draws one cell for each chosen team statistic, with the rank of the player's team as an ordinal.
 * The ranks are looked up in the store by sport, season and team, where the season comes from the
 * sport's calendar.
 */
import { useAppSelector } from '@/core/store';
import { getLatestPlayedSeason } from '@/rules/players';
import { TeamStatFields } from '@/rules/stats';
import type { Player } from '@/state/player';
import { useAppTheme } from '@/ui/theme';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { PlayerStatSummaryRowItem } from '../../rows/player_stat_summary_row_item';

interface TeamRankCellsProps {
  sport: string;
  player: Player;
  statKeys: readonly string[];
}

/** Where a player's team stands in the latest season that has been played. */
export function TeamRankCells({ sport, player, statKeys }: TeamRankCellsProps) {
  const { lavender } = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Steps of this path may be missing, as when the calendar or the ranks aren't loaded yet; the
  // result is then undefined and the cells show a dash.
  const ranks = useAppSelector((state) => {
    const calendar = state.sportInfo[sport];
    const season = calendar && getLatestPlayedSeason(calendar.season, calendar.season_type);
    return state.player.teamRankings[sport]?.[season]?.[player.team ?? ''];
  });
  return statKeys.map((key) => (
    <PlayerStatSummaryRowItem
      descColor={lavender}
      isSmallScreen={isSmallScreen}
      key={key}
      playerId={player.player_id}
      statColor={lavender}
      statLabel={TeamStatFields[key]?.abbr ?? key}
      statText={ranks?.[key] ? getOrdinalFromNumber(ranks[key]) : '-'}
    />
  ));
}
