import { CardSection, SidewaysRow } from '@/features/player_card/card_section';
import { PlayerAverageStatsRow } from '@/features/player_card/summary/player_average_stats_row';
import { Block } from '@/features/player_card/summary/season_blocks';
import { getSeasonLabel } from '@/rules/players';

interface PlayerSeasonAveragesProps {
  sport: string;
  playerId: string;
  season: string;
  /** Before the season there is nothing to show of it. */
  isPreseason: boolean;
  displaySeason: string;
}

/** What a player does in an average game, and early in a season also what he did in the last. */
export function PlayerSeasonAverages({
  season,
  isPreseason,
  displaySeason,
  ...who
}: PlayerSeasonAveragesProps) {
  const last = String(Number(season) - 1);
  const shown = [
    ...(isPreseason ? [] : [{ season, title: 'SEASON AVERAGE' }]),
    ...(displaySeason === season
      ? []
      : [{ season: last, title: `SEASON AVERAGE (${getSeasonLabel(who.sport, last)})` }]),
  ];
  return shown.map(({ season, title }) => (
    <CardSection key={season} title={title}>
      <SidewaysRow>
        <Block>
          <PlayerAverageStatsRow {...who} season={season} />
        </Block>
      </SidewaysRow>
    </CardSection>
  ));
}
