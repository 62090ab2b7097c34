import { useAppSelectorShallowEqual } from '@/core/store';
import {
  PlayerOwnedPercentText,
  PlayerStartedPercentText,
} from '@/features/players/marks/ownership_texts';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getPresentWeek } from '@/rules/league';
import { Row } from '@/ui/layout';
import { AppText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface OwnershipLineProps {
  leagueId: string;
  playerId: string;
  week: number;
}

/** In how many leagues a player is on a team, and starts. Weeks to come have no figures yet. */
export function OwnershipLine({ leagueId, playerId, week }: OwnershipLineProps) {
  const styles = themed.useThemedStyles();
  const place = useAppSelectorShallowEqual(({ league }) => {
    const { sport = '', season = '', settings } = league.leaguesMap[leagueId] ?? {};
    const leagueType = settings?.type ?? 0;
    return { sport, season, leagueType, week: Math.min(week, getPresentWeek({ settings })) };
  });
  // As wide as with its figures, or it might go to a line of its own when they come.
  const room = { minWidth: 120 * useTextScale() };
  const figure = { ...place, playerId, seasonType: REGULAR_SEASON, textStyle: styles.text };
  return (
    <Row style={room}>
      <PlayerOwnedPercentText {...figure} />
      <AppText style={styles.text}>{' Rostered · '}</AppText>
      <PlayerStartedPercentText {...figure} />
      <AppText style={styles.text}>{' Start'}</AppText>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  text: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
}));
