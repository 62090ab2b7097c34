import { useAppSelector } from '@/core/store';
import {
  PlayerOwnedPercentText,
  PlayerStartedPercentText,
} from '@/features/players/marks/ownership_texts';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueValue } from '@/v2/fantasy_tab/hooks';
import { FIGURE_FONT, Figures } from './figures';

interface PlayerRosterStartPercentRowProps {
  sport: string;
  playerId: string;
  season: string;
  week: number;
  leagueId?: string;
  isStack?: boolean;
  showLabels?: boolean;
}

/** In how many leagues of this kind he is on a roster and in a lineup, against the week before. */
export function PlayerRosterStartPercentRow(props: PlayerRosterStartPercentRowProps) {
  const { leagueId, showLabels, ...place } = props;
  const styles = themed.useThemedStyles();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const text = {
    ...place,
    seasonType: 'regular',
    leagueType: useLeagueValue(leagueId, (league) => league?.settings.type),
    isDisplayDelta: true,
    textStyle: [FIGURE_FONT, isSmallScreen && styles.small],
    deltaPositiveTextStyle: styles.up,
    deltaNegativeTextStyle: styles.down,
  };
  return (
    <Figures
      figures={[
        [showLabels ? 'ROSTER' : '', <PlayerOwnedPercentText key="owned" {...text} />],
        [showLabels ? 'START' : '', <PlayerStartedPercentText key="started" {...text} />],
      ]}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  small: { fontSize: 14 },
  up: { fontSize: 9, color: theme.green },
  down: { fontSize: 9, color: theme.salmon },
}));
