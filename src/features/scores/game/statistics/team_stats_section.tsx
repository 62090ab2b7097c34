/*
 * Compares two football teams stat by stat, with a number on either side and a pair of bars in the
 * teams' colours beneath. The players' lines of the game are fetched together, split by team and
 * summed up for each, while useSide supplies a side's team and colour. The away team's list drives
 * the rows, and the home team's is read by the same index. While there are no lines, nothing is
 * drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { StatService } from '@/core/services';
import { getSideTeam } from '@/rules/games';
import { type ComparedStat, getPlayersOf, sumUpFootballTeam } from '@/rules/stats';
import type { Game } from '@/state/score';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { GameTeams, useGameTeam } from '../../items/game_teams';

const { useStatsByGameId } = StatService.Hooks;

/** Two football clubs side by side. It shows itself once their players have done something. */
export const TeamStatsSection = ({ score }: { score: Game }) => (
  <GameTeams sport={score.sport}>
    <Comparison score={score} />
  </GameTeams>
);

/**
 * A component of its own, so that useSide and the useGameTeam within it run beneath GameTeams. Its
 * hooks come before the return for an empty list, since they must run on each render.
 */
function Comparison({ score }: { score: Game }) {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  const { sport, season_type: seasonType, season, game_id: gameId } = score;
  const { data } = useStatsByGameId(sport, 'stats', seasonType, season, gameId);
  const away = useSide(score, 'away');
  const home = useSide(score, 'home');
  const lines = data?.data ?? [];
  if (lines.length === 0) return null;

  // Paired with the away list by position, so both sums must give the same stats in the same
  // order.
  const ofHome = sumUpFootballTeam(getPlayersOf(lines, home.team));
  // Four evenly spaced stops run across the band: each team's colour at half strength (80 in hex
  // is 128 of 255) on its outer edge, clear by a third of the way in. The second gradient fades
  // the band downwards into the page. The title comes after both, so it is drawn over them.
  return (
    <View style={styles.section}>
      <View style={styles.band}>
        <LinearGradient
          colors={[`${away.color}80`, `${away.color}00`, `${home.color}00`, `${home.color}80`]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient
          colors={[`${backgroundBase}00`, backgroundBase]}
          style={StyleSheet.absoluteFill}
        />
        <AppText accessibilityRole="header" style={styles.title}>
          Team Stats
        </AppText>
      </View>
      {sumUpFootballTeam(getPlayersOf(lines, away.team)).map((stat, index) => (
        <StatRow
          away={stat}
          colors={[away.color, home.color]}
          home={ofHome[index]}
          key={stat.name}
        />
      ))}
    </View>
  );
}

/**
 * The fallback grey goes through toLegible as well. Two hex digits of alpha are added to the
 * outcome above, so it has to be a six-digit hex colour.
 */
function useSide(score: Game, side: 'away' | 'home') {
  const { backgroundBase, gray400 } = useAppTheme();
  const team = getSideTeam(score, side);
  return { team, color: toLegible(useGameTeam(team).color ?? gray400, backgroundBase) };
}

interface StatRowProps {
  away: ComparedStat;
  home: ComparedStat;
  colors: readonly [away: string, home: string];
}

/**
 * The bars share the width by value: on a row 320 wide, 288 is left inside the padding and 284
 * without the gap, so 3 against 1 gives 213 and 71. A value below zero counts as 0 in its bar. The
 * index in the key keeps the two apart when the teams have the same colour.
 */
function StatRow({ away, home, colors }: StatRowProps) {
  const styles = themed.useThemedStyles();
  const { gray600 } = useAppTheme();
  return (
    <View style={styles.row}>
      <View style={styles.information}>
        <AppText numberOfLines={1} style={styles.half}>
          <AppText style={styles.value}>{away.value}</AppText>
          {away.detail && <AppText style={styles.detail}> {away.detail}</AppText>}
        </AppText>
        <AppText style={styles.name}>{away.name}</AppText>
        <AppText numberOfLines={1} style={[styles.half, styles.right]}>
          {home.detail && <AppText style={styles.detail}>{home.detail} </AppText>}
          <AppText style={styles.value}>{home.value}</AppText>
        </AppText>
      </View>
      <View style={styles.bars}>
        {[away, home].map(({ value }, index) => (
          <View
            key={colors[index] + String(index)}
            style={[
              styles.bar,
              // Where neither has any, both are equally short of it.
              away.value + home.value > 0
                ? { flexGrow: Math.max(0, value), backgroundColor: colors[index] }
                : { flexGrow: 1, backgroundColor: gray600 },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  section: { paddingBottom: 8 },
  band: { height: 64, alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  row: { paddingTop: 4, paddingBottom: 18, paddingHorizontal: 16 },
  information: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8 },
  half: { flex: 1 },
  right: { textAlign: 'right' },
  value: { ...Fonts.Styles.Body2Bold, color: theme.gray100 },
  detail: { ...Fonts.Styles.Caption1, color: theme.gray300 },
  name: {
    ...Fonts.Styles.Overline,
    marginHorizontal: 8,
    textTransform: 'uppercase',
    color: theme.gray100,
  },
  bars: { flexDirection: 'row', gap: 4 },
  bar: { height: 4, borderRadius: 2, flexBasis: 0 },
}));
