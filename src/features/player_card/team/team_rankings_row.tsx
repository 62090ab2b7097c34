/*
 * Shows a team's rank in several statistics as a row of titled, coloured boxes. The ranks come
 * from the store by sport and season, and a loader is mounted in the row only while they are
 * absent. The category table decides which boxes there are, and callers look it up by sport.
 */
import { View } from 'react-native';
import type { BySport } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { SeasonStatsTeamsLoader } from '@/features/players/loaders/season_stats_teams_loader';
import { getTeamRankingColor } from '@/rules/stats';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { SidewaysRow } from '../card_section';

/** The statistic of the teams' lines → its title. */
type RankCategories = Readonly<Record<string, string>>;

/**
 * The order of the keys is the order of the boxes. Each key must match a key in the team's ranks,
 * or its box shows a dash.
 */
const FOOTBALL = {
  pts: 'OFFENSE',
  pass_yd: 'PASSING',
  rush_yd: 'RUSHING',
  fgm: 'KICKING',
  pts_allowed: 'DEFENSE',
};
const BASKETBALL = {
  pts: 'OFFENSE',
  pts_allowed: 'DEFENSE',
  pace: 'PACE',
  reb: 'REB',
  ast: 'AST',
};

/**
 * A sport left out here has no categories, and the team tab then omits the row.
 */
export const RANK_CATEGORIES: BySport<RankCategories> = {
  nfl: FOOTBALL,
  cfb: FOOTBALL,
  nba: BASKETBALL,
  cbb: BASKETBALL,
};

interface TeamRankingsRowProps {
  sport: string;
  team: string;
  season: string;
  rankCategories: RankCategories;
}

export function TeamRankingsRow({ sport, team, season, rankCategories }: TeamRankingsRowProps) {
  const styles = themed.useThemedStyles();
  // Undefined until the season's ranks are held; the boxes are drawn meanwhile without text, so
  // the row keeps its shape.
  const teams = useAppSelector(({ player }) => player.teamRankings[sport]?.[season]);
  return (
    <SidewaysRow>
      {!teams && <SeasonStatsTeamsLoader season={season} sport={sport} />}
      {Object.entries(rankCategories).map(([key, title]) => {
        // Absent for an unknown team or statistic. Once the ranks are held, a missing one becomes
        // a dash and a present one an ordinal.
        const rank = teams?.[team]?.[key];
        const backgroundColor = getTeamRankingColor(sport, rank, ColorsV2.APP_VERY_LIGHT_GREY_BLUE);
        return (
          <View key={key} style={styles.category}>
            <AppText numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
            <Center style={[styles.box, { backgroundColor }]}>
              {teams && (
                <AppText style={styles.rank}>{rank ? getOrdinalFromNumber(rank) : '-'}</AppText>
              )}
            </Center>
          </View>
        );
      })}
    </SidewaysRow>
  );
}

/**
 * The width is where a box starts and flexGrow shares out what room is left: five boxes take 5 ×
 * 55 = 275 before any space between them.
 */
const themed = createThemedStyleSheet((theme) => ({
  category: { width: 55, flexGrow: 1, gap: 4 },
  title: { ...Fonts.Styles.Overline, textAlign: 'center', color: theme.secondaryText },
  box: { height: 36, borderRadius: 8 },
  rank: { ...Fonts.Styles.Body2Bold, color: theme.dark },
}));
