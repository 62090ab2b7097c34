import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import {
  PlayerOwnedPercentText,
  PlayerStartedPercentText,
} from '@/features/players/marks/ownership_texts';
import { getPresentWeek } from '@/rules/league';
import { createThemedStyleSheet } from '@/ui/theme';
import { FIGURE_FONT, Figures } from './figures';

interface PlayerRosterStartPercentRowProps {
  sport: string;
  playerId: string;
  leagueId: string;
  isStack?: boolean;
  showLabels?: boolean;
}

/**
 * In how many leagues of this kind he is on a roster and in a lineup, against the week before. Once a
 * season is over, its sport is in the next one, of which there are no figures: a league's stay.
 */
export function PlayerRosterStartPercentRow(props: PlayerRosterStartPercentRowProps) {
  const { leagueId, showLabels, ...place } = props;
  const styles = themed.useThemedStyles();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const time = useAppSelectorShallowEqual(({ league, sportInfo }) => {
    const { season = '', settings } = league.leaguesMap[leagueId] ?? {};
    const week = getPresentWeek({ settings }, sportInfo[place.sport]);
    return { season, week, leagueType: settings?.type };
  });
  const text = {
    ...place,
    ...time,
    seasonType: 'regular',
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
